/*
 * Draws a pressable tile for one brand, with sizes that are worked out once for the screen when
 * the module loads. The press goes straight to the caller's onPress, so navigation and analytics
 * stay with the list that holds the tile.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BrandTeaserFragment } from '@/platform/api/operations';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { PNG } from '@/platform/config/assets';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = { data: BrandTeaserFragment; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

const side = screenSized({ default: 160, tablet: 411 });
/**
 * The label keeps this height whether it holds a logo or a name of up to two lines, so tiles in a
 * row line up. From the top of the picture to the bottom of the label that is 160 + 12 + 40 = 212
 * by default and 411 + 12 + 102 = 525 on a tablet.
 */
const logoHeight = screenSized({ default: 40, tablet: 102 });

/** A brand's picture over its logo, or over its name where it has none */
export const BrandTile = ({ data: { name, logoDark, brandPreview }, onPress, style, testID }: Props) => (
  <TouchableOpacity onPress={onPress} accessibilityLabel={name ?? undefined} style={[styles.tile, style]} testID={testID}>
    <Image uri={brandPreview?.url} defaultSource={PNG.VantoQuillonBrand} resizeMode="contain" style={styles.picture} />
    <View style={styles.label}>
      {logoDark ? (
        <Image uri={logoDark.url} resizeMode="contain" style={styles.logo} />
      ) : (
        <Text type="all-caps" color="primaryBlack" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      )}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: { width: side, alignItems: 'center', paddingHorizontal: screenSized({ default: 0, tablet: 12 }) },
  picture: { width: side, height: side },
  label: { height: logoHeight, marginTop: 12, justifyContent: 'center' },
  logo: { width: side - 20, height: logoHeight },
  name: { textAlign: 'center' },
});
