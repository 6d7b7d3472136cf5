/*
 * Draws one row of the leaderboard: place, photo, name and points, with a line below. The place
 * comes from the item as the server sent it, not from the row's index. Deleted people keep their
 * row and points but get a general label for a name, and the user's own row is marked by style, by
 * aria-current and, unless the configuration hides it, by a word behind the name.
 */
import { StyleSheet, View } from 'react-native';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { Icon } from '@/platform/components/elementary/Icon';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import type { LeaderboardUserFragment } from '@/platform/api/operations';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * The index just tells the photos' test IDs apart. Whether the row is the user's own is decided by
 * the caller.
 */
type Props = { item: LeaderboardUserFragment; index: number; isCurrentUser?: boolean; testID: string };

/**
 * These three are read once, when the module loads, and are then the same for the whole list.
 */
const { leader, hideYouIndicator } = platformConfigStore.platformConstants.leaderboard;
const { nameFont } = platformConfigStore.platformFonts.leaderboard.leader;
const look = platformConfigStore.platformStyles.leaderboard.leader;

/** One of the people in the leaderboard */
export function Leader({ item, index, isCurrentUser = false, testID }: Props) {
  const { f } = useTranslations();
  const { position, firstName, lastName, photo, points, isDeleted } = item;
  // Leaves out a missing or empty part before joining, so "Ann" without a last name gives "Ann"
  // and no trailing space.
  const name = [firstName, lastName].filter(Boolean).join(' ');
  // Where isCurrentUser or isDeleted is false, the style expression yields false, which React
  // Native ignores. NoPhoto is handed to Photo as its child and has the same size, so the row
  // keeps its measure with either.
  return (
    <View style={isCurrentUser && look.currentUserStyle} aria-current={isCurrentUser} testID={testID}>
      <View style={[styles.row, look.horizontal, look.justifyRow]}>
        <Text type="body-large" style={[styles.position, look.position]} testID={`${testID}-position`}>
          {position}
        </Text>
        <Photo
          photo={photo}
          size={leader.photoSize}
          borderWidth={leader.photoBorderWidth}
          shadow={false}
          showTitle={false}
          showButton={false}
          testID={`${testID}-photo-${index}`}
        >
          <NoPhoto
            size={leader.photoSize}
            firstName={firstName}
            lastName={lastName}
            textColor="primaryWhite"
            style={[styles.noPhoto, isDeleted && look.deletedUserPhotoStyle]}
            testID={`${testID}-no-photo`}
          />
        </Photo>
        <Text type={nameFont} style={styles.name} testID={`${testID}-name`}>
          {isDeleted ? f('pages.leaderboard.sections.compare.userDeleted') : name}
          {isCurrentUser && !hideYouIndicator && (
            <Text color="cardMetadata2">{` (${f('pages.leaderboard.sections.compare.userReference')})`}</Text>
          )}
        </Text>
        <View style={[styles.points, look.iconWrapperStyle, look.iconContainerStyle]}>
          <Icon.ColorSVG name="Gem" style={{ stroke: colors.blackAbsolute, ...(look.iconStyle as DrawingProps) }} />
          <Text type="body-bold" color="blackAbsolute" numberOfLines={1} testID={`${testID}-points`}>
            {points}
          </Text>
        </View>
      </View>
      <Separator style={[styles.line, look.horizontal]} />
    </View>
  );
}

/**
 * The place has a minimum width, so names start at the same point until a number needs more than
 * 48. The name takes the space left over, and minWidth 0 lets it shrink on the web, where a long
 * name could otherwise push the points out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  position: { minWidth: 48 },
  noPhoto: { backgroundColor: colors.blackAbsolute },
  name: { flex: 1, minWidth: 0, marginHorizontal: 12 },
  points: { flexDirection: 'row', alignItems: 'center' },
  line: { flexGrow: 0 },
});
