import { Separator } from '@/platform/components/elementary/Separator';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

/** Between two sections of a profile that have no ground of their own */
export function SectionSeparator() {
  const { screenWidth } = useOrientationContext();
  return <Separator style={{ width: screenWidth - (IS_TABLET_SCREEN ? 96 : 48), marginVertical: 40 }} />;
}
