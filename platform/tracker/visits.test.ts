import { getUsersLastVisit } from '@/platform/storage/secureStorage';
import { checkIsVisited } from './visits';

test('a visit is reported once a calendar day, and again when the report failed', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'setTimeout', 'queueMicrotask', 'nextTick'], now: new Date(2024, 4, 9, 12) });
  const report = jest.fn(async () => undefined);
  const visit = (key: string) => checkIsVisited(key, report);
  expect(await visit('')).toBe(false);
  report.mockRejectedValueOnce(new Error('Offline'));
  await expect(visit('ana')).rejects.toThrow('Offline');
  expect(await Promise.all([visit('ana'), visit('ana'), visit('ben')])).toEqual([true, false, true]);
  jest.setSystemTime(new Date(2024, 4, 9, 23, 59));
  expect(await visit('ana')).toBe(false);
  // The clock was a year ahead for a while.
  jest.setSystemTime(new Date(2025, 4, 9, 12));
  expect(await visit('ana')).toBe(true);
  jest.setSystemTime(new Date(2024, 4, 10, 0, 1));
  expect(await visit('ana')).toBe(true);
  expect(report).toHaveBeenCalledTimes(5);
  const visits = await getUsersLastVisit();
  expect(Object.keys(visits)).toEqual(['ana', 'ben']);
  expect(visits.ana).toMatch(/^2024-05-\d\dT\d\d:\d\d:\d\dZ$/);
  jest.useRealTimers();
});
