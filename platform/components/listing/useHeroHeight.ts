import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';

/** Height of the picture that a list opens with */
export const useHeroHeight = (): number =>
  useScreenOriented(({ screenWidth }) => ({
    portrait: Math.round(Math.min(screenSized({ small: 341, default: 500, tablet: 400 }), 1.06 * screenWidth)),
    landscape: Math.round(Math.min(400, 0.52 * screenWidth)),
  }));
