/*
 * Turns a table of point thresholds into a list of ranks and works out which rank a number of
 * points reaches and how far the next one is. Both lookups need the thresholds to rise in the
 * order written.
 */
import type { RankDto, UserRankInfo } from '../../platform/api/generated/schema.ts';
import { picture } from '../content/pictures.ts';

const thresholds = {
  Garnet: 100,
  Quartz: 300,
  Sapphire: 600,
  Amethyst: 1000,
  Topaz: 1500,
  Onyx: 2200,
  Opal: 3000,
  Emerald: 4000,
  Ruby: 5500,
  Jade: 7500,
  Diamond: 10_000,
};

/** From the first to the highest. The app has the words for the gift of each rank under these ids. */
export const ranks = Object.entries(thresholds).map(([name, threshold], place): RankDto & { threshold: number } => ({
  __typename: 'RankDTO',
  id: String(4246 + place * 5),
  name,
  bundle: 'Rank',
  threshold,
  image: picture(`ranks/${name.toLowerCase()}.png`),
}));

export const rankAt = (points: number) => ranks.findLast(({ threshold }) => points >= threshold);

export function rankInfo(points: number): UserRankInfo {
  const current = rankAt(points);
  const next = ranks.find(({ threshold }) => points < threshold);
  // Below the first threshold progress counts from 0. With 450 points, between 300 and 600, 150
  // are left and progress is 50.
  const start = current?.threshold ?? 0;
  return {
    __typename: 'UserRankInfo',
    currentRank: current ?? null,
    nextRankName: next?.name ?? null,
    tillNextRank: next ? next.threshold - points : 0,
    progress: next ? Math.round((100 * (points - start)) / (next.threshold - start)) : 100,
  };
}
