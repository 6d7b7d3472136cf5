import { getLocales } from 'expo-localization';

/** The device's first language with its region, such as `en_US` */
export function getDeviceLocale(): string {
  const locale = getLocales()[0];
  if (!locale?.languageCode) return 'en';
  return locale.regionCode ? `${locale.languageCode}_${locale.regionCode}` : locale.languageCode;
}
