import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ContentItem } from '@/platform/analytics/contentValues';
import { withBookmarkAnalyticsContext } from '@/platform/analytics/wrappers/bookmark';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import type { FlagColorType } from '@/platform/config/types/constants/values';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import { useBookmarkStatus } from '@/platform/marks/useBookmarkStatus';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BusyArea } from './BusyArea';

export type BookmarkProps = {
  entity: ContentItem & OfflineItem;
  /** Size and colours of the icon */
  style?: DrawingProps;
  containerStyle?: StyleProp<ViewStyle>;
  showTitle?: boolean;
  color?: string;
  /** Name of a `ColorSVG` */
  iconType?: ColorSVGName;
  colorType?: FlagColorType;
  /** Called once the bookmark has changed */
  handleToggle?: (isBookmarked: boolean) => void;
  testID?: string;
};

const pairs = platformConfigStore.platformStyles.common.bookmark;

/** Puts an item into the user's library, and takes it out */
export function Bookmark({
  entity,
  style,
  containerStyle,
  showTitle,
  color,
  iconType = 'Bookmark',
  colorType,
  handleToggle,
  testID,
}: BookmarkProps) {
  const { f } = useTranslations();
  const { isBookmarked = false, isFilled, toggleBookmark, loading } = useBookmarkStatus(entity, handleToggle);
  const { active = colors.primary3, inactive = colors.inactive1 } = colorType ? pairs[colorType] : { active: color, inactive: color };
  const iconColor = isBookmarked && !loading ? active : inactive;
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel={f('actions.bookmark')}
      aria-checked={isBookmarked}
      // The backend marks items by their uuid.
      disabled={loading || !entity.uuid}
      hitSlop={{ left: 8, right: 8, top: 10, bottom: 10 }}
      onPress={() => void toggleBookmark()}
      style={[styles.area, containerStyle]}
      testID={testID}
    >
      {showTitle && (
        <Text type="body-small-bold" testID={testID && `${testID}-bookmark-text`}>
          {f('actions.bookmark')}
        </Text>
      )}
      <Icon.ColorSVG
        name={iconType}
        style={{ ...style, fill: isFilled ? iconColor : 'none', stroke: iconColor }}
        testID={testID && `${testID}-icon`}
      />
      {loading && <BusyArea />}
    </TouchableOpacity>
  );
}

/** A bookmark whose changes are reported */
export const BookmarkAE = withBookmarkAnalyticsContext(Bookmark);

const styles = StyleSheet.create({ area: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
