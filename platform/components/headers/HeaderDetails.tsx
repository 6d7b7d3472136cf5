/*
 * Draws a floating bar with an item's marks, an optional download button and a closing vertical
 * line. One colour is worked out first and shared by the base bar, the marks and the download
 * icon, so that they match. The item and its display flags pass unchanged to ItemMarks, which
 * decides what appears. Other props are spread onto HeaderBaseFloating ahead of the ones set here,
 * so these win.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Bundle } from '@/platform/api/generated/schema';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { StatusBarType } from '@/platform/config/types/constants/values';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { HeaderBaseFloating, type HeaderBaseFloatingProps, headerTypes } from './HeaderBaseFloating';
import { ItemMarks, type MarkedItem, marksSeparator } from './ItemMarks';
import { VerticalLine } from './VerticalLine';

const { showBottomBorder } = platformConfigStore.platformConstants.header['header-details'];

type Props = Omit<HeaderBaseFloatingProps, 'showBottomBorder'> & {
  /**
   * With null or nothing here, ItemMarks leaves out the like, the comments and the bookmark, but
   * still renders the points.
   */
  entity?: MarkedItem | null;
  bundle?: Bundle;
  /**
   * Left undefined, this and showBookmarks fall back to true in ItemMarks, so hiding either takes
   * an explicit false.
   */
  showPoints?: boolean;
  showBookmarks?: boolean;
  /** Whether to report changes of the bookmark */
  useAE?: boolean;
  showDownloadButton?: boolean;
  onDownloadPress?: () => void;
  themed?: Themed;
  statusBarParams?: { type?: StatusBarType };
  separatorColor?: string;
};

/** The floating bar of detail screens */
export function HeaderDetails({
  entity,
  bundle,
  showPoints,
  showBookmarks,
  useAE,
  showDownloadButton = false,
  onDownloadPress,
  themed,
  statusBarParams,
  separatorColor,
  type = 'primary',
  colorValue,
  style,
  ...props
}: Props) {
  // Becomes the bar's top margin for the 'white-gradient' status bar only; a marginTop in the
  // caller's style still overrides it, as that comes last.
  const { top } = useSafeAreaInsets();
  const { f } = useTranslations();
  const testID = props.testID ?? '';
  // The caller's colour goes first, then the theme's, then that of the header type. The closing
  // line falls back to this colour at opacity 30.
  const color = colorValue ?? themed?.colors?.headerTextColor ?? headerTypes[type].elementsColor;
  return (
    <HeaderBaseFloating
      {...props}
      type={type}
      colorValue={color}
      showBottomBorder={showBottomBorder}
      style={[styles.bar, statusBarParams?.type === 'white-gradient' && { marginTop: top }, style]}
    >
      <ItemMarks
        item={entity}
        bundle={bundle}
        color={color}
        showPoints={showPoints}
        showBookmarks={showBookmarks}
        useAE={useAE}
        style={styles.marks}
        testID={testID}
        likeTestID={`${testID}-product-like`}
      >
        {showDownloadButton && (
          <TouchableOpacity
            onPress={onDownloadPress}
            accessibilityLabel={f('actions.download')}
            hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
            testID={`${testID}-download-icon`}
          >
            <Icon.ColorSVG name="Download" style={{ stroke: color }} />
          </TouchableOpacity>
        )}
      </ItemMarks>
      <VerticalLine height={20} color={separatorColor ?? themed?.colors?.separator ?? colors.opacity(color, 30)} style={marksSeparator} />
    </HeaderBaseFloating>
  );
}

/**
 * The marks take all the width that is left and pack their content at the end, next to the line.
 */
const styles = StyleSheet.create({
  bar: screenSized({ small: { paddingHorizontal: 16 }, default: {} }),
  marks: { flex: 1, justifyContent: 'flex-end' },
});
