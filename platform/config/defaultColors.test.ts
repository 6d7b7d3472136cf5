/*
 * The percentage becomes a hex alpha suffix: 16 % of 255 is 40.8, rounded to 41, which is 29 in
 * hex.
 */
import { opacity } from './defaultColors';

test.each([
  ['#030000', 16, '#03000029'],
  ['#030000', 0, '#03000000'],
  ['transparent', 50, 'transparent'],
])('%s at %d %% is the colour %s', (color, percentage, faded) => expect(opacity(color, percentage)).toBe(faded));
