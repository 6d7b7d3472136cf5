import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useCardDataContext } from './CardDataContext';
import { CardDescriptionIcons } from './CardDescriptionIcons';
import { CardTitle } from './CardTitle';

type Props = { title?: string | null; titleStyle?: StyleProp<TextStyle>; testID?: string };

const { subtitleNumberOfLines } = platformConfigStore.platformConstants.card['card-article-preview'];

/** The words above an article's picture */
export function CardDescriptionArticle({ title, titleStyle, testID = '' }: Props) {
  const { data, hideBrand } = useCardDataContext();
  const { brand, subtitle } = data;
  const showsBrand = !hideBrand && !!brand?.name;
  const titleText = (
    <CardTitle
      title={title}
      cardType="article-preview"
      style={[styles.title, { marginBottom: subtitle ? 8 : 24 }, titleStyle]}
      testID={testID}
    />
  );
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {showsBrand ? (
          <Text type="body-small-bold" style={styles.title} testID={`${testID}-brand`}>
            {brand.name}
          </Text>
        ) : (
          titleText
        )}
        <CardDescriptionIcons testID={testID} />
      </View>
      {showsBrand && titleText}
      {!!subtitle && (
        <Text type="body" numberOfLines={subtitleNumberOfLines} ellipsizeMode="tail" style={styles.subtitle} testID={`${testID}-subtitle`}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingTop: screenSized({ tablet: 0, default: 24 }),
    paddingHorizontal: 24,
    paddingBottom: 2,
    backgroundColor: colors.whiteAbsolute,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  subtitle: { marginBottom: 18 },
});
