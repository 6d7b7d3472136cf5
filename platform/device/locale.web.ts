/** The browser's first language with its region, such as `en_US` */
export const getDeviceLocale = (): string => {
  try {
    const { language, region } = new Intl.Locale(navigator.language);
    return region ? `${language}_${region}` : language;
  } catch {
    // Systems without a language give browsers one that nobody speaks, such as "C".
    return 'en';
  }
};
