/*
 * Draws one picture or video of a post and, if it is editable, lays edit and delete buttons over
 * it. A video with a local path plays in VideoPlayer, one with just an id goes to BrightcoveMedia,
 * and everything else is drawn as a picture. Nothing is stored here: the buttons hand the item's
 * index back to the callbacks, so whoever owns the list makes the change. SocialMediaCarousel
 * passes MediaActions through to each cell.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { VideoPlayer } from '@/platform/components/video/VideoPlayer';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BrightcoveMedia } from './BrightcoveMedia';

/** A picture or video of a post, or one that was picked for it and is only on this device */
export type SocialMedia = { id?: string; type?: string | null; url?: string | null; path?: string };

/**
 * The index given to onEditItem and onDeleteItem is the position the cell was drawn with. onPress
 * applies to pictures alone, and a picture without it can't be pressed.
 */
export type MediaActions = {
  editable?: boolean;
  disabled?: boolean;
  onEditItem?: (index: number) => void;
  onDeleteItem?: (index: number) => void;
  onPress?: () => void;
};

type Props = MediaActions & { item: SocialMedia; index: number; style?: StyleProp<ViewStyle> };

/**
 * SocialMediaCarousel takes this off the screen width twice to size its cells, so a change here
 * resizes them too.
 */
export const HORIZONTAL_SPACE_SIZE = 24;

export function Media({ item, index, editable = false, disabled = false, onEditItem, onDeleteItem, onPress, style }: Props) {
  const { f } = useTranslations();
  // The match is exact, so a missing type counts as a picture. Videos get a delete button but no
  // edit button.
  const isVideo = item.type === 'Video';
  const testID = `social-media-${index}`;
  // `as const` keeps the role as the literal 'button'; widened to string it would not fit the prop
  // type.
  const button = { disabled, accessibilityRole: 'button', hitSlop: 6 } as const;
  return (
    <View style={[styles.cell, style]}>
      {isVideo && item.path && <VideoPlayer uri={item.path} testID={testID} />}
      {isVideo && !item.path && item.id && <BrightcoveMedia id={item.id} />}
      {!isVideo && (
        <TouchableOpacity activeOpacity={1} disabled={disabled || !onPress} onPress={onPress} style={styles.picture}>
          <Image uri={item.url ?? item.path} style={[styles.picture, { resizeMode: 'contain' }]} testID={testID} />
        </TouchableOpacity>
      )}
      {editable && !isVideo && (
        <TouchableOpacity
          {...button}
          accessibilityLabel={f('actions.edit')}
          onPress={() => onEditItem?.(index)}
          style={[styles.edit, disabled && styles.faded]}
        >
          <Icon.ColorSVG name="Edit" style={{ width: 16, height: 16, stroke: colors.whiteAbsolute }} />
        </TouchableOpacity>
      )}
      {editable && (
        <TouchableOpacity
          {...button}
          accessibilityLabel={f('actions.delete')}
          onPress={() => onDeleteItem?.(index)}
          style={[styles.delete, disabled && styles.faded]}
        >
          <Icon.ColorSVG name="Trash" />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * `start` and `end` follow the layout direction, so the two buttons swap sides in right-to-left
 * languages.
 */
const styles = StyleSheet.create({
  cell: { marginHorizontal: HORIZONTAL_SPACE_SIZE },
  picture: { width: '100%', height: '100%' },
  edit: {
    position: 'absolute',
    top: 16,
    start: 16,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.blackAbsolute,
  },
  delete: { position: 'absolute', top: 16, end: 16 },
  faded: { opacity: 0.5 },
});
