/*
 * Draws the posters of an asset and ties each to a way of saving its media. MainPoster shows the
 * first medium large and offers the labelled ones in a menu, while AlternativeMedia gives every
 * medium a small poster of its own. Both save through useSaveMedia, each with its own error
 * message key.
 */
import { type ImageStyle, StyleSheet, View } from 'react-native';
import type { Maybe } from '@/platform/api/generated/schema';
import { Text } from '@/platform/components/elementary/Text';
import { Poster } from '@/platform/components/video/Poster';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import type { AssetMedia } from './useData';
import { useSaveMedia } from './useSaveMedia';

type Props = { uuid: Maybe<string>; media: readonly AssetMedia[]; testID: string };

/**
 * The operators are || and not ??, so an empty caption falls through to the image name and then to
 * the video name.
 */
const labelOf = ({ image, video }: AssetMedia) => image?.caption || image?.name || video?.name;

/** The first picture or film of an asset, with a choice of all to save */
export function MainPoster({
  uuid,
  media,
  testID,
  style,
  horizontalMarginSize,
}: Props & { style?: ImageStyle; horizontalMarginSize: number }) {
  const { screenWidth } = useOrientationContext();
  const { loading, saveMedia } = useSaveMedia('pages.clienteling.error.download.message');
  // On a tablet the margins come off both sides: a screen 1024 wide with margins of 48 gives 928.
  // On a phone the margin is ignored and the poster spans the screen.
  const width = IS_TABLET_SCREEN ? Math.round(screenWidth - 2 * horizontalMarginSize) : screenWidth;
  // The menu's places are those of the labelled media only.
  const labelled = media.flatMap((item) => {
    // Item and label stay paired because the menu answers with a place only. With media A, B and C
    // where A has no label, the options are B and C, and place 1 means C. Looking up place 1 in
    // media itself would save B.
    const label = labelOf(item);
    return label ? [{ item, label }] : [];
  });
  // The first medium is taken without a check, so the caller must pass a list that is not empty,
  // as SocialAssetsDetails does.
  return (
    <Poster
      uuid={uuid}
      media={media[0]!}
      imageStyle={{ width, alignSelf: 'center', resizeMode: 'cover', height: IS_TABLET_SCREEN ? 412 : 323, ...style }}
      download={{ loading, options: labelled.map(({ label }) => label), onPress: (place) => saveMedia(labelled[place]!.item) }}
      testID={testID}
    />
  );
}

/** All that an asset has, each to be saved by itself */
export const AlternativeMedia = ({ uuid, media, testID }: Props) =>
  media.map((item, place) => (
    <View key={`${item.type} ${place}`} style={styles.row}>
      <AlternativePoster uuid={uuid} media={item} testID={`${testID}-image`} />
      {!!item.image?.caption && (
        <Text type="body" style={styles.caption} testID={`${testID}-caption`}>
          {item.image.caption}
        </Text>
      )}
    </View>
  ));

/**
 * A component for each medium lets every poster have its own useSaveMedia call. Hooks may not be
 * called in the map above, where their number would change with the list.
 */
function AlternativePoster({ uuid, media, testID }: Omit<Props, 'media'> & { media: AssetMedia }) {
  const { loading, saveMedia } = useSaveMedia('errors.default');
  return (
    <Poster
      uuid={uuid}
      media={media}
      imageStyle={{ width: 161 }}
      download={{ loading, options: [media.image?.name || media.video?.name || ''], onPress: () => saveMedia(media) }}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  caption: { flexShrink: 1 },
});
