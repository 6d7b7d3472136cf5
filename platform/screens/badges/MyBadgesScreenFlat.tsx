import { chunk, partition } from 'es-toolkit/array';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { ListingFooter } from '@/platform/components/listing/ListingFooter';
import { platformConfigStore } from '@/platform/config/store';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BadgeRow, gridLook } from './BadgeRow';
import { NUM_COLUMNS } from './badgeRows';
import { BadgesHeader, rootTestID } from './BadgesHeader';
import { useMyBadges } from './useMyBadges';

const { items: config, statusBarType = 'white-gradient' } = platformConfigStore.platformConstants['my-badges-flat'] ?? {};
const { section: sectionFont } = platformConfigStore.platformFonts['my-badges-flat']?.items ?? {};

const SHOWN_AT_ONCE = 10;

/** All badges in one grid, for builds of a single brand */
function MyBadgesFlat() {
  const { f } = useTranslations();
  const { isComplete, ...filters } = useMyBadges();
  const [shown, setShown] = useState(SHOWN_AT_ONCE);
  useFocusedAE_ScreenViewed();
  const badges = partition(filters.items, ({ achievementDate }) => Boolean(achievementDate)).flat();
  return (
    <FiltersContextProvider data={filters}>
      <Form.FlatList
        items={chunk(badges.slice(0, shown), NUM_COLUMNS)}
        keyExtractor={(row) => row.map(({ id }) => id).join()}
        renderItem={({ item: row, index }) => (
          <BadgeRow row={row} look={gridLook} isWide getTestID={(_, column) => `${rootTestID}-badge-row-${index}-column-${column}`} />
        )}
        renderHeader={() => (
          <>
            <BadgesHeader />
            {config?.showSectionTitle && (
              <Text type={sectionFont} accessibilityRole="header" style={styles.title}>
                {f('pages.profile.cards.recentBadges.title')}
              </Text>
            )}
          </>
        )}
        renderFooter={() => {
          if (!isComplete) return <ListingFooter testID={rootTestID} />;
          if (badges.length <= shown) return <View style={styles.end} />;
          return (
            <LinkAE
              label={f('actions.showMore')}
              analyticsID="more"
              onPress={() => setShown(shown + SHOWN_AT_ONCE)}
              containerStyle={styles.more}
              testID={`${rootTestID}-more-button`}
            />
          );
        }}
        renderFloatingHeader={() => <HeaderFloating testID={`${rootTestID}-header`} />}
        statusBarParams={{ type: statusBarType }}
        testID={`${rootTestID}-screen`}
      />
    </FiltersContextProvider>
  );
}

export const MyBadgesScreenFlat = withError(MyBadgesFlat);

const styles = StyleSheet.create({
  title: { marginHorizontal: 24, marginBottom: 24 },
  more: { alignSelf: 'center', marginVertical: 24 },
  end: { height: 64 },
});
