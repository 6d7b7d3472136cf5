/*
 * Renders one category as a heading, an optional description, a carousel of cards and a button
 * that passes the section's id back to the caller. It holds no state of its own: cards, loading
 * flag and position in the page all arrive as props. The font and button size are picked from the
 * platform configuration once, while the module loads, so the configuration has to be in the store
 * before this module is imported. The section's name also feeds the carousel's analytics and the
 * button's label.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/platform/components/cards/Card';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { CardSwiperAE } from '@/platform/components/carousels/CardSwiper';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = {
  data?: readonly CardItem[] | null;
  isLoading?: boolean;
  sectionName: string;
  sectionDescription?: string | null;
  sectionId: string;
  onExploreAllPress: (sectionId: string) => void;
  /**
   * The last section leaves out the separator below its button.
   */
  isLastItem?: boolean;
  sliderType_AE?: string;
  /**
   * Prefix for the ids of the parts; without it the parts get no derived id.
   */
  testID?: string;
};

const { platformStyles, platformFonts, platformConstants } = platformConfigStore;
const titleFont = platformFonts['category-section']?.title ?? 'heading-s';
const buttonSize = platformConstants['category-section']?.viewAll ?? 'small';

const MARGIN = screenSized({ tablet: 48, default: 24 });

/** A category of a landing page with its first cards and the way to all of them */
export function CategorySection({
  data,
  isLoading,
  sectionName,
  sectionDescription,
  sectionId,
  onExploreAllPress,
  isLastItem,
  sliderType_AE,
  testID,
}: Props) {
  // The hook runs ahead of the early returns, so the order of hooks is the same in each render.
  const { f } = useTranslations();
  if (!data?.length) return null;
  if (isLoading) return <Loading style={styles.loading} testID={testID && `${testID}-loading`} />;

  // Serves as the visible text and as the analytics source name, so the reported value follows the
  // language of the app.
  const label = f('pages.clientelingLanding.exploreAll.button', { category: sectionName });
  return (
    <View>
      <Text type={titleFont} accessibilityRole="header" style={[styles.name, !sectionDescription && styles.beforeCards]}>
        {sectionName}
      </Text>
      {sectionDescription ? (
        <Text type="body" style={[styles.description, styles.beforeCards]}>
          {sectionDescription}
        </Text>
      ) : null}
      <CardSwiperAE
        data={data}
        renderItem={({ item, index }) => <Card type="secondary" data={item} testID={testID && `${testID}-${index}`} />}
        sliderName_AE={sectionName}
        sliderType_AE={sliderType_AE}
        testID={testID && `${testID}-list`}
      />
      <ButtonAE
        size={buttonSize}
        label={label}
        onPress={() => onExploreAllPress(sectionId)}
        style={[styles.button, platformStyles['category-section']?.exploreAll]}
        analyticsID="explore-all"
        analyticsParams={{ sourceName: label }}
        testID={testID && `${testID}-explore-all-button`}
      />
      {!isLastItem && <Separator style={styles.separator} />}
    </View>
  );
}

/**
 * The 40 points of beforeCards go to whatever stands last above the carousel: the description if
 * there is one, otherwise the name.
 */
const styles = StyleSheet.create({
  loading: { minHeight: 350 },
  name: { marginTop: 64, marginHorizontal: MARGIN, textAlign: 'center' },
  description: { marginHorizontal: MARGIN, textAlign: 'center' },
  beforeCards: { marginBottom: 40 },
  button: { alignSelf: 'center', minWidth: 205 },
  separator: { marginTop: 40, marginHorizontal: MARGIN },
});
