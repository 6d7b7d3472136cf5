/*
 * Turns a list of paragraphs into blocks, in the order of the list. The theme's styles are
 * resolved once here and handed down to the blocks. For each paragraph `blockOf` checks the bundle
 * together with the content it needs, and a paragraph that matches no case leaves nothing on the
 * page.
 */
import { Fragment, type ReactNode } from 'react';
import { type ImageStyle, View } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { Separator } from '@/platform/components/elementary/Separator';
import { useColorTheme } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { getStyles } from './getStyles';
import { ImageTextBlock } from './ImageTextBlock';
import { MediaBlock } from './MediaBlock';
import type { Paragraph } from './paragraph';
import { TextBlock } from './TextBlock';

type Props = {
  paragraphs?: readonly Paragraph[] | null;
  brandUUID?: string | null;
  /** Screen whose colours the paragraphs take */
  themeScreenID: ThemeScreenID;
  /** Resize mode of the pictures that have a text */
  imageResizeMode?: ImageStyle['resizeMode'];
  testID?: string;
};

/**
 * A function of the orientation, not a number, so it is called again on each render.
 */
const { tabletPadding } = platformConfigStore.platformConstants.paragraphs['text-block'];

/** The body of an article or a story */
export function Paragraphs({ paragraphs, brandUUID, themeScreenID, imageResizeMode, testID }: Props) {
  const { styles, themed } = useColorTheme(brandUUID, themeScreenID, getStyles);
  const { isLandscape } = useOrientationContext();
  // A tablet without a configured padding falls back to 48, while a configured 0 is kept.
  const separator = { marginHorizontal: IS_TABLET_SCREEN ? (tabletPadding(isLandscape) ?? 48) : 24, marginBottom: 24 };
  // That brand's story shows a single picture in its own height.
  const hasFreeHeight = platformConfigStore.applicationType.monobrandKey === 'VantoQuillon' && themeScreenID === ThemeScreenID.OurStory;

  const blockOf = (paragraph: Paragraph, place: number): ReactNode => {
    const { bundle, body, media, link, uuid, align } = paragraph;
    if (bundle === Bundle.Media && media) {
      // Also true of an empty list, which passes the check above and still gets the block and the
      // spacer below it.
      const isSingle = media.length < 2;
      const isFree = isSingle && hasFreeHeight;
      return (
        <>
          <MediaBlock
            uuid={uuid}
            media={media}
            style={isFree ? styles.mediaCarousel : { ...styles.mediaCarousel, ...styles.marginBottom, ...styles.marginTop }}
            posterStyle={isFree ? { height: undefined } : undefined}
            testID={testID}
          />
          {isSingle && <View style={styles.mediaSeparator} />}
        </>
      );
    }
    // An empty body fails this check and ends at the `return null` below, so it leaves no empty
    // padded block.
    if (bundle === Bundle.Text && body) {
      return (
        <TextBlock themed={themed} align={align} testID={testID}>
          {body}
        </TextBlock>
      );
    }
    // One of the three is enough to get in; `ImageTextBlock` then leaves out what is absent, and
    // it shows a link only under a text.
    if (bundle === Bundle.ImageText && (media || body || link)) {
      return (
        <ImageTextBlock
          uuid={uuid}
          styles={styles}
          paragraph={paragraph}
          themed={themed}
          imageResizeMode={imageResizeMode}
          testID={testID}
        />
      );
    }
    if (bundle !== Bundle.Separator) return null;
    // `blockOf` runs only from the `map` below, so the list exists here. A separator that is the
    // only paragraph is first and last at once and takes both margins.
    return <Separator style={[separator, place === 0 && styles.marginTop, place === paragraphs!.length - 1 && styles.marginBottom]} />;
  };

  // The key is the place in the list, since a `uuid` may be null. State inside a block therefore
  // belongs to its place and not to its paragraph if the list is reordered.
  return (
    <View>
      {paragraphs?.map((paragraph, place) => (
        <Fragment key={place}>{blockOf(paragraph, place)}</Fragment>
      ))}
    </View>
  );
}
