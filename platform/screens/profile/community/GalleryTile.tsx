/*
 * Turns a post into a square tile, half as wide as its row, from the first media entry alone. An
 * entry with a `url` becomes an image that opens the post; another kind goes to the video
 * component by its id, without a press handler from here.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FeedPost } from '@/platform/community/posts/useSocialFeed';
import { Image } from '@/platform/components/elementary/Image';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { BrightcoveMedia } from '@/platform/components/social/BrightcoveMedia';
import { postPage } from '@/platform/navigation/itemPages';
import { pushPage } from '@/platform/navigation/openPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { secureUri } from '@/platform/utils/text';

/** The first picture or video of a post; a picture leads to its post. */
export function GalleryTile({ post: { id, media, author }, testID }: { post: FeedPost; testID: string }) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // `CommunityList` filters out posts without media beforehand, but the type still allows them,
  // and they draw nothing.
  const first = media?.[0];
  if (!first) return null;
  // `in` asks whether the key exists, not what it holds: a picture with a null `url` still takes
  // the first branch and passes on an empty string. The test also narrows the type for both
  // branches.
  return (
    <View style={styles.tile}>
      {'url' in first ? (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={f('pages.postDetails.title', { authorName: author?.firstName ?? '' })}
          disabled={!isInternetReachable}
          onPress={() => void pushPage(navigation, postPage(id, { author: author?.firstName }))}
          style={styles.picture}
          testID={testID}
        >
          <Image uri={secureUri(first.url ?? '')} resizeMode="cover" style={StyleSheet.absoluteFill} />
        </TouchableOpacity>
      ) : (
        <BrightcoveMedia id={first.id} />
      )}
    </View>
  );
}

/**
 * The padding of 0.5 on each side puts neighbouring tiles 1 apart. `picture` needs `flex: 1`, as
 * its absolutely positioned image gives it no height.
 */
const styles = StyleSheet.create({ tile: { width: '50%', aspectRatio: 1, padding: 0.5 }, picture: { flex: 1 } });
