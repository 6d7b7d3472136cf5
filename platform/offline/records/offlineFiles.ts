import { getDownloadAddress } from '@/platform/device/downloads';
import { shareWithTabs } from '@/platform/device/otherTabs';
import { setFastAccess } from '@/platform/offline/fastAccess';
import { BaseOfflineStorage } from './BaseOfflineStorage';
import type { OfflineFileInfo } from './entity';

export const toPath = ({ localUrl }: OfflineFileInfo): string => localUrl.replace('file://', '');

/** The downloaded files of all users, by their address or the id of their film */
class OfflineFiles extends BaseOfflineStorage<OfflineFileInfo> {
  constructor() {
    super('offlineFile|');
  }

  getKey = (fileKey: string): string => this.prefix + fileKey;
  getFileInfo = async (fileKey: string): Promise<OfflineFileInfo | null> => (await this.getByKey(this.getKey(fileKey))) ?? null;
  getAll = async () => this.readAll(await this.getAllKeys());

  getAllWithKeys = async (): Promise<[fileKey: string, info: OfflineFileInfo][]> =>
    (await this.readEntries(await this.getAllKeys())).map(([key, info]) => [key.slice(this.prefix.length), info]);

  /** Gives the file one more owner, and says whether it is on the device. A new path replaces the one of a lost file. */
  async addOwner(fileKey: string, ownerKey: string, localUrl?: string, version?: string): Promise<boolean> {
    await this.change(this.getKey(fileKey), (known) => {
      const url = localUrl ?? known?.localUrl;
      return url === undefined ? undefined : { localUrl: url, ownerKeys: [...new Set([...(known?.ownerKeys ?? []), ownerKey])], version };
    });
    if (localUrl) this.#share(fileKey);
    return this.show(fileKey);
  }

  /** Has screens find the file, and says whether it is there. */
  async show(fileKey: string): Promise<boolean> {
    const info = await this.getFileInfo(fileKey);
    const address = info ? await getDownloadAddress(toPath(info)) : undefined;
    setFastAccess(fileKey, address);
    return Boolean(address);
  }

  #share = shareWithTabs<string>('downloaded files', (fileKey) => {
    this.show(fileKey).catch((error: unknown) => console.warn('A file of another tab is out of reach', error));
  });

  /** Gives the record without the owner. Without any owner left, the record is gone. */
  async removeOwner(fileKey: string, ownerKey: string): Promise<OfflineFileInfo | null> {
    let rest: OfflineFileInfo | null = null;
    await this.change(this.getKey(fileKey), (known) => {
      rest = known ? { ...known, ownerKeys: known.ownerKeys.filter((key) => key !== ownerKey) } : null;
      return rest?.ownerKeys.length ? rest : undefined;
    });
    return rest;
  }

  removeFileInfo(fileKey: string): Promise<void> {
    setFastAccess(fileKey, undefined);
    return this.removeByKey(this.getKey(fileKey));
  }
}

export const offlineFiles = new OfflineFiles();
