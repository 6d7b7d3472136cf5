import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PageType } from '@/platform/api/generated/schema';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { FiltersContext } from '@/platform/filters/FiltersContext';
import { CATEGORIES_HEIGHT } from './Categories';

export type ListingHero = { pageType?: PageType; title?: string; titleType?: TextStyleKey; titleColor?: ColorName };

type Props = {
  hero: ListingHero;
  heroHeight: number;
  titleContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
};

const { platformFonts, platformStyles } = platformConfigStore;
const getTitleType = platformFonts['common-list']['listing-header-hero'];
const look = platformStyles['common-list']?.['listing-header'];

/** The picture and title of a list, or of the collection that it is narrowed to */
export const ListingHeaderHero = ({ hero, heroHeight, titleContainerStyle, children, testID }: Props) => (
  <HeroImage
    pageType={hero.pageType}
    facets={use(FiltersContext)?.facets}
    titleText={hero.title}
    titleTextType={hero.titleType ?? getTitleType()}
    titleDefaultColor={hero.titleColor}
    titleStyle={[styles.title, look?.title]}
    heroTitleContainerStyle={[styles.titleContainer, { minHeight: heroHeight }, look?.container, titleContainerStyle]}
    testID={testID}
  >
    {children}
  </HeroImage>
);

const styles = StyleSheet.create({
  // A long title makes the picture higher, and stays clear of the categories at its end.
  titleContainer: { alignItems: 'center', justifyContent: 'center', paddingVertical: CATEGORIES_HEIGHT },
  title: { textAlign: 'center' },
});
