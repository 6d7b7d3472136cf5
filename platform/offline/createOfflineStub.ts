export type OfflineItem = { id: string; bundle?: string | null; uuid?: string | null };

/** What screens ask of the offline copies */
export type OfflineOperations = {
  saveItemToOffline: (item: OfflineItem, sync?: boolean) => Promise<void>;
  ignoreOfflineItem: (item: OfflineItem) => Promise<void>;
  removeItemFromOffline: (item: OfflineItem) => Promise<void>;
  pauseItemDownloading: (item: OfflineItem, sync?: boolean) => Promise<void>;
  getItemDownloadingStatus: (item: OfflineItem) => Promise<string | undefined>;
  resumeItemDownloading: (item: OfflineItem) => Promise<void>;
  renewItem: (item: OfflineItem) => Promise<void>;
  onUpdateLanguage: () => Promise<void>;
  deleteAll: () => Promise<void>;
  finalize: () => Promise<void>;
  syncWithBookmarks: () => Promise<void>;
};

/** Keeps nothing: for sessions that may leave no copies on the device. */
export function createOfflineStub(): OfflineOperations {
  const nothing = async () => undefined;
  return {
    saveItemToOffline: nothing,
    ignoreOfflineItem: nothing,
    removeItemFromOffline: nothing,
    pauseItemDownloading: nothing,
    getItemDownloadingStatus: nothing,
    resumeItemDownloading: nothing,
    renewItem: nothing,
    onUpdateLanguage: nothing,
    deleteAll: nothing,
    finalize: nothing,
    syncWithBookmarks: nothing,
  };
}
