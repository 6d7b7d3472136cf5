/*
 * Chooses between three views of somebody's badges. Another person's profile gets just an empty
 * spacer, one's own with certificates gets `BadgesTab`, and one's own without them gets the badge
 * section with a swiper in place of the grid. The press handler from the profile context goes to
 * the tabs or to each badge in the swiper.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { platformConfigStore } from '@/platform/config/store';
import { EmptyState } from '@/platform/screens/profile/EmptyState';
import { SectionSeparator } from '@/platform/screens/profile/SectionSeparator';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BadgesTab } from './BadgesTab';
import { RecentBadgeSection } from './RecentBadgeSection';

/**
 * Without a configured key an empty string is passed on and not undefined, since `RecentBadges`
 * would replace undefined with its standard title.
 */
const { listTitle, emptyListTitle } = platformConfigStore.platformConstants['user-profile'];
const { achievementDateStyle, 'recent-badges': look } = platformConfigStore.platformStyles['user-profile'];

/** The latest badges in a single row, or beside the certificates where there are any */
export function RecentBadgesCommon({ style }: { style?: StyleProp<ViewStyle> }) {
  const { f } = useTranslations();
  const { isCurrentUser, certificates, handleBadgePress } = useUserProfileContext();
  // Stands before the check for certificates, so those of another person don't open the tabs.
  if (!isCurrentUser) return <View style={styles.end} />;
  // Undefined, null and an empty list are all falsy here and lead on to the plain badge section.
  if (certificates?.length) return <BadgesTab achivedCertificates={certificates} handleBadgePress={handleBadgePress} />;
  return (
    <>
      <SectionSeparator />
      <RecentBadgeSection
        title={listTitle ? f(listTitle) : ''}
        renderBadgesList={(badges) => (
          <SectionCardSwiper
            data={badges}
            renderSwiperItem={({ item, index }) => (
              <Achievement
                data={item}
                additionalStyle={{ achievementDateStyle }}
                onPress={handleBadgePress}
                testID={`${rootTestID}-badge-${index}`}
              />
            )}
            badgeStyle={styles.slot}
            sliderName_AE={`${rootTestID}-badge-swiper`}
            sliderType_AE="profilerecentbadges"
            testID={`${rootTestID}-badges`}
          />
        )}
        noBadgeView={<EmptyState titleText={emptyListTitle ? f(emptyListTitle) : ''} testID={rootTestID} />}
        headerContainerStyle={look?.['recent-badges-common'].headerContainerStyle}
        sectionStyle={styles.section}
        style={style}
      />
    </>
  );
}

/**
 * `section` cancels the bottom margin of 42 or 50 from `RecentBadgeSection`, where `sectionStyle`
 * is last and wins. A slot of 160 leaves 120 for the badge after its side padding.
 */
const styles = StyleSheet.create({
  end: { marginBottom: 40 },
  section: { marginBottom: 0 },
  slot: { width: 160, paddingHorizontal: 20, paddingBottom: 40 },
});
