/*
 * Shows the user's own rank and below it the list of all ranks, under a hero that gives way to a
 * floating header. The ranks come from useRanks and are drawn in the order it returns, one RankRow
 * each. That order matters, since the first entry is presented as the starting rank. The exported
 * screen is wrapped in an error boundary, so a failure while rendering stays within it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { Rank } from '@/platform/components/achievements/Rank';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { HEADER_HEIGHT } from '@/platform/components/headers/BlackHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { ListingHeaderHero } from '@/platform/components/listing/ListingHeaderHero';
import { useHeroHeight } from '@/platform/components/listing/useHeroHeight';
import { colors } from '@/platform/config/assets';
import { useRanks } from '@/platform/profile/ranks';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { RankRow } from './RankRow';

/**
 * Prefix for the test ids on this screen: the first row becomes all-ranks-0, and its image
 * all-ranks-0-image.
 */
const testID = 'all-ranks';

/** Every rank that can be reached, below the one that the user has */
function AllRanks() {
  const { f } = useTranslations();
  const { ranks, loading } = useRanks();
  const heroHeight = useHeroHeight();
  // Height of the top inset, added to the hero's padding so the title clears the status bar and
  // the header. With an inset of 44 and a header of 56 the padding is 44 + 84 = 128.
  const { top } = useSafeAreaInsets();
  useFocusedAE_ScreenViewed();
  // The loading state applies only while there are no ranks yet, so a reload leaves a list that is
  // already there in place.
  return (
    <Form.ScrollView
      loading={loading && ranks.length === 0}
      statusBarParams={{ type: 'white-gradient', background: colors.primary4 }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
      renderHeader={() => (
        <FormHeader
          renderHeaderContent={() => (
            <ListingHeaderHero
              hero={{ pageType: PageType.Ranks, title: f('pages.allRanks.title') }}
              heroHeight={heroHeight}
              titleContainerStyle={[styles.title, { paddingTop: top + 1.5 * HEADER_HEIGHT }]}
              testID={testID}
            />
          )}
          testID={testID}
        />
      )}
      renderFloatingHeader={() => <HeaderFloating title={f('pages.allRanks.title')} testID={`${testID}-floating`} />}
      testID={`${testID}-screen`}
    >
      <View style={styles.content}>
        <Text type="body-large" accessibilityRole="header">
          {f('pages.allRanks.subtitle')}
        </Text>
        <Separator style={styles.separator} />
        <Rank canUseCache style={styles.rank} testID={`${testID}-rank`} />
        <Text type="body-large" accessibilityRole="header" style={styles.list}>
          {f('pages.allRanks.title')}
        </Text>
        <Separator style={styles.separator} />
        <View style={styles.rows}>
          {ranks.map((rank, index) => (
            <RankRow key={rank.id} rank={rank} isFirst={index === 0} testID={`${testID}-${index}`} />
          ))}
        </View>
      </View>
    </Form.ScrollView>
  );
}

/**
 * Other code should use this wrapped version, because AllRanks alone has no boundary around it.
 */
export const AllRanksScreen = withError(AllRanks);

/**
 * Rows wrap, and a RankRow is half as wide as the list on tablets: five ranks fill three lines
 * there, 48 apart. On phones each takes a full line, with no extra gap because the row's minimum
 * height already spaces them.
 */
const styles = StyleSheet.create({
  title: { justifyContent: 'flex-start' },
  page: { backgroundColor: colors.primary4 },
  content: { paddingHorizontal: IS_TABLET_SCREEN ? 48 : 24, paddingTop: 40, paddingBottom: 82 },
  separator: { marginTop: 8, marginBottom: 24 },
  rank: { maxWidth: 560, alignSelf: 'center' },
  list: { marginTop: 64 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', rowGap: IS_TABLET_SCREEN ? 48 : 0 },
});
