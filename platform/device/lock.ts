/** Runs work that a browser's tabs must not do at the same time. A phone has one app, and no tabs. */
export const withLock = <Result>(_name: string, work: () => Promise<Result>, _mode?: 'shared'): Promise<Result> => work();

/** Whether another tab is at work under this name */
export const isLockHeld = async (_name: string): Promise<boolean> => false;
