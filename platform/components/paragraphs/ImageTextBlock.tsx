/*
 * Shows one paragraph that combines a picture, a text and a link button. The button is built once
 * and then placed in one of two layouts. Which layout applies is settled when the module loads, so
 * it stays the same for the whole session. A part that is absent is left out of either layout.
 */
import { type ImageStyle, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { useContentLink } from '@/platform/components/markdown/useContentLink';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import type { ParagraphStyles } from './getStyles';
import { MediaBlock, MediaBlockTablet } from './MediaBlock';
import type { Paragraph } from './paragraph';
import { TextBlock, TextBlockTablet } from './TextBlock';

type Props = {
  paragraph: Paragraph;
  styles: ParagraphStyles;
  themed: Themed;
  uuid?: string | null;
  imageResizeMode?: ImageStyle['resizeMode'];
  testID?: string;
};

/**
 * Read once at load, so the platform configuration has to be in place before this module is
 * imported.
 */
const isBeside = IS_TABLET_SCREEN && platformConfigStore.platformConstants.paragraphs.imageTextBlockSpecialTabletView;

/** The text stands a little further in than the button's own margin. */
const underText = { paddingStart: 4 };

/** A picture with a text and a button: side by side on tablets, where the build wants it, else one below the other */
export function ImageTextBlock({ paragraph, styles, themed, uuid, imageResizeMode = 'cover', testID = '' }: Props) {
  // `align` does two jobs: beside a picture it picks the side the picture stands on, while in the
  // stacked layout it goes to the text as its alignment.
  const { media, body, link, align } = paragraph;
  const openLink = useContentLink(link?.url);
  const direction = align === 'right' ? 'row-reverse' : 'row';

  // Needs both a text and a label: a link without a label, or a paragraph without a body, gets no
  // button. A label without an address still gets one.
  const button = body && link?.text && (
    <ButtonAE
      label={link.text}
      onPress={openLink}
      style={styles.button}
      analyticsID="paragraph-link"
      testID={`${testID}-image-text-link-button`}
    />
  );
  if (isBeside) {
    // The gap is drawn only between two neighbours, so a picture or a text that stands alone gets
    // no extra space.
    return (
      <View style={[styles.imageTextWrapper, { flexDirection: direction }]}>
        {media && <MediaBlockTablet uuid={uuid} media={media} testID={testID} />}
        {media && body && <View style={styles.imageTextPlaceholder} />}
        {body && (
          <View style={styles.bodyLinkContainer}>
            <TextBlockTablet themed={themed} testID={`${testID}-body`}>
              {body}
            </TextBlockTablet>
            {button && <View style={underText}>{button}</View>}
          </View>
        )}
      </View>
    );
  }
  return (
    <View style={styles.imageTextWrapper}>
      {media && (
        <MediaBlock
          uuid={uuid}
          media={media}
          style={{ ...styles.mediaCarousel, ...styles.marginTop }}
          imageResizeMode={imageResizeMode}
          testID={testID}
        />
      )}
      {body && (
        <TextBlock themed={themed} align={align} testID={`${testID}-body`}>
          {body}
        </TextBlock>
      )}
      {button}
    </View>
  );
}
