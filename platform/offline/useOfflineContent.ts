export type OfflineContent<Content> = {
  /** Nothing until it has been looked for, null where there is none */
  data: Content | null | undefined;
  loading: boolean;
};

/** The copy of an item that the signed-in user keeps on the device. No item is kept yet. */
export const useOfflineContent = <Content>(_id: string, _bundle: string): OfflineContent<Content> => ({ data: null, loading: false });
