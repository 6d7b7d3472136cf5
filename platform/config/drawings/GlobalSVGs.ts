/*
 * Builds a second set of drawings from path data, partly shared with the coloured set through the
 * sketches module.
 */
import { drawings } from './drawing';
import { close, follow, gift } from './sketches';

/**
 * VideoCameraBack is drawn at 48 on a grid of 24, so its weight of 1.1 doubles to a stroke of 2.2.
 */
export const GlobalSVGs = drawings({
  Search: { lines: 'M17.5 10.75a6.75 6.75 0 1 1-13.5 0 6.75 6.75 0 0 1 13.5 0zM15.6 15.6l4.9 4.9' },
  Gift: { lines: gift },
  MapPin: { lines: 'M19 10.2C19 14.9 12 21 12 21s-7-6.1-7-10.8a7 7 0 0 1 14 0zM14.5 10a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0z', size: 16 },
  Close: { lines: close },
  Follow: { lines: follow },
  VideoCameraBack: {
    lines:
      'M4.5 6h10A1.5 1.5 0 0 1 16 7.5v9a1.5 1.5 0 0 1-1.5 1.5h-10A1.5 1.5 0 0 1 3 16.5v-9A1.5 1.5 0 0 1 4.5 6zM16 10.75l5-3v8.5l-5-3M6 15.25l2.25-3 1.75 2 1.25-1.5 1.75 2.5z',
    size: 48,
    ink: '#FFFFFF',
    weight: 1.1,
  },
});
