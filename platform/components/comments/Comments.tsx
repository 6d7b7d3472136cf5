import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, LayoutAnimation, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { EntityType } from '@/platform/api/generated/schema';
import { Button } from '@/platform/components/elementary/Button';
import { keepFocus } from '@/platform/components/elementary/keepFocus';
import { Link } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { useScrollIntoView } from '@/platform/components/page/ScrollIntoView';
import { CommentEventNames, commentEvents } from '@/platform/community/comments/commentEvents';
import { commentsEventSource, type ReloadRequest } from '@/platform/community/comments/commentsEventSource';
import { COMMENTS_OFFSET, useCommentsList } from '@/platform/community/comments/useCommentsList';
import { useComposerOpen } from '@/platform/community/comments/useComposerOpen';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { CommentView } from './CommentView';

const look = platformConfigStore.platformStyles.comments;
const buttonType = platformConfigStore.applicationType.isZaqBrand ? 'primary' : 'secondary';

/** While a comment is written, a press does nothing: the second one of two would take the focus from the composer, which closes it. */
const unseen = { ...keepFocus, focusable: false, activeOpacity: 0, onPress: undefined, style: { opacity: 0 } };

export type CommentsProps = {
  entityId: number;
  entityType: EntityType;
  /** Whether the title says how many comments there are */
  showCountableTitle?: boolean;
  /** Asks the item itself how many comments it has now, where it knows: see commentCounts.ts */
  onReloadCount?: () => Promise<number>;
  rootWrapperStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID: string;
};

export function Comments({ entityId, entityType, showCountableTitle, onReloadCount, rootWrapperStyle, titleStyle, testID }: CommentsProps) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { state, loadComments, loadReplies, reloadComments, retry } = useCommentsList(entityId, entityType, onReloadCount);
  const { items, meta, isPageLoading, isFirstCommentLoading, hasFailed } = state;
  const isComposerOpen = useComposerOpen();
  const top = useRef<HostInstance>(null);
  const isLoading = isPageLoading || isFirstCommentLoading;
  useScrollToComments(top, items.length > 0 || !isLoading, () => {
    if (!isLoading) void reloadComments();
  });
  useScrollToNewComment(top, entityId, entityType);
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [isPageLoading, items, meta]);

  const loadMore = () => void loadComments({ offset: items.length, limit: COMMENTS_OFFSET });
  const openAuthor = (id?: string) => navigation.navigate(commonProfileRoutes.PROFILE, id ? { id } : undefined);
  const rest = meta.total - items.length;
  // Where all is there, it is loaded again without a word. One's own comment may stand in a list that never came.
  const isMissing = hasFailed && (rest > 0 || items.length === 0 || meta.limit === undefined);
  const title = showCountableTitle
    ? `${meta.total} ${f('common.entityNames.comments', { quantity: meta.total })}`
    : f('pages.comments.title');

  return (
    <View
      ref={top}
      collapsable={false}
      style={[styles.list, look?.commentsList, rootWrapperStyle, isComposerOpen && styles.besideComposer]}
      testID={testID}
    >
      {items.length > 0 && (
        <Text type={showCountableTitle ? 'body-small-bold-caps' : 'heading-xs'} accessibilityRole="header" style={titleStyle}>
          {title}
        </Text>
      )}
      {items.length === 0 && !isLoading && !hasFailed && (
        <Text type="body" color="primary3" style={styles.empty} testID={`${testID}-empty`}>
          {f('pages.comments.noData')}
        </Text>
      )}
      {isFirstCommentLoading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {items.map((comment, index) => (
        <CommentView
          key={comment.uuid ?? comment.id}
          data={comment}
          entity={{ entityId, entityType }}
          loadReplies={loadReplies}
          onPressAuthor={openAuthor}
          testID={`${testID}-item-${index}`}
        />
      ))}
      {isPageLoading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {isMissing && <LoadFailure onRetry={() => void retry()} testID={`${testID}-failure`} />}
      {!isPageLoading && !hasFailed && rest > 0 && (
        <Link
          label={f('actions.showMore.withCount', { count: rest })}
          color="primaryBlack"
          textStyle={look?.showMore}
          onPress={loadMore}
          containerStyle={styles.more}
          testID={`${testID}-show-more`}
        />
      )}
      {/* It keeps its place: a page that shrinks scrolls, and scrolling takes the focus from the composer. */}
      <Button
        label={f('pages.comments.leaveComment')}
        type={buttonType}
        aria-hidden={isComposerOpen}
        onPress={() => commentEvents.emit(CommentEventNames.NewComment, { entityId, entityType })}
        {...(isComposerOpen && unseen)}
        testID={`${testID}-leave-comment`}
      />
    </View>
  );
}

/** Whoever comes from a notification about comments sees them first. A page that was open already lacks the one it is about. */
function useScrollToComments(top: RefObject<HostInstance | null>, isThere: boolean, renew: () => void): void {
  const navigation = useNavigation<NavigationProp<{ Page: { scrollToComments?: boolean } }>>();
  const { params } = useRoute<RouteProp<{ Page: { scrollToComments?: boolean } | undefined }>>();
  const scrollIntoView = useScrollIntoView();
  const isAsked = params?.scrollToComments === true;
  const renewOpen = useEffectEvent(renew);
  useEffect(() => {
    if (isAsked) renewOpen();
  }, [isAsked]);
  const isWanted = isThere && isAsked;
  const scroll = useEffectEvent(() => {
    scrollIntoView(top.current);
    navigation.setParams({ scrollToComments: false });
  });
  useEffect(() => {
    if (isWanted) scroll();
  }, [isWanted]);
}

/** A new comment comes first, far above the button that it was begun with. */
function useScrollToNewComment(top: RefObject<HostInstance | null>, entityId: number, entityType: EntityType): void {
  const navigation = useNavigation();
  const scrollIntoView = useScrollIntoView();
  const scroll = useEffectEvent((event: ReloadRequest) => {
    const isHere = event.entityId === entityId && event.entityType === entityType && navigation.isFocused();
    if (event.written && !event.thread && isHere) scrollIntoView(top.current);
  });
  useEffect(() => commentsEventSource.add({ onRequestReload: (event) => scroll(event) }), []);
}

const styles = StyleSheet.create({
  list: { gap: 24, paddingHorizontal: 24, paddingVertical: 32 },
  empty: { textAlign: 'center' },
  loading: { height: 40 },
  // What the composer covers can still be scrolled into view.
  besideComposer: { paddingBottom: 240 },
  more: { alignSelf: 'center' },
});
