/*
 * Holds a table of path data that drawings turns into components under the same keys, so a key
 * added here is at once a component. The field a path stands in decides how it is painted: a solid
 * is filled, a shape stays hollow until the caller gives a fill, and lines are only stroked. Marks
 * are painted last, in white, or in the dark default where the solid itself is white. Coordinates
 * fit the 24 by 24 grid that applies when a sketch names none.
 */
import { drawings } from './drawing';
import { bubble, follow, gift, heart, person } from './sketches';

/**
 * Runs from 4 to 20 on both axes with corners of radius 1.5, which centres it on the grid. The
 * three checkbox drawings share it, so their box does not shift when the state changes.
 */
const square = 'M5.5 4h13A1.5 1.5 0 0 1 20 5.5v13a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5v-13A1.5 1.5 0 0 1 5.5 4z';

/**
 * A size changes the drawn width, not the grid: Gem at 16 is scaled by two thirds, so its default
 * stroke of 1.3 comes out near 0.87. Where solid and lines hold the same path, as in
 * LikeNotification, fill colours the inside and stroke the outline.
 */
export const GlobalColorSVGs = drawings({
  Gem: { lines: 'M7.5 4.5h9L20.5 10 12 20 3.5 10zM3.5 10h17M12 20l-3.5-10L12 4.5l3.5 5.5z', size: 16 },
  Like: { shape: heart },
  Bookmark: { shape: 'M7 4h10a1 1 0 0 1 1 1v15.5l-6-4.5-6 4.5V5a1 1 0 0 1 1-1z' },
  Close: { lines: 'M6.5 6.5l11 11M17.5 6.5l-11 11' },
  MetadataGift: { lines: gift, size: 16 },
  Edit: { lines: 'M15.5 5l3.5 3.5L8.5 19 4 20l1-4.5zM13 7.5l3.5 3.5' },
  Settings: {
    lines:
      'M10.3 5.2l.5-2.1h2.4l.5 2.1 1.9.8 1.8-1.1 1.7 1.7L18 8.4l.8 1.9 2.1.5v2.4l-2.1.5-.8 1.9 1.1 1.8-1.7 1.7-1.8-1.1-1.9.8-.5 2.1h-2.4l-.5-2.1-1.9-.8-1.8 1.1-1.7-1.7L6 15.6l-.8-1.9-2.1-.5v-2.4l2.1-.5L6 8.4l-1.1-1.8 1.7-1.7L8.4 6zM15 12a3 3 0 1 1-6 0 3 3 0 0 1 6 0z',
  },
  Trash: {
    ground: 'M24 12a12 12 0 1 1-24 0 12 12 0 0 1 24 0z',
    lines: 'M6 8h12M9.75 8V6.25h4.5V8M7.5 8l.6 9.75h7.8L16.5 8M10.5 10.75v4.25M13.5 10.75v4.25',
    ink: '#FFFFFF',
  },
  Follow: { lines: follow },
  Unfollow: { lines: `${person}M16.25 11h5` },
  Checked: { solid: square, marks: 'M8 12.25l2.75 2.75L16 9.25' },
  Unchecked: { lines: square },
  Prechecked: { solid: square, marks: 'M8.25 12h7.5' },
  BrandYoutube: { lines: 'M6 6h12a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V9a3 3 0 0 1 3-3zM10.25 9.5v5l4.25-2.5z' },
  BrandFacebook: { lines: 'M16.5 4H15a4 4 0 0 0-4 4v12M8 11.5h7.5' },
  BrandInstagram: {
    lines:
      'M8 4h8a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4zM15.5 12a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0zM16.75 7.25v0',
  },
  BrandPinterest: { lines: 'M9.75 20.5L12 10.5M8.5 13.5a4.5 4.5 0 1 1 2.5 2M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0z' },
  BrandTiktok: { lines: 'M13 4v11.25a3.75 3.75 0 1 1-3.75-3.75M13 4c.3 2.8 2 4.5 5 4.75' },
  BrandTwitter: {
    lines:
      'M20.5 6.5c-.7.4-1.4.6-2.2.7a3.7 3.7 0 0 0-6.5 3.3C8.6 10.4 6 9 4.3 6.7c-1 1.8-.4 4 1.2 5.1-.6 0-1.2-.2-1.7-.4.1 1.7 1.2 3.1 2.9 3.5-.5.1-1 .2-1.6.1.5 1.4 1.8 2.4 3.4 2.5A7.5 7.5 0 0 1 3.5 19c7 3.6 15-.5 15-9 .8-.7 1.5-1.6 2-3.5z',
  },
  BrandX: { lines: 'M4.5 4.5h3.75l11.25 15h-3.75zM19 4.5l-6 6.6M5 19.5l6-6.6' },
  CalendarFilled: {
    solid: 'M6 5.25h12a2 2 0 0 1 2 2V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7.25a2 2 0 0 1 2-2z',
    lines: 'M8 3.5v2.5M16 3.5v2.5',
    marks: 'M6.75 9.75h10.5M9 14.5l2 2 4-4',
  },
  Trophy: {
    lines:
      'M7.5 4h9v6a4.5 4.5 0 0 1-9 0zM7.5 5.75H4V7.5a3.5 3.5 0 0 0 3.5 3.5M16.5 5.75H20V7.5a3.5 3.5 0 0 1-3.5 3.5M12 14.5V18M8 20.25c0-1.5 1-2.25 2.5-2.25h3c1.5 0 2.5.75 2.5 2.25z',
  },
  Diamond: { lines: 'M7 5h10l4 5-9 10L3 10zM3 10h18M12 20L8.5 10 12 5l3.5 5z' },
  LikeNotification: { solid: heart, lines: heart },
  CommentNotification: { solid: bubble, lines: bubble, marks: 'M8 9h8M8 12.25h5' },
});
