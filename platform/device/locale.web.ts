/** The browser's first language with its region, such as `en_US` */
export const getDeviceLocale = (): string => {
  const { language, region } = new Intl.Locale(navigator.language || 'en');
  return region ? `${language}_${region}` : language;
};
