import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { CategoryButton } from '@/platform/components/sections/CategoryButton';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useRecentBadges } from '@/platform/profile/badges';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BadgesRow } from './BadgesRow';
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
export function BadgesTab({ certificates }: { certificates: readonly Achievement[] }) {
  const { f } = useTranslations();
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
        <BadgesRow
          items={items}
          showDate={isBadges}
          style={look['recent-badges']?.['badge-tabs-section']?.badgeContainer}
          testID={testID}
        />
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
  all: { alignSelf: 'center', marginVertical: 40 },
});
