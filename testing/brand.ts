import '@/app/configure';
import { initData, localeStoreVar } from '@/platform/translations/localeStore';
import { defaultTranslations } from '@/platform/translations/messages';

// Tests of components import this first: components take their look and their texts from the build when they load.
jest.mock('@/app/brand/typography/fontFiles', () => ({}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

localeStoreVar({ ...initData, translations: defaultTranslations });
