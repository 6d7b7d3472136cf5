/*
 * Checks that undefined style values are dropped at depth while functions stay; toStrictEqual
 * matters, as toEqual would ignore undefined keys.
 */
import { platformConfigStore, setPlatformStyles } from './store';

test('a style value that a brand leaves open is none', () => {
  const getWidth = () => 264;
  setPlatformStyles({ leaderboard: { item: { maxWidth: undefined, alignItems: 'center' }, getWidth }, login: undefined } as never);
  expect(platformConfigStore.platformStyles).toStrictEqual({ leaderboard: { item: { alignItems: 'center' }, getWidth } });
});
