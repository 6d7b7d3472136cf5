/*
 * Renders a row of marks for one item: like, comments, points and bookmark, followed by whatever
 * the caller adds. Each mark has its own condition, made of the item's data, the caller's flags
 * and the configuration. It also exports the style of the line that follows the row, so that
 * headers using it keep the same spacing.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { CommentsCount } from '@/platform/components/comments/CommentsCount';
import { PointsMetadata } from '@/platform/components/cards/PointsMetadata';
import { Bookmark, BookmarkAE, type BookmarkProps } from '@/platform/components/flags/Bookmark';
import { Like, LIKE_SUPPORTED_BUNDLES } from '@/platform/components/flags/Like';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/**
 * The like and the bookmark share likeType, so a change of it alters both.
 */
const { showPointsPlusIcon, likeType, iconsGap = 24 } = platformConfigStore.platformConstants.header['header-details'];
const { separator } = platformConfigStore.platformStyles.header['header-details'];
/**
 * Both the header setting and the feature toggle must be on. This is settled when the module loads
 * and does not follow later changes.
 */
const showsComments = platformConfigStore.platformConstants.comments.header?.showComments && platformConfigStore.featureToggle.showComments;

/** What the headers of detail screens know of the shown item */
export type MarkedItem = BookmarkProps['entity'] & { uuid?: string | null; points?: number | null; commentCount?: number | null };

type Props = {
  /**
   * The like needs a uuid as well as a supported bundle; the comments and the bookmark need just
   * the item. Points are rendered even without an item, with an undefined value.
   */
  item?: MarkedItem | null;
  bundle?: Bundle;
  color: string;
  showPoints?: boolean;
  showBookmarks?: boolean;
  /** Whether to report changes of the bookmark */
  useAE?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
  likeTestID: string;
  children?: ReactNode;
};

/** What people think of an item, what it is worth, and what can be done with it */
export function ItemMarks({
  item,
  bundle,
  color,
  showPoints = true,
  showBookmarks = true,
  useAE = false,
  style,
  testID,
  likeTestID,
  children,
}: Props) {
  // The two are different component types, so changing useAE on a mounted row makes React remount
  // the bookmark and lose its local state.
  const ItemBookmark = useAE ? BookmarkAE : Bookmark;
  return (
    <View style={[styles.marks, style]}>
      {item?.uuid && LIKE_SUPPORTED_BUNDLES.includes(bundle) && (
        <Like entity={item} uuid={item.uuid} color={color} colorType={likeType} testID={likeTestID} />
      )}
      {item && showsComments && <CommentsCount entityId={item.id} commentCount={item.commentCount} color={color} testID={testID} />}
      {showPoints && (
        <PointsMetadata
          value={item?.points}
          showPlusIcon={bundle === Bundle.LearningPath && showPointsPlusIcon}
          color={color}
          testID={`${testID}-points-icon`}
        />
      )}
      {item && showBookmarks && <ItemBookmark entity={item} color={color} colorType={likeType} testID={`${testID}-bookmark-icon`} />}
      {children}
    </View>
  );
}

/** The line after the marks: small phones have no room to spare. */
export const marksSeparator: StyleProp<ViewStyle> = [separator, screenSized({ small: { marginHorizontal: 8 }, default: {} })];

/**
 * Small screens cap the gap at 8 but keep a narrower one: 24 becomes 8, while 4 stays 4.
 */
const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: screenSized({ small: Math.min(iconsGap, 8), default: iconsGap }) },
});
