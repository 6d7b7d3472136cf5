import type { OfflineEntity } from './records/entity';

class Listeners<Listener> {
  protected listeners: Listener[] = [];

  /** Returns the function that removes the listener. */
  addListener = (listener: Listener): (() => void) => {
    this.listeners = [...this.listeners, listener];
    return () => void (this.listeners = this.listeners.filter((other) => other !== listener));
  };
}

class OfflineListener extends Listeners<{ onOfflineTurnOn?: () => void; onOfflineTurnOff?: () => void }> {
  notifyOfflineTurnOn = () => this.listeners.forEach(({ onOfflineTurnOn }) => onOfflineTurnOn?.());
  notifyOfflineTurnOff = () => this.listeners.forEach(({ onOfflineTurnOff }) => onOfflineTurnOff?.());
}

type DownloadNews = {
  /** Key of the only entity whose changes and removals are heard */
  key?: string;
  onChanges?: (entity: OfflineEntity, changes: Partial<OfflineEntity>) => void;
  onRemoved?: (entity: OfflineEntity) => void;
  onSuccess?: (entity: OfflineEntity) => void;
  onFailure?: (entity: OfflineEntity) => void;
};

class DownloadListener extends Listeners<DownloadNews> {
  #concerned = ({ key }: OfflineEntity) => [
    ...this.listeners.filter((listener) => listener.key === key),
    ...this.listeners.filter((listener) => listener.key === undefined),
  ];

  notifyChanges = (entity: OfflineEntity, changes: Partial<OfflineEntity>) =>
    this.#concerned(entity).forEach(({ onChanges }) => onChanges?.(entity, changes));
  notifyRemoved = (entity: OfflineEntity) => this.#concerned(entity).forEach(({ onRemoved }) => onRemoved?.(entity));
  notifySuccess = (entity: OfflineEntity) => this.listeners.forEach(({ onSuccess }) => onSuccess?.(entity));
  notifyFailure = (entity: OfflineEntity) => this.listeners.forEach(({ onFailure }) => onFailure?.(entity));
}

/** Tells that the user turned offline mode on or off. */
export const offlineListener = new OfflineListener();

/** Tells how the copies on the device come and go. */
export const downloadsListener = new DownloadListener();
