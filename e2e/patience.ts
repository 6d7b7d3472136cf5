import { availableParallelism, loadavg } from 'node:os';

/** How long to wait now for what a quiet machine does in so many milliseconds */
export const patience = (milliseconds: number) => milliseconds * Math.max(1, loadavg()[0]! / availableParallelism());
