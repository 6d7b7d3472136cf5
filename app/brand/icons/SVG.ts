/*
 * Passes a table of icon path data to drawings and exports the result as SVG. Outlines are kept as
 * constants and joined by template strings, which works because each local fragment opens with an
 * absolute M and so doesn't depend on where the one before it ended. In pairs such as Home and
 * HomeActive both states use the same outline, so the shape stays in place: the resting icon only
 * strokes it, while the active one also fills it and puts inner detail in marks.
 */
import { drawings } from '@/platform/config/drawings/drawing';
import { bubble, disc, tick, tickInDisc } from '@/platform/config/drawings/sketches';

/**
 * Closed, so that HomeActive can fill it. The floor lies at y 20, where the door stroke of Home
 * begins; the active door starts at 19.5, just inside the outline.
 */
const house = 'M4 10.5L12 4l8 6.5V19a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1z';
const flacon = 'M5.5 12.5A3 3 0 0 1 8.5 9.5h7a3 3 0 0 1 3 3V18a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2z';
/**
 * Stands on the flacon's top edge at y 9.5. The neck is two open lines that enclose no area, so
 * BrandsActive fills a plain rectangle from y 4 to 9.5 in place of this path.
 */
const flaconCap = 'M10.25 9.5V7.5M13.75 9.5V7.5M9.25 4h5.5v3.5h-5.5z';
const jar = 'M5 10.5h14V18a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2z';
/**
 * Its lower edge is the jar's upper edge, y 10.5. ProductsActive draws that seam again in its
 * marks, from x 5.5 to 18.5, so move all three together.
 */
const jarLid = 'M6 5.5h12a1 1 0 0 1 1 1v4H5v-4a1 1 0 0 1 1-1z';
/**
 * The spine runs from (12, 7) to (12, 19.5), which is the line Learn adds; LearnActive keeps its
 * mark one unit short at both ends.
 */
const book = 'M12 7c-2-1.5-4.5-2-8-2v12.5c3.5 0 6 .5 8 2 2-1.5 4.5-2 8-2V5c-3.5 0-6 .5-8 2z';
const people = 'M12.5 8a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0zM2.75 19.5c0-3.5 2.5-5.5 6.25-5.5s6.25 2 6.25 5.5z';
/**
 * Open curves with no area of their own, which is why ConsumersActive strokes them but fills only
 * people.
 */
const secondPerson = 'M15 4.75a3.5 3.5 0 0 1 0 6.5M17 14.25c2.6.6 4.25 2.4 4.25 5.25';
const bulb = 'M9 16.5c0-1.75-3-3.25-3-7a6 6 0 0 1 12 0c0 3.75-3 5.25-3 7z';
/**
 * A single open line, kept apart from bulb so that the active icon can fill the bulb and merely
 * stroke the foot.
 */
const bulbFoot = 'M9.5 19.5h5';
const threeDots =
  'M7 12a1.75 1.75 0 1 1-3.5 0A1.75 1.75 0 0 1 7 12zM13.75 12a1.75 1.75 0 1 1-3.5 0 1.75 1.75 0 0 1 3.5 0zM20.5 12a1.75 1.75 0 1 1-3.5 0 1.75 1.75 0 0 1 3.5 0z';
const eye =
  'M2.75 12S6 5.75 12 5.75 21.25 12 21.25 12 18 18.25 12 18.25 2.75 12 2.75 12zM14.75 12a2.75 2.75 0 1 1-5.5 0 2.75 2.75 0 0 1 5.5 0z';
/**
 * Centred on (24, 24) with radius 23, it leaves one unit free on each side of a 48 by 48 grid, so
 * a stroke along its edge has room. Use it with onPictures, which sets that grid.
 */
const largeDisc = 'M47 24a23 23 0 1 1-46 0 23 23 0 0 1 46 0z';
const triangle = 'M12 4.5l8.75 15H3.25z';

/**
 * The const assertion keeps the grid a pair of literals; without it the type would widen to
 * number[].
 */
const onPictures = { grid: [48, 48], ink: '#FFFFFF' } as const;
const player = { ink: '#FFFFFF' } as const;
const download = { size: 18 } as const;

/**
 * Shared options are spread first, so a key written after them wins. Segments of no length, such
 * as v0 in AlertTriangle, show as dots only where the line caps are round or square, and the h.01
 * strokes in MoreActive depend on the caps in the same way.
 */
