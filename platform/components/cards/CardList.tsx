import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { Card } from './Card';
import type { CardItem } from './cardItem';

type Props = {
  /** What has been loaded so far */
  items?: readonly CardItem[];
  /** How many there are in all */
  meta?: { total: number } | null;
  loadNextPage: () => void;
  isLoading?: boolean;
  titleKey: string;
  /** The brand whose pages the cards open */
  brand?: CardItem['brand'];
  /** The buttons that choose a category */
  categories?: ReactElement;
  /** The buttons that filter and sort */
  filters?: ReactElement;
  analyticsID?: string;
  testID?: string;
};

const SIDE = IS_TABLET_SCREEN ? 49 : 24;
const GAP = 16;

type Grid = { columns: number; width: number };

const useGrid = (): Grid =>
  useScreenOriented(({ screenWidth }) => {
    const grid = (columns: number): Grid => ({ columns, width: (screenWidth - 2 * SIDE - (columns - 1) * GAP) / columns });
    return { portrait: grid(IS_TABLET_SCREEN ? 2 : 1), landscape: grid(IS_TABLET_SCREEN ? 3 : 1) };
  });

/** A part of a page that lists cards, with a link to the next ones */
export function CardList({
  items = [],
  meta,
  loadNextPage,
  isLoading = false,
  titleKey,
  brand,
  categories,
  filters,
  analyticsID,
  testID = '',
}: Props) {
  const { f } = useTranslations();
  const { columns, width } = useGrid();
  const place = (index: number): ViewStyle => ({ width, marginBottom: 32, marginStart: index % columns ? GAP : 0 });
  return (
    <>
      <View style={styles.header}>
        <Text type="heading-s" accessibilityRole="header" style={styles.title} testID={`${testID}-subtitle`}>
          {f(titleKey)}
        </Text>
        {categories}
      </View>
      <View style={styles.body}>
        {!!filters && <View style={styles.filters}>{filters}</View>}
        <View style={styles.cards}>
          {items.map((item, index) => (
            <Card
              key={item.uuid ?? item.id}
              type={IS_TABLET_SCREEN ? 'tertiary' : 'quaternary'}
              data={brand ? { ...item, brand } : item}
              containerStyle={place(index)}
              hideBrand
              testID={`${testID}-card-${index}`}
            />
          ))}
        </View>
        {isLoading && <Loading testID={`${testID}-more-loading`} />}
        {!isLoading && !!meta && items.length < meta.total && (
          <LinkAE
            label={f('common.lists.loadMore')}
            onPress={loadNextPage}
            analyticsID={analyticsID}
            containerStyle={styles.more}
            testID={`${testID}-more-results-button`}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  title: { textAlign: 'center', marginBottom: 24 },
  body: { paddingHorizontal: SIDE, backgroundColor: colors.whiteAbsolute },
  filters: { marginHorizontal: -SIDE },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  more: { alignSelf: 'center' },
});
