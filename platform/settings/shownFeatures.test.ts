import { addShownFeatures, getShownFeatures } from './shownFeatures';

test('features shown at the same time are all remembered, in order', async () => {
  await Promise.all([
    addShownFeatures('ana', ['a', 'b']),
    addShownFeatures('ana', 'c'),
    addShownFeatures('ben', 'd'),
    addShownFeatures('ana', 'a'),
  ]);
  expect(await getShownFeatures('ana')).toEqual(['a', 'b', 'c', 'a']);
  expect(await getShownFeatures('nobody')).toEqual([]);
});
