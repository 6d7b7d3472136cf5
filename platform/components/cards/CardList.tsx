import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { CardGrid, GRID_SIDE } from './CardGrid';
import type { CardItem } from './cardItem';

type Props = {
  /** Items loaded so far */
  items?: readonly CardItem[];
  titleKey: MessageKey;
  /** Brand whose pages the cards open */
  brand?: CardItem['brand'];
  /** Buttons that choose a category */
  categories?: ReactElement;
  /** Buttons that filter and sort */
  filters?: ReactElement;
  /** Content below the cards: the state of the list, and the way on */
  footer?: ReactElement;
  testID?: string;
};

/** A part of a page that lists cards */
export function CardList({ items = [], titleKey, brand, categories, filters, footer, testID = '' }: Props) {
  const { f } = useTranslations();
  return (
    <>
      <View>
        <Text type="heading-s" accessibilityRole="header" style={styles.title} testID={`${testID}-subtitle`}>
          {f(titleKey)}
        </Text>
        {categories}
      </View>
      <View style={styles.body}>
        {!!filters && <View style={styles.filters}>{filters}</View>}
        <CardGrid items={items} cardType={IS_TABLET_SCREEN ? 'tertiary' : 'quaternary'} brand={brand} testID={testID} />
        {footer}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: 24 },
  body: { paddingHorizontal: GRID_SIDE, backgroundColor: colors.whiteAbsolute },
  filters: { marginHorizontal: -GRID_SIDE },
});
