import { StyleSheet, View } from 'react-native';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { Categories } from '@/platform/components/listing/Categories';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { ListingFooter } from '@/platform/components/listing/ListingFooter';
import { useHeroHeight } from '@/platform/components/listing/useHeroHeight';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BadgeRow } from './BadgeRow';
import { groupBadges } from './badgeRows';
import { BadgesHeader, rootTestID } from './BadgesHeader';
import { useMyBadges } from './useMyBadges';

/** The badges that the user earned, and behind each brand's chip also those still to earn */
function MyBadges() {
  const { f } = useTranslations();
  const { isComplete, ...filters } = useMyBadges();
  const { items, selectedFacets, categoryField } = filters;
  const isAllBrands = Boolean(categoryField && selectedFacets && !selectedFacets[categoryField]?.length);
  const sections = groupBadges(items, isAllBrands);
  const none = <EmptyView title={f('pages.profile.noBadgesPlaceholder.title')} textColor="primary3" testID={rootTestID} />;
  return (
    <AnalyticsContextProvider>
      <FiltersContextProvider data={filters}>
        <Form.SectionList
          data={sections}
          keyExtractor={(row) => row.map(({ id }) => id).join()}
          renderSectionHeader={({ section }) => (isAllBrands ? <BrandTitle name={section.title} /> : null)}
          renderItem={({ item: row, index, section }) => (
            <BadgeRow
              row={row}
              isLast={index === section.data.length - 1}
              getTestID={(_, column) => `${rootTestID}-badge-row-${index}-column-${column}`}
            />
          )}
          sectionListProps={{ stickySectionHeadersEnabled: false }}
          renderHeader={() => (
            <BadgesHeader>
              <Categories
                hideCounter
                allOptionIntlId="pages.badgesLanding.topFilters.allOption"
                aeMode="all"
                testID={`${rootTestID}-category-`}
              />
            </BadgesHeader>
          )}
          renderFooter={() =>
            isComplete && sections.length === 0 ? none : <ListingFooter noContentComponent={none} testID={rootTestID} />
          }
          renderFloatingHeader={() => <HeaderFloating testID={`${rootTestID}-header`} />}
          floatingHeaderThreshold={useHeroHeight()}
          statusBarParams={{ type: 'white-gradient' }}
          testID={`${rootTestID}-screen`}
        />
      </FiltersContextProvider>
    </AnalyticsContextProvider>
  );
}

export const MyBadgesScreen = withError(MyBadges);

const BrandTitle = ({ name }: { name: string }) => (
  <View style={styles.brand}>
    <Text type="body-large" accessibilityRole="header">
      {name}
    </Text>
    <Separator />
  </View>
);

const styles = StyleSheet.create({ brand: { gap: 8, marginHorizontal: IS_TABLET_SCREEN ? 48 : 24, marginBottom: 24 } });
