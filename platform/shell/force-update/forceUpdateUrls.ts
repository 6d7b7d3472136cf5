type StoreLinks = { ios?: string; android?: string };

/** Where the stores keep each app of the family */
export const forceUpdateUrls: Partial<Record<string, StoreLinks>> = {
  'com.zaq.academy': { android: 'https://play.google.com/store/apps/details?id=com.zaq.academy' },
};
