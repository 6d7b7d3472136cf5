/*
 * Sends new comments, replies and edits, and keeps a retry after a lost answer from leaving the
 * comment twice. Before the first send it notes the newest comment at that place, and the words of
 * each try join that note in the draft. A later try looks among the newest comments for one that
 * an earlier try left, then keeps it, edits it or sends anew. The outcome goes to
 * commentsEventSource and commentResultListener, and the draft is dropped last.
 */
import { useApolloClient } from '@apollo/client/react';
import { recall } from '@/platform/api/client/PersistedCache';
import {
  type CommentReplyItemFragment,
  CreateCommentDocument,
  type CreateCommentMutation,
  CurrentUserDocument,
  EditCommentDocument,
  PageCommentsDocument,
} from '@/platform/api/operations';
import { isRefusal } from '@/platform/auth/isRefusal';
import { checkLogin, getLogin } from '@/platform/storage/owner';
import { commentResultListener } from './commentResultListener';
import { commentsEventSource } from './commentsEventSource';
import { type CommentTask, editDraft, getDraft } from './drafts';
import { getNewestComment, isLostComment, type LostComment, noteAnswered, noteComments, placeOf } from './lostComments';
import { getTopThread } from './threads';

/** The newest comments, among which one that was just sent must be */
const NEWEST = { offset: 0, limit: 10 };

type Created = NonNullable<CreateCommentMutation['createComment']>;

/** Sends what was written. The draft goes only once the backend has it. */
export function usePostComment(): (task: CommentTask, text: string) => Promise<boolean> {
  const client = useApolloClient();

  const change = async (id: string | undefined, text: string) => {
    const variables = { comment: text, commentId: Number(id) };
    const { data } = await client.mutate({ mutation: EditCommentDocument, variables, fetchPolicy: 'no-cache' });
    if (!data?.editComment) throw new Error('The backend has not changed the comment');
    return data.editComment;
  };

  // Needs no look for an earlier try: an edit sets the whole text, so sending it again ends in the
  // same words.
  const edit = async ({ comment, entityId, entityType }: CommentTask, text: string) => {
    const edited = await change(comment?.id, text);
    commentsEventSource.updateComment({ entityId, entityType }, edited);
    commentResultListener.notify({
      comment_id: edited.id,
      comment_action: 'edited',
      comment_type: comment?.replyTo ? 'respond' : 'new',
      comment_author_id: edited.author?.id,
    });
  };

  // An answer to 1.12/ looks through thread 1; a new comment has no thread and looks through the
  // first comments.
  const loadNewest = async ({ comment: answered, entityId, entityType }: CommentTask) => {
    const thread = answered?.thread ? getTopThread(answered.thread).replace('/', '') : undefined;
    const variables = { entityId, entityType, thread, page: NEWEST };
    const { data } = await client.query({ query: PageCommentsDocument, variables, fetchPolicy: 'no-cache' });
    if (!data?.nextPage) throw new Error('The answer holds no comments');
    return data.nextPage.items ?? [];
  };

  /** Where only the list fails, people still write. Without a connection nothing is sent. */
  const loadNewestIfAny = (task: CommentTask) =>
    loadNewest(task).catch((error: unknown) => {
      // fetch rejects with a TypeError when there is no connection, so that error ends the try.
      // Others become undefined, which means unknown, unlike an empty list.
      if (error instanceof TypeError) throw error;
      return undefined;
    });

  /** Notes what stands there before the first try: an older comment may have the same words. */
  const begin = async (task: CommentTask): Promise<LostComment> => {
    const place = placeOf(task, task.comment?.thread);
    // Asks the backend only where nothing has been noted for this place yet.
    const newest = getNewestComment(place) === undefined ? await loadNewestIfAny(task) : undefined;
    if (newest) noteComments(task, newest, task.comment?.thread ?? undefined);
    return { place, newest: getNewestComment(place), texts: [] };
  };

  /** The answer to a new comment says only where it stands. */
  const withWords = (created: Created, body: string): CommentReplyItemFragment => {
    const author = recall(client.cache, { query: CurrentUserDocument })?.currentUser ?? null;
    return { ...created, body, author, created: Math.floor(Date.now() / 1000), changed: null, isChanged: false, replyCount: 0 };
  };

  const create = async (task: CommentTask, text: string, lost: LostComment, login: string) => {
    const { comment: answered, entityId, entityType } = task;
    const send = async () => {
      const variables = { entityId, entityType, comment: text, parentId: answered && Number(answered.id) };
      const { data } = await client.mutate({ mutation: CreateCommentDocument, variables, fetchPolicy: 'no-cache' });
      return data?.createComment && withWords(data.createComment, text);
    };
    // An earlier try may have left the comment at the backend, though its answer was lost.
    const look = lost.newest === undefined ? loadNewestIfAny : loadNewest;
    // A first try has no texts yet and skips the look. On a retry a failing list is accepted if no
    // newest comment could be noted at the start; otherwise it ends the try, since sending blindly
    // could post the comment twice.
    const sent = lost.texts.length > 0 ? (await look(task))?.find((comment) => isLostComment(comment, lost)) : undefined;
    // The login may have changed during the look, and the comment must not go out under another
    // one.
    checkLogin(login);
    const isMended = sent && sent.body !== text;
    // Found with other words, the comment is edited; found with the same words, nothing is sent;
    // not found, it is posted. After a lost "Thank yuo!" the text "Thank you" edits that comment.
    const created = isMended ? await change(sent.id, text) : (sent ?? (await send()));
    if (!created) throw new Error('The backend has not taken the comment');
    noteAnswered(created.id);
    commentResultListener.notify({
      comment_id: created.id,
      comment_action: 'added',
      comment_type: answered ? 'respond' : 'new',
      comment_author_id: created.author?.id,
    });
    commentsEventSource.requestReload({ entityId, entityType, thread: answered?.thread, written: created });
  };

  return async (task, text) => {
    const { isPosting, lost } = getDraft(task) ?? {};
    // A second call while a try is running returns false and leaves the draft to the first.
    if (isPosting || !task.entityId) return false;
    const login = getLogin();
    const keep = editDraft(task);
    let tried = lost;
    // Stays undefined for an edit, which notes no newest comment. The text is trimmed as it is for
    // sending, so that the same words can be found again.
    const noteTry = () => tried && { ...tried, texts: [...tried.texts, text.trim()] };
    keep({ text, isPosting: true, lost });
    try {
      if (task.mode === 'edit') await edit(task, text.trim());
      else {
        // A retry keeps the note of the first try. A fresh one could already count the lost
        // comment among the old ones.
        tried ??= await begin(task);
        // The app may end before the answer comes.
        keep({ text, isPosting: true, lost: noteTry() });
        await create(task, text.trim(), tried, login);
      }
      keep(undefined);
      return true;
    } catch (error) {
      console.warn('The comment is not posted', error);
      // A refused text did not become a comment, so just the earlier tries stay noted. After
      // another failure this one may have arrived, and it is noted too.
      keep({ text, hasFailed: true, lost: isRefusal(error) ? lost : noteTry() });
      return false;
    }
  };
}
