/** Paths that several drawings share. */
export const bubble =
  'M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9a1.5 1.5 0 0 1-1.5 1.5h-6.2L8 20v-3.5H5.5A1.5 1.5 0 0 1 4 15V6a1.5 1.5 0 0 1 1.5-1.5z';
/**
 * Spans 13 units; the coloured set has its own, smaller cross of 11.
 */
export const close = 'M5.5 5.5l13 13M18.5 5.5l-13 13';
/**
 * Two half arcs make the circle, since an arc that ends where it starts draws nothing.
 */
export const disc = 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0z';
export const person = 'M13.5 7.75a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0zM3.5 19.5c0-3.5 2.7-5.5 6.5-5.5s6.5 2 6.5 5.5';
/**
 * Repeats the path of person and adds a plus sign, so a change to the figure has to be made in
 * both.
 */
export const follow = 'M13.5 7.75a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0zM3.5 19.5c0-3.5 2.7-5.5 6.5-5.5s6.5 2 6.5 5.5M18.75 8.5v5M16.25 11h5';
export const gift =
  'M4 8.5h16v4H4zM5.5 12.5h13V20h-13zM12 8.5V20M12 8.5C9 8.5 7.5 7.6 7.5 6a2 2 0 0 1 2-2C11.2 4 12 6 12 8.5zM12 8.5c3 0 4.5-.9 4.5-2.5a2 2 0 0 0-2-2C12.8 4 12 6 12 8.5z';
export const heart = 'M12 20S3.75 15.2 3.75 9.3A4.3 4.3 0 0 1 12 7.2a4.3 4.3 0 0 1 8.25 2.1C20.25 15.2 12 20 12 20z';
export const star4 = 'M12 3.5c.9 5.1 3.4 7.6 8.5 8.5-5.1.9-7.6 3.4-8.5 8.5-.9-5.1-3.4-7.6-8.5-8.5 5.1-.9 7.6-3.4 8.5-8.5z';
export const tick = 'M5 12.5l4.6 4.6L19 7.5';
/**
 * Only the tick, without a circle; it fits inside disc, whose centre is 12,12.
 */
export const tickInDisc = 'M8 12.3l2.8 2.8L16 9.5';
