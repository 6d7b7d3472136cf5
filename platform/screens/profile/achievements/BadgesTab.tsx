/*
 * Switches one row between two lists: recent badges, which are loaded here, and certificates,
 * which the caller passes in. The chosen tab is local state, and from it follow the items, whether
 * a failed load matters, the type of each tile and the target of the link below. Loading, failure,
 * empty message and list each have a condition of their own instead of forming one chain, so a
 * change to one means checking the others.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { CategoryButton } from '@/platform/components/sections/CategoryButton';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useRecentBadges } from '@/platform/profile/badges';
import { EmptyState } from '@/platform/screens/profile/EmptyState';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { ViewAllLink } from './ViewAllLink';

const { emptyListTitle, badgeTabsSection } = platformConfigStore.platformConstants['user-profile'];
/**
 * The fonts of this part may be absent from the configuration; viewAllType is then undefined
 * instead of the module failing as it loads.
 */
const { viewAllType } = platformConfigStore.platformFonts['recent-badges'] ?? {};
const look = platformConfigStore.platformStyles['user-profile'];

/**
 * The order here is the order on the page, and the first entry is open at the start. Thanks to as
 * const, each name keeps its literal type and can serve as the type of a tile.
 */
const tabs = [
  { name: 'badges', label: 'pages.profile.badgesTab.title', target: moreRoutes.MY_BADGES },
  { name: 'certificates', label: 'pages.profile.certificatesTab.title', target: moreRoutes.CERTIFICATES },
] as const;

/**
 * Limits the certificates only: of 9, the first 6 are shown. Badges appear in the number that the
 * hook returns.
 */
const SHOWN = 6;
const testID = 'badgeTab';

type Props = { achivedCertificates: readonly AchievementItem[]; handleBadgePress?: (item: AchievementItem) => void };

/** The latest badges and the certificates, each behind a tab */
export function BadgesTab({ achivedCertificates, handleBadgePress }: Props) {
  const { f } = useTranslations();
  // The empty default lets the length and the map below work before any badges have arrived.
  const { recent = [], loading, hasFailed, retry } = useRecentBadges();
  // The state holds the entry itself and not its name. The buttons compare by identity, so
  // whatever is set here must be one of the objects in tabs; a copy would leave no button
  // selected.
  const [active, setActive] = useState<(typeof tabs)[number]>(tabs[0]);
  // As wide as the screen, whatever space is around it
  const { screenWidth } = useOrientationContext();
  const isBadges = active.name === 'badges';
  const items = isBadges ? recent : achivedCertificates.slice(0, SHOWN);
  // Certificates do not depend on the request for badges, so its failure stays off their tab.
  const isFailure = isBadges && hasFailed;
  return (
    <View style={[styles.section, { width: screenWidth }]}>
      <Separator style={styles.top} />
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map((tab) => (
          <CategoryButton
            key={tab.name}
            label={f(tab.label)}
            isSelected={tab === active}
            onPress={() => setActive(tab)}
            showShadow={false}
            checkedBorderWidth={badgeTabsSection.checkedBorderWidth}
            style={look['badge-tabs']?.categoryButton}
            testID={testID}
          />
        ))}
      </View>
      <Separator style={styles.line} />
      {loading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {isFailure && <LoadFailure onRetry={retry} testID={`${testID}-failure`} />}
      {!loading && !isFailure && items.length === 0 && <EmptyState titleText={emptyListTitle ? f(emptyListTitle) : ''} testID={testID} />}
      {!loading && items.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.badges, look['recent-badges']?.['badge-tabs-section']?.badgeContainer]}
        >
          {items.map((item) => (
            <Achievement key={item.id} data={item} type={active.name} onPress={handleBadgePress} testID={`${testID}-badge-${item.id}`} />
          ))}
        </ScrollView>
      )}
      {!loading && <ViewAllLink target={active.target} fontType={viewAllType} style={styles.all} testID={`${testID}-view-all`} />}
    </View>
  );
}

/**
 * The section is as wide as the screen, and alignSelf centres it, so it reaches equally far over
 * the padding of its parent on both sides.
 */
const styles = StyleSheet.create({
  section: { alignSelf: 'center' },
  top: { marginTop: 20 },
  tabs: { minHeight: 48, flexDirection: 'row', justifyContent: 'space-evenly' },
  line: { marginBottom: 20 },
  loading: { minHeight: 180 },
  badges: { flexGrow: 1, justifyContent: 'space-evenly', gap: 40, paddingHorizontal: 24 },
  all: { alignSelf: 'center', marginVertical: 40 },
});
