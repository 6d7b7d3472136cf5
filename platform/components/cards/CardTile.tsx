import type { ReactNode } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { isEventBundle } from '@/platform/content/bundles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getEventTimeRangeString } from '@/platform/utils/dates/eventTimes';
import { getBrandsString } from '@/platform/utils/getBrandsString';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';
import { useCardDataContext } from './CardDataContext';
import { useItemDuration } from './useItemDuration';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode };

/** The whole of a card: screen readers read it as one link, which holds the buttons of the item. */
export function CardTile({ onPress, style, testID, children }: Props) {
  const { data, hideBrand, isLesson, isLocked } = useCardDataContext();
  const { f, bundleLocale, locale } = useTranslations();
  const press = useThrottledCall(onPress);
  const { brand, brands, name, bundle, label, importance, date, progress } = data;
  const duration = useItemDuration(data);
  const brandNames = !hideBrand && (brand?.name ?? getBrandsString(brands ?? []));
  const description = [
    label ?? importance?.name,
    brandNames,
    name,
    bundle && bundleLocale({ ...data, bundle }),
    isEventBundle(bundle) && date?.start && date.end && getEventTimeRangeString(date.start, date.end, locale).join(', '),
    duration,
    isLesson && progress && f('pages.learningPath.navigation.progress', { progress: Math.round(progress) }),
    isLocked && f('common.locked'),
  ];
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={description.filter(Boolean).join(', ')}
      onPress={press}
      style={[style, paintedApart]}
      testID={testID}
    >
      {children}
    </TouchableOpacity>
  );
}

/**
 * Browsers would paint all cards of a list anew with each that comes into sight. The margin leaves room for shadows, which Safari
 * would cut off.
 */
const paintedApart =
  Platform.OS === 'web' && globalThis.CSS?.supports('overflow-clip-margin', '40px')
    ? ({ contain: 'paint', overflowClipMargin: 40 } as object)
    : undefined;
