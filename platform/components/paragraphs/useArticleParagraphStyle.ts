import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';

const COLUMNS = 2.4;
const IMAGE_RATIO = 1.28;

/** The columns of a tablet's picture with text. `offset` is what the picture leaves free of its column. */
export function useArticleParagraphStyle(offset = 0) {
  const column = useOrientationContext().screenWidth / COLUMNS;
  return {
    imageStyle: { width: Math.round(column - offset), height: Math.round(column / IMAGE_RATIO) },
    containerStyle: { width: Math.round(column) },
  };
}
