/*
 * Hands one table of path strings to drawings when the module loads and exports the result as
 * ColorSVG. Basic shapes such as disc and tick come from the shared sketches module, and the long
 * logo outlines from ./logos, so the table itself holds mainly short strokes and the settings that
 * go with them.
 */
import { drawings } from '@/platform/config/drawings/drawing';
import { bubble, disc, star4, tick } from '@/platform/config/drawings/sketches';
import { brandNameHeader, fullLogo, ulvoZevuriv } from './logos';

/**
 * Strokes can follow a shared shape in one string because they open with an absolute M: in Clock,
 * M12 7 starts at (12, 7) wherever disc ends. An entry's grid has to fit its coordinates:
 * ArrowLeft runs from x 2.5 to 9.5 and y 4.5 to 19.5, inside 12 by 24.
 */
export const ColorSVG = drawings({
  Controls: {
    lines: 'M7 4v8M7 17v3M17 4v3M17 12v8M9.5 14.5a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0zM19.5 9.5a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0z',
    size: 20,
  },
  ArrowAction: { lines: 'M4 12h16M14 6l6 6-6 6' },
  ArrowGo: { lines: 'M4.5 12h15M14.5 7l5 5-5 5' },
  Minus: { lines: 'M5 12h14' },
  Plus: { lines: 'M12 5v14M5 12h14' },
  Download: { lines: 'M12 4v11.5M7.5 11l4.5 4.5 4.5-4.5M4.5 19.75h15' },
  ArrowBack: { lines: 'M20 12H4M10 6l-6 6 6 6' },
  ArrowSort: { lines: 'M6 9l6 6 6-6', size: 20 },
  ArrowDown: { lines: 'M5 8.5l7 7 7-7' },
  Clock: { lines: `${disc}M12 7v5.25l3.5 2`, size: 16 },
  MinusLink: { lines: `${disc}M8 12h8` },
  PlusLink: { lines: `${disc}M12 8v8M8 12h8` },
  Highlight: { shape: star4 },
  Locked: { lines: 'M6 10.5h12a1 1 0 0 1 1 1V19a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1v-7.5a1 1 0 0 1 1-1zM8 10.5V8a4 4 0 0 1 8 0v2.5M12 14v2.5' },
  LockedSmall: {
    lines: 'M6.5 11h11a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1h-11a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1zM8.25 11V7.75a3.75 3.75 0 0 1 7.5 0V11',
    size: 16,
    weight: 1.75,
  },
  Calendar: {
    lines:
      'M6 5.5h12A1.5 1.5 0 0 1 19.5 7v11.5A1.5 1.5 0 0 1 18 20H6a1.5 1.5 0 0 1-1.5-1.5V7A1.5 1.5 0 0 1 6 5.5zM4.5 10h15M8.5 3.5v4M15.5 3.5v4',
    size: 20,
  },
  BrandNameHeader: { lines: brandNameHeader, grid: [210, 16] },
  ULVOZevuriv: { lines: ulvoZevuriv, grid: [98, 50] },
  FullLogo: { solid: fullLogo, grid: [98, 45] },
  Check: { lines: tick },
  ArrowLeft: { lines: 'M9.5 4.5L2.5 12l7 7.5', grid: [12, 24] },
  Files: { lines: 'M8 8V4h12v12h-4M4 8h12v12H4z' },
  ArrowRight: { lines: 'M2.5 4.5l7 7.5-7 7.5', grid: [12, 24] },
  Comments: { lines: bubble },
});
