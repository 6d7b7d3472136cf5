import { getSetting } from '@/platform/device/settings';

/** The values of ENVIRONMENT in which developer settings and file logs exist */
export const DEV_SETTINGS_ENABLED_ENV_LIST = ['qa', 'dev', 'staging'];

/** Persistent-store key: "true" lets an unregistered user register although the build forbids it */
export const DEV_SETTINGS_REGISTRATION_ENABLED = 'DEV_SETTINGS_REGISTRATION_ENABLED';

/** Persistent-store key: the layout direction, "rtl" or "ltr", that a tester chose whatever the app's language */
export const DEV_SETTINGS_DIRECTION = 'DEV_SETTINGS_DIRECTION';

export const BRIGHTCOVE_VANTO_DEFAULT_ACCOUNT_ID = getSetting('BRIGHTCOVE_ACCOUNT_ID') ?? '';
export const PROD_HOST = getSetting('PROD_HOST') ?? '';
