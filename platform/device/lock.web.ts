/** Runs work once no other tab is at work under the same name. Only secure pages have locks. */
export const withLock = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  (navigator.locks as LockManager | undefined) ? navigator.locks.request(name, work) : work();
