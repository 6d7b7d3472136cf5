import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Brightness, type PageType } from '@/platform/api/generated/schema';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useSourceSelector } from '@/platform/utils/responsive/useSourceSelector';
import { LoadingOverlay } from './LoadingOverlay';
import { useHeroImageWithLoading } from './useHeroImage';
import { type HeroFacets, useTaxonomiesCollectionHeroImage, useTaxonomiesHeroImage } from './useTaxonomyHeroImage';

const defaultTitleType = screenSized<TextStyleKey>({
  small: platformConfigStore.platformFonts['hero-image']?.titleFontType ?? 'heading-s',
  tablet: 'heading-l',
  default: 'heading-m',
});

const titleColors = { [Brightness.Dark]: 'primaryWhite', [Brightness.Light]: 'primaryBlack' } as const;

type HeroImageProps = {
  pageType?: PageType;
  /** Picture that goes before every other */
  source?: ImageSourcePropType;
  /** Facets chosen in the listing; a collection among them may have a picture of its own */
  facets?: HeroFacets | null;
  titleText?: string;
  titleTextType?: TextStyleKey;
  /** Colour of the title where the picture does not say whether it is dark or light */
  titleDefaultColor?: ColorName;
  titleStyle?: StyleProp<TextStyle>;
  heroTitleContainerStyle?: StyleProp<ViewStyle>;
  showTitle?: boolean;
  /** Whether to wait for the page's picture under a veil, and not show the build's own meanwhile */
  withLoader?: boolean;
  setInnerTextColor?: (color: ColorName) => void;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  children?: ReactNode;
};

/** The large picture that a page opens with */
export function HeroImage({
  pageType,
  source,
  facets,
  titleText,
  titleTextType = defaultTitleType,
  titleDefaultColor = 'primaryWhite',
  titleStyle,
  heroTitleContainerStyle,
  showTitle = true,
  withLoader = false,
  setInnerTextColor,
  style,
  testID = '',
  children,
}: HeroImageProps) {
  const collection = useTaxonomiesCollectionHeroImage(facets);
  const consumer = useTaxonomiesHeroImage(titleText, pageType);
  const page = useHeroImageWithLoading(pageType);
  const { source: ownPicture } = useSourceSelector(pageType ?? '');

  const address = source ? undefined : (collection.heroSource ?? consumer.heroSource ?? page.heroSource);
  const choices = { source, 'taxonomies collection': collection.heroSource, taxonomies: consumer.heroSource, fetched: page.heroSource };
  const choice = Object.entries(choices).find(([, picture]) => picture)?.[0];
  const log = useEffectEvent(() =>
    console.debug(...(choice ? [`Using ${choice} hero image, `, address ?? source] : ['Using default hero image'])),
  );
  useEffect(() => log(), [choice, address]);
  const brightness = collection.heroImageBrightness ?? page.heroImageBrightness ?? consumer.heroImageBrightness;
  const [loadedAddress, setLoadedAddress] = useState<string>();
  const [failedAddress, setFailedAddress] = useState<string>();
  // One that failed is tried again then, on a white ground.
  useInternetReachable(() => setFailedAddress(undefined));
  const isArrived = !address || loadedAddress === address;
  // Meanwhile the ground stays white: a picture of the build would soon give way to the page's own.
  const isAwaited = address ? !isArrived && failedAddress !== address : !source && page.heroLoading;
  const colorWithoutPicture = isAwaited || !(source ?? ownPicture) ? 'primaryBlack' : titleDefaultColor;
  const titleColor = brightness && isArrived && !isAwaited ? titleColors[brightness] : colorWithoutPicture;
  const tellColor = useEffectEvent((color: ColorName) => setInnerTextColor?.(color));
  useEffect(() => tellColor(titleColor), [titleColor]);

  if (withLoader && page.heroLoading) {
    return (
      <View style={{ height: '100%' }}>
        <LoadingOverlay testID={`${testID}-hero-loading`} />
      </View>
    );
  }

  return (
    <Image
      {...(address ? { uri: address } : { source: (isAwaited ? undefined : (source ?? ownPicture)) as never })}
      defaultSource={ownPicture}
      transition={300}
      loadingStyle={{ display: 'none' }}
      onLoad={() => setLoadedAddress(address)}
      onError={() => setFailedAddress(address)}
      resizeMode="cover"
      style={style}
      testID={`${testID}-hero-image`}
    >
      {showTitle && (
        <View style={heroTitleContainerStyle}>
          <Text
            type={titleTextType}
            color={titleColor}
            accessibilityRole="header"
            style={[titleColor === 'primaryBlack' ? styles.onLight : styles.onDark, titleStyle]}
            testID={`${testID}-hero-title`}
          >
            {collection.heroTitle ?? titleText}
          </Text>
        </View>
      )}
      {children}
    </Image>
  );
}

/** Keeps a title legible where the picture behind it is busy. */
const glow = (color: string) => ({ textShadowColor: color, textShadowRadius: 16, textShadowOffset: { width: 0, height: 0 } });

const styles = StyleSheet.create({ onLight: glow(colors.whiteAbsolute), onDark: glow(colors.blackAbsolute) });
