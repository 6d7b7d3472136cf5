/** Only secure pages have locks, and only where the browser keeps data for the site. */
const hasLocks = (navigator.locks as LockManager | undefined)?.query().then(
  () => true,
  () => false,
);

/** Runs work once no other tab is at work under the same name. */
export const withLock = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  (await hasLocks) ? navigator.locks.request(name, work) : work();

/** Whether another tab waits for its turn under this name */
export const isLockAwaited = async (name: string): Promise<boolean> =>
  Boolean((await hasLocks) && (await navigator.locks.query()).pending?.some((request) => request.name === name));
