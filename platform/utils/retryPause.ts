const FIRST = 1000;
const LONGEST = 60_000;

/** Milliseconds until the next try: longer after each failure, and never the same for all phones at once */
export const getRetryPause = (failures: number): number => Math.min(LONGEST, FIRST * 2 ** (failures - 1)) * (0.5 + Math.random() / 2);
