import { getUserRank } from './ranks';

test('whoever has no rank is on the way to the first', () => {
  const ranks = {
    items: [
      { id: '1', name: 'Bud' },
      { id: '2', name: 'Rose' },
    ],
  };
  const rankOf = (id?: string) => getUserRank({ ranks, userRankInfo: { currentRank: id && { id } } } as never);
  expect([rankOf('1'), rankOf('2'), rankOf()]).toEqual([
    { currentRankData: ranks.items[0], nextRankName: 'Rose' },
    { currentRankData: ranks.items[1], nextRankName: '' },
    { currentRankData: undefined, nextRankName: 'Bud' },
  ]);
});
