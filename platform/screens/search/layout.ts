import { screenSized } from '@/platform/utils/responsive/screenSized';

/** What the search leaves free at both sides, in line with its cards */
export const SIDE = screenSized({ tablet: 48, default: 24 });
