/** Runs work that a browser's tabs must not do at the same time. A phone has one app, and no tabs. */
export const withLock = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> => work();

/** Whether another tab waits for its turn under this name */
export const isLockAwaited = async (_name: string): Promise<boolean> => false;
