import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { CategoryButton } from '@/platform/components/sections/CategoryButton';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useRecentBadges } from '@/platform/profile/badges';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ViewAllLink } from './ViewAllLink';

const { emptyListTitle, badgeTabsSection } = platformConfigStore.platformConstants['user-profile'];
const look = platformConfigStore.platformStyles['user-profile'];

const tabs = [
  { name: 'badges', label: 'pages.profile.badgesTab.title', target: moreRoutes.MY_BADGES },
  { name: 'certificates', label: 'pages.profile.certificatesTab.title', target: moreRoutes.CERTIFICATES },
] as const;

const SHOWN = 6;
const testID = 'badgeTab';

/** The latest badges and the certificates, each behind a tab */
export function BadgesTab({ certificates }: { certificates: readonly AchievementItem[] }) {
  const { f } = useTranslations();
  const { handleBadgePress } = useUserProfileContext();
  const { recent = [], loading, hasFailed, retry } = useRecentBadges();
  const [active, setActive] = useState<(typeof tabs)[number]>(tabs[0]);
  const isBadges = active.name === 'badges';
  const items = isBadges ? recent : certificates.slice(0, SHOWN);
  return (
    <View style={styles.section}>
      <Separator />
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
            testID={`${testID}-${tab.name}`}
          />
        ))}
      </View>
      <Separator style={styles.line} />
      {isBadges && loading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {isBadges && hasFailed && <LoadFailure onRetry={retry} testID={`${testID}-failure`} />}
      {items.length === 0 && !loading && !hasFailed && <EmptyView title={emptyListTitle ? f(emptyListTitle) : ''} testID={testID} />}
      {items.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.badges}>
          {items.map((item) => (
            <Achievement
              key={item.id}
              data={item}
              showDate={isBadges}
              onPress={handleBadgePress}
              style={look['recent-badges']?.['badge-tabs-section']?.badgeContainer}
              testID={`${testID}-badge-${item.id}`}
            />
          ))}
        </ScrollView>
      )}
      <ViewAllLink target={active.target} style={styles.all} testID={`${testID}-view-all`} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', marginHorizontal: -24 },
  tabs: { minHeight: 48, flexDirection: 'row', justifyContent: 'space-evenly' },
  line: { marginBottom: 20 },
  loading: { minHeight: 180 },
  badges: { flexGrow: 1, justifyContent: 'space-evenly', gap: 40, paddingHorizontal: 24 },
  all: { alignSelf: 'center', marginVertical: 40 },
});
