import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

/** Greatest width of the panel on tablets; phones give it all they have */
export const MAX_WIDTH = 672;
export const SIDE_PADDING = IS_TABLET_SCREEN ? 56 : 24;
