/** Only secure pages have locks, and only where the browser keeps data for the site. */
const hasLocks = (navigator.locks as LockManager | undefined)?.query().then(
  () => true,
  () => false,
);

/** Runs work once no other tab is at work under the same name, or beside those that share it. */
export const withLock = async <Result>(name: string, work: () => Promise<Result>, mode: LockMode = 'exclusive'): Promise<Result> =>
  (await hasLocks) ? navigator.locks.request(name, { mode }, work) : work();

/** Whether another tab is at work under this name */
export const isLockHeld = async (name: string): Promise<boolean> =>
  Boolean((await hasLocks) && (await navigator.locks.query()).held?.some((lock) => lock.name === name));
