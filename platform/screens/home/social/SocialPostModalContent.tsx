/*
 * Loads and draws one post of the viewer, with its picture, author, caption and hashtags. The
 * parent's active flag starts the query; the answer is reported to analytics and then drawn by
 * Post. Until there is a post, a loading sign or a retry stands in its place. The width is chosen
 * so that the arrows at the sides do not cover the picture.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAE_OlapicInteraction } from '@/platform/analytics/userEvents';
import { type SocialPostFragment, useSocialPostLazyQuery } from '@/platform/api/operations';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { DASHBOARD_HEIGHT } from '@/platform/constants/limits';
import { getSetting } from '@/platform/device/settings';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { MIN_ARROW_WIDTH } from './SocialArrowButton';

/**
 * The empty object keeps this from throwing where the config has no social fonts, and the default
 * font then applies.
 */
const { userNameFont = 'body-small-bold-caps' } = platformConfigStore.platformFonts.social ?? {};

const LARGEST = 600;

type Props = { postId: string; brandId: string; active: boolean; onClose: () => void; testID: string };

/** One post of a brand's feed. It is asked for when it comes into sight. */
export function SocialPostModalContent({ postId, brandId, active, onClose, testID }: Props) {
  const { sendEvent } = useAE_OlapicInteraction();
  // Holds the value of active from the first render only. A post that was active when mounted
  // reports its first load as 'open', and its later ones, like those of posts mounted out of
  // sight, as 'swiped'.
  const isFirstToShow = useRef(active);
  const report = (post: SocialPostFragment) => {
    const olp_action = isFirstToShow.current ? 'open' : 'swiped';
    isFirstToShow.current = false;
    void sendEvent({ olp_action, olp_id: String(post.id), olp_author: post.name });
  };
  // The report hangs on completion, so a post that fails to load, or comes back null, is not
  // counted as seen.
  const [load, { data, error }] = useSocialPostLazyQuery({
    onCompleted: ({ socialMediaPost }) => socialMediaPost && report(socialMediaPost),
    onError: (failure) => console.warn('A post is not loaded', failure),
  });
  // The list carries ids as strings, while the query is given a number.
  const variables = { postId: Number(postId), brandId };
  // As an effect event this reads the variables of the latest render, so the object, which is new
  // on each render, need not be a dependency and cannot set off the query again and again.
  const askFirst = useEffectEvent(() => void load({ variables }));
  useEffect(() => {
    if (active) askFirst();
  }, [active, postId, brandId]);

  const { screenWidth, screenHeight } = useOrientationContext();
  // Leaves room for an arrow on both sides, up to the largest width. A 390 wide screen with 38
  // wide arrows gives 390 - 76 = 314, while a 1024 wide tablet with 78 wide arrows would give 868
  // and is held to 600.
  const width = Math.min(LARGEST, screenWidth - 2 * MIN_ARROW_WIDTH);
  const post = data?.socialMediaPost;
  return (
    <ScrollView contentContainerStyle={[styles.column, { minHeight: screenHeight - 2 * DASHBOARD_HEIGHT }]} testID={testID}>
      {post && <Post post={post} width={width} onClose={onClose} testID={testID} />}
      {!post &&
        (error ? <LoadFailure onRetry={() => load({ variables })} testID={`${testID}-failure`} /> : <Loading color="light-content" />)}
    </ScrollView>
  );
}

/** The words of a caption, and the tags that end it */
function splitCaption(text?: string | null): [caption: string, hashtags: string] {
  const all = text ?? '';
  // Everything from the first # on goes to the hashtags: 'New look #red #soft' gives 'New look'
  // and '#red #soft'. A text without # is all caption, and one that begins with # has an empty
  // caption.
  const start = all.indexOf('#');
  return start < 0 ? [all.trim(), ''] : [all.slice(0, start).trim(), all.slice(start)];
}

type PostProps = { post: SocialPostFragment; width: number; onClose: () => void; testID: string };

function Post({ post, width, onClose, testID }: PostProps) {
  const { f } = useTranslations();
  // Either part may be empty, and Post then leaves out its text element, so the gap between the
  // texts is not doubled.
  const [caption, hashtags] = splitCaption(post.caption);
  // An empty avatar falls back to the shared picture as well as a missing one, which ?? would not
  // do.
  const avatar = post.avatar || `${getSetting('WEB_URL') ?? ''}/assets/images/olapic-avatar.png`;
  return (
    <View style={{ width }}>
      <Image source={{ uri: post.images?.normal ?? '' }} style={{ width, height: width }} />
      <TouchableOpacity accessibilityLabel={f('action.close')} onPress={onClose} style={styles.close} testID={`${testID}-close`}>
        <Icon.SVG name="Close" style={{ color: colors.primaryWhite }} />
      </TouchableOpacity>
      <View style={styles.texts}>
        <View style={styles.author}>
          <Image source={{ uri: avatar }} style={styles.avatar} />
          <Text type={userNameFont}>{post.name}</Text>
        </View>
        {caption ? <Text type="body-small">{caption}</Text> : null}
        {hashtags ? (
          <Text type="body-small" color="primary3">
            {hashtags}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The column's margins of DASHBOARD_HEIGHT above and below make up for what its minHeight takes
 * off the screen height, so a short post is centred on the full screen and a tall one scrolls.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', marginVertical: DASHBOARD_HEIGHT },
  close: { position: 'absolute', top: 0, end: 0, padding: 12, backgroundColor: colors.blackAbsolute, opacity: 0.7 },
  texts: { backgroundColor: colors.primaryWhite, padding: 16, gap: 8 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
});
