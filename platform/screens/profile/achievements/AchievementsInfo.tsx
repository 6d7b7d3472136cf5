/*
 * Shows the totals of the signed-in user as a titled box of three or four tiles. The numbers come
 * from useAchievments and not from the profile context, and a loading view takes the place of the
 * tiles until they arrive. The configuration decides whether the learning path has a tile and
 * whether the last tile holds a number of courses or a ratio of lessons.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useAchievments } from '@/platform/profile/achievements';
import { rootTestID } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { AchievementTile } from './AchievementTile';

/**
 * These are read once as the module loads, so no later render changes which tiles there are.
 */
const { showLearningPathPoints, showCompletedLessonsRatio, tile } =
  platformConfigStore.platformConstants['user-profile'].achievementsSection;
const { title: titleFont } = platformConfigStore.platformFonts['user-profile'].achievements;
const look = platformConfigStore.platformStyles['user-profile'].achievements;

/**
 * The tiles build their own test ids on this one, for example by adding "-item1" or "-points", so
 * a new value here renames theirs too.
 */
type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** What the signed-in user has gathered so far */
function Achievements({ style, testID = `${rootTestID}-achievements` }: Props) {
  const { f } = useTranslations();
  const { achievements, loading } = useAchievments();
  // If there is no data once loading has ended, these are all undefined and the tiles show 0
  // instead of staying blank.
  const { points, badges, learningPaths, courses, lessonsCompleted, totalLessons } = achievements ?? {};
  // Each half falls back by itself: 3 lessons without a total give "3 / 0", and no data gives "0 /
  // 0". The ratio is text that is never empty, so the tile does not swap it for a plain 0.
  const ratio = `${lessonsCompleted ?? 0} / ${totalLessons ?? 0}`;
  return (
    <View style={[styles.panel, style]} testID={testID}>
      <Separator style={look?.separator} />
      <Text type={titleFont} accessibilityRole="header" style={styles.title} testID={`${testID}-title`}>
        {f('pages.profile.cards.achievements.title')}
      </Text>
      <View style={[styles.box, look?.achievementsContainer]} testID={`${testID}-achievements`}>
        {loading ? (
          <Loading style={styles.loading} testID={`${testID}-loading`} />
        ) : (
          <>
            <AchievementTile index={1} name="points" value={points} label="pages.profile.achievements.points" testID={testID} />
            <AchievementTile index={2} name="badges" value={badges} label="pages.profile.achievements.badges" testID={testID} />
            {showLearningPathPoints && (
              <AchievementTile
                index={3}
                name="path"
                value={learningPaths}
                label="pages.profile.achievements.learningPath"
                testID={testID}
              />
            )}
            <AchievementTile
              index={4}
              name="courses"
              value={showCompletedLessonsRatio ? ratio : courses}
              label={tile.coursesLabel}
              testID={testID}
            />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Only the wrapped form is exported, so no page can render Achievements without its error
 * handling.
 */
export const AchievementsInfo = withPartError(Achievements);

/**
 * A phone lets the tiles wrap onto a second row, while a tablet keeps them in one. The minHeight
 * of the loading view stops the box from collapsing before the tiles are there.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 672, paddingTop: 48, marginBottom: IS_TABLET_SCREEN ? 50 : 42 },
  title: { marginBottom: 16 },
  box: {
    flexDirection: 'row',
    flexWrap: IS_TABLET_SCREEN ? 'nowrap' : 'wrap',
    paddingVertical: 16,
    paddingHorizontal: IS_TABLET_SCREEN ? 0 : 16,
    borderRadius: 4,
    backgroundColor: colors.whiteAbsolute,
  },
  loading: { minHeight: 92 },
});
