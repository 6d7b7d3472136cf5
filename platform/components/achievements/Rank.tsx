/*
 * Shows a card with the user's current rank, its gem, the points left to the next one and a
 * progress bar. All the rank data comes from useUserRankInfo; a loading placeholder appears only
 * while there is nothing to show yet. When no info arrives, the card still stands with its title
 * and bar, without gem or rank. Other modules get the component wrapped by withPartError, not the
 * bare function.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Image as Picture, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProgressBar } from '@/platform/components/cards/ProgressBar';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Image } from '@/platform/components/elementary/Image';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { PNG } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { getImageOrThumbnailBffUri } from '@/platform/offline/media';
import { useUserRankInfo } from '@/platform/profile/ranks';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { GEM_SIZE } from './sizes';

type Props = {
  /**
   * Adds a link that navigates to the ALL_RANKS route; off by default.
   */
  showAllRanksLink?: boolean;
  /** Whether a rank that was loaded before will do */
  canUseCache?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The rank that the user has reached, and the way to the next */
function UserRank({ showAllRanksLink = false, canUseCache = false, style, testID = '' }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // Here f gives plain strings, while t takes elements as values, so the points and the rank name
  // keep their own text style within the sentence.
  const { f, t } = useTranslations();
  const { userRankInfo, loading } = useUserRankInfo(canUseCache);
  // A reload with info at hand keeps the card on screen instead of the placeholder. The return has
  // to stay below the hooks, which React needs called in the same order on each render.
  if (loading && !userRankInfo) return <Loading style={[styles.card, style]} testID={`${testID}-loading`} />;

  // The empty object leaves each field undefined when there is no info. A tillNextRank of 0 also
  // drops the next-rank line, and the double negation there keeps a bare 0 from being rendered
  // outside a Text, which React Native rejects.
  const { currentRank, nextRankName, tillNextRank, progress } = userRankInfo ?? {};
  return (
    <View style={[styles.card, style]} testID={testID}>
      <View style={styles.ground}>
        <Picture source={PNG.Rank} resizeMode="cover" style={commonStyles.groundPicture} testID={`${testID}-background`} />
        {currentRank?.image && (
          <Image
            uri={getImageOrThumbnailBffUri(currentRank?.image, 'sm')?.uri}
            resizeMode="contain"
            style={styles.gem}
            testID={`${testID}-image`}
          />
        )}
        <View style={styles.words}>
          <Text type="all-caps" color="primaryWhite" testID={`${testID}-title`}>
            {f('pages.profile.rank.title')}
          </Text>
          {currentRank && (
            <Text type="body-large" color="primaryWhite" testID={`${testID}-title`}>
              {currentRank.name}
            </Text>
          )}
          {!!tillNextRank && (
            <Text type="body-small" color="primaryWhite" testID={`${testID}-title`}>
              {t('common.userRankCard.nextRank', {
                points: (
                  <Text type="body-small-bold" color="primaryWhite" testID={`${testID}-title-next-number`}>
                    {tillNextRank}
                  </Text>
                ),
                nextRankName: <Text testID={`${testID}-title-next-rank`}>{nextRankName}</Text>,
              })}
            </Text>
          )}
          {showAllRanksLink && (
            <LinkAE
              label={f('pages.profile.rank.viewAll')}
              fontType="body-small-bold"
              color="primaryWhite"
              analyticsID="ranks-all"
              onPress={() => navigation.navigate(moreRoutes.ALL_RANKS)}
              containerStyle={styles.link}
              testID={`${testID}-more-button`}
            />
          )}
        </View>
      </View>
      <ProgressBar
        progress={progress}
        label={f('pages.profile.rank.title')}
        containerStyle={styles.progress}
        testID={`${testID}-progress`}
      />
    </View>
  );
}

export const Rank = withPartError(UserRank);

/**
 * Placeholder and card share the minimum height, so the layout moves less when the info arrives.
 * The row grows and the bar doesn't, which keeps the bar at the lower edge; the hidden overflow
 * cuts the background to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: '100%', minHeight: screenSized({ small: 178, tablet: 178, default: 207 }), borderRadius: 4, overflow: 'hidden' },
  ground: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  gem: { width: GEM_SIZE, height: GEM_SIZE },
  words: { flex: 1, gap: 4 },
  link: { alignSelf: 'flex-start', marginTop: 8 },
  progress: { flexGrow: 0 },
});