export const SVG = drawings({
  Home: { lines: `${house}M12 20v-5` },
  HomeActive: { solid: house, lines: house, marks: 'M12 19.5v-4.5' },
  Bell: { lines: 'M6 16.5V10.5a6 6 0 0 1 12 0v6l1.5 1.5h-15zM10 20.25c.9 1 3.1 1 4 0M12 4.5V3' },
  Brands: { lines: `${flacon}${flaconCap}M9 14.5h6` },
  BrandsActive: { solid: `${flacon}M9.25 4h5.5v5.5h-5.5z`, lines: `${flacon}${flaconCap}`, marks: 'M9 14.5h6' },
  Products: { lines: `${jar}${jarLid}M9 15h6` },
  ProductsActive: { solid: `${jar}${jarLid}`, lines: `${jar}${jarLid}`, marks: 'M5.5 10.5h13M9 15h6' },
  Learn: { lines: `${book}M12 7v12.5` },
  LearnActive: { solid: book, lines: book, marks: 'M12 8v10.5' },
  More: { lines: threeDots },
  MoreActive: { solid: disc, marks: 'M7.75 12h.01M12 12h.01M16.25 12h.01', weight: 2 },
  Download: { lines: 'M12 4v11.5M7.5 11l4.5 4.5 4.5-4.5M4.5 19.75h15' },
  Clear: { lines: `${disc}M9 9l6 6M15 9l-6 6` },
  Delete: { lines: 'M7 7l10 10M17 7L7 17', size: 16 },
  Plus: { lines: 'M12 5v14M5 12h14' },
  Minus: { lines: 'M5 12h14' },
  CheckedSingle: { lines: tick, ink: '#19428A' },
  Dots: {
    solid:
      'M13.5 5.5a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0zM13.5 12a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0zM13.5 18.5a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0z',
  },
  Play: { ...onPictures, ground: largeDisc, lines: `${largeDisc}M19.5 15.5v17l13.5-8.5z`, solid: 'M19.5 15.5v17l13.5-8.5z' },
  Play2: { ...player, solid: 'M8 5v14l11-7z', lines: 'M8 5v14l11-7z' },
  Pause: { ...player, lines: 'M8.5 5.5v13M15.5 5.5v13', weight: 2.5 },
  PauseCircled: { ...onPictures, ground: largeDisc, lines: `${largeDisc}M19.5 17v14M28.5 17v14`, weight: 2 },
  Refresh: { ...player, lines: 'M19.5 12a7.5 7.5 0 1 1-2.5-5.6L19.5 8.5M19.5 4v4.5H15' },
  LinkPointer: { lines: 'M8.5 4.5L16 12l-7.5 7.5', size: 12, weight: 2 },
  Check: { lines: tick, ink: '#19428A' },
  OpenLink: {
    lines: 'M14 4.5h5.5V10M19.5 4.5l-9 9M17.5 13.5V18a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 18V8A1.5 1.5 0 0 1 6 6.5h4.5',
    size: 20,
  },
  CheckedRounded: { solid: disc, marks: tickInDisc, ink: '#19428A' },
  UncheckedRounded: { lines: disc },
  Lang: { lines: `${disc}M3 12h18M12 3c5 5.5 5 12.5 0 18M12 3c-5 5.5-5 12.5 0 18`, size: 20 },
  Mail: {
    lines: 'M5 5.5h14a1.5 1.5 0 0 1 1.5 1.5v10a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 17V7A1.5 1.5 0 0 1 5 5.5zM4 7l8 6 8-6',
    size: 20,
  },
  ExternalLink: { lines: 'M7 17L17 7M8.5 7H17v8.5', size: 16 },
  EyeOff: { lines: `${eye}M5 19.5L19 4.5`, size: 20 },
  EyeOn: { lines: eye, size: 20 },
  Camera: {
    lines:
      'M11 12h2.5l1.25-2h4.5l1.25 2H23a1.5 1.5 0 0 1 1.5 1.5v8.5a1.5 1.5 0 0 1-1.5 1.5H11A1.5 1.5 0 0 1 9.5 22v-8.5A1.5 1.5 0 0 1 11 12zM20 17.5a3 3 0 1 1-6 0 3 3 0 0 1 6 0z',
    grid: [34, 34],
    weight: 1.25,
  },
  AlertTriangle: { lines: `${triangle}M12 10v4.25M12 16.75v0`, size: 20 },
  BadgeCheck: {
    lines:
      'M19.5 15.1a3.4 3.4 0 0 1-4.4 4.4 3.4 3.4 0 0 1-6.2 0 3.4 3.4 0 0 1-4.4-4.4 3.4 3.4 0 0 1 0-6.2 3.4 3.4 0 0 1 4.4-4.4 3.4 3.4 0 0 1 6.2 0 3.4 3.4 0 0 1 4.4 4.4 3.4 3.4 0 0 1 0 6.2zM8.75 12.25L11 14.5l4.25-4.5',
    size: 16,
  },
  DownloadDone: { ...download, solid: disc, lines: disc, marks: tickInDisc, ink: '#19428A' },
  DownloadError: { ...download, lines: `${disc}M12 7.75v5M12 16v0`, ink: '#FF0000' },
  DownloadStart: { ...download, lines: `${disc}M12 7.5v8.5M8.5 12.75L12 16.25l3.5-3.5` },
  DownloadPaused: { ...download, lines: `${disc}M10 9v6M14 9v6` },
  ProgressSyncError: { lines: 'M26 4l22 38H4zM26 18v11M26 35.25v0', grid: [52, 46], weight: 2, ink: '#19428A' },
  ProgressSyncLoader: {
    lines: 'M42 24A18 18 0 0 1 9.25 34.25M6 24A18 18 0 0 1 38.75 13.75M39.5 6v8.25h-8.25M8.5 42v-8.25h8.25',
    grid: [48, 48],
    weight: 2,
    ink: '#19428A',
  },
  Expand: { ...player, lines: 'M14.5 4.5h5v5M9.5 19.5h-5v-5M19.5 4.5l-6 6M4.5 19.5l6-6', size: 20 },
  Minimize: { ...player, lines: 'M19.5 10.5h-6v-6M4.5 13.5h6v6M13.5 10.5l6-6M10.5 13.5l-6 6', size: 20 },
  Consumers: { lines: `${people}${secondPerson}` },
  ConsumersActive: { solid: people, lines: `${people}${secondPerson}` },
  SellingTips: { lines: `${bulb}${bulbFoot}M12 16.5V12M10 10.5l2 1.5 2-1.5` },
  SellingTipsActive: { solid: bulb, lines: `${bulb}${bulbFoot}`, marks: 'M12 16V12M10 10.5l2 1.5 2-1.5' },
  Comments: { lines: bubble },
  CommentsMore: {
    solid:
      'M7 12a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0zM13.5 12a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0zM20 12a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0z',
    ink: '#676767',
  },
});
