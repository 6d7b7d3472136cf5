/*
 * Draws the summary of the signed-in user: photo and name, then place, points of the month and
 * total points. The three figures share one helper for icon, value and label. The place tells an
 * answer that is still to come from one that has no place, while missing points are shown as 0.
 * The values come from useLeaderboardPager, which keeps the last points on show while another
 * scope loads.
 */
import { StyleSheet, View } from 'react-native';
import type { LeaderboardCurrentUserDataFragment, UserFragmentFragment } from '@/platform/api/operations';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import type { ColorName } from '@/platform/config/types/palette';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = { person: UserFragmentFragment; standing: Partial<LeaderboardCurrentUserDataFragment>; testID: string };

/**
 * The defaults apply where the configuration leaves a colour undefined. There is one colour for a
 * known place and one for an unknown place.
 */
const {
  labelColor,
  valueColor,
  positionColor = 'primaryBlack',
  positionColorUnknown = 'primary3',
  header,
} = platformConfigStore.platformConstants.leaderboard;
const { noPhotoFont } = platformConfigStore.platformFonts.leaderboard.header;
const look = platformConfigStore.platformStyles.leaderboard.header;
/**
 * Splits the configured icon style in two: the colour goes to the drawing itself, the rest to the
 * view around it. Without an icon style the colour falls back to black and the view gets no style.
 */
const { color: iconColor = colors.primaryBlack, ...iconPlace } = look.iconStyle ?? {};
/**
 * Shared by the photo and its replacement, so both fill the same space.
 */
const PHOTO = 64;

/** Place and points of the signed-in user in the chosen scope */
export function Standing({ person: { firstName, lastName, photo }, standing: { position, points, totalPoints }, testID }: Props) {
  const { f } = useTranslations();
  // The loose comparison covers null and undefined alike, so a place that is loading and one that
  // is unknown get the same colour.
  const isPlaced = position != null;
  // A plain function that returns elements, not a component. Used as a component it would be a new
  // type on each render, and React would mount its content anew.
  const statistic = (icon: 'Trophy' | 'Diamond', name: string, value: number | string, label: MessageKey, color?: ColorName) => (
    <View style={styles.statistic}>
      <View style={styles.value}>
        <View style={iconPlace}>
          <Icon.ColorSVG name={icon} style={{ width: 18, height: 18, stroke: iconColor, color: iconColor }} />
        </View>
        <Text type="body-large" color={color} testID={`${testID}-${name}`}>
          {value}
        </Text>
      </View>
      <Text type="all-caps" color={labelColor} style={styles.label} testID={`${testID}-${name}-label`}>
        {f(label)}
      </Text>
    </View>
  );
  // An undefined place means the answer is pending and gives "…"; null gives the text for no
  // information. Somebody in place 12 with 340 points who changes scope sees "…" beside 340, then
  // the new place, or the text if the request fails. That is why the undefined check stands before
  // the ??, which would treat both alike.
  return (
    <View style={[styles.summary, look.summary]} testID={`${testID}-summary`}>
      <View style={styles.person}>
        <Photo
          photo={photo}
          size={PHOTO}
          borderWidth={header.photoBorderWidth}
          shadow={false}
          showTitle={false}
          showButton={false}
          testID={`${testID}-photo`}
        >
          <NoPhoto size={PHOTO} firstName={firstName} lastName={lastName} textType={noPhotoFont} testID={`${testID}-no-photo`} />
        </Photo>
        <Text type="body-large" color={valueColor} numberOfLines={3} style={styles.name} testID={`${testID}-name`}>
          {[firstName, lastName].filter(Boolean).join(' ')}
        </Text>
      </View>
      <View style={styles.statistics}>
        {statistic(
          'Trophy',
          'position',
          position === undefined ? '…' : (position ?? f('common.noInformation')),
          'pages.leaderboard.cards.user.currentRank',
          isPlaced ? positionColor : positionColorUnknown,
        )}
        {statistic('Diamond', 'points', points ?? 0, 'pages.leaderboard.cards.user.pointsThisMonth', valueColor)}
        {statistic('Diamond', 'totalPoints', totalPoints ?? 0, 'pages.leaderboard.cards.user.totalPoints', valueColor)}
      </View>
    </View>
  );
}

/**
 * The person may take the full width at most, and the name shrinks within it, so a long name wraps
 * beside the photo. The figures stand in a row on tablets and below one another elsewhere.
 */
const styles = StyleSheet.create({
  summary: { gap: 32, alignItems: 'center', paddingVertical: 48, paddingHorizontal: 24, marginVertical: 40, borderRadius: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, maxWidth: '100%' },
  name: { flexShrink: 1, minWidth: 0 },
  statistics: { flexDirection: IS_TABLET_SCREEN ? 'row' : 'column', gap: 24 },
  statistic: { alignItems: 'center', gap: 4 },
  value: { flexDirection: 'row', alignItems: 'center' },
  label: { textAlign: 'center' },
});
