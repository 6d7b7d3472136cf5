import type { EntityType } from '../../platform/api/generated/schema.ts';
import { uuidOf } from '../content/identity.ts';
import { cycle } from '../content/items.ts';

export type Comment = {
  id: number;
  uuid: string;
  entityId: number;
  entityType: EntityType;
  authorId: string;
  body: string;
  /** The comment that began the thread; a comment of its own has none. */
  top?: Comment;
  /** The comment that this one answers */
  parent?: Comment;
  created: Date;
  changed?: Date;
};

const key = (id: number) => String(id).padStart(4, '0');

/** A thread is named by its first comment: "0007/", a reply in it "0007.0012/", and an answer to that "0007.0012.0015/". */
export const threadOf = ({ id, parent }: Comment): string => (parent ? `${threadOf(parent).replace('/', '')}.${key(id)}/` : `${key(id)}/`);

export const isAbout =
  (entityType: EntityType, entityId: number | string) =>
  (comment: Comment): boolean =>
    comment.entityType === entityType && comment.entityId === Number(entityId);

/** Replies with the newest first: whoever has just written one finds it. */
export const repliesTo = (comments: Comment[], top: Comment) => comments.filter((comment) => comment.top === top).toReversed();

/** Comments with the newest first. */
export const topLevel = (comments: Comment[]) => comments.filter(({ top }) => !top).toReversed();

/** The comment that began the thread, and its replies. */
export function inThread(comments: Comment[], thread: string): Comment[] {
  const name = thread.replaceAll('/', '').split('.')[0];
  const top = comments.find((comment) => !comment.top && key(comment.id) === name);
  return top ? [top, ...repliesTo(comments, top)] : [];
}

/** What people write, with the id that came last: nothing new takes that of something deleted. */
export type Written = { comments: Comment[]; lastId: number };

export type NewComment = Pick<Comment, 'entityId' | 'entityType' | 'authorId' | 'body'> & { parent?: Comment; created?: Date };

export function addComment(written: Written, { parent, created = new Date(), ...rest }: NewComment): Comment {
  const id = (written.lastId += 1);
  const comment: Comment = { id, uuid: uuidOf(`comment ${id}`), top: parent?.top ?? parent, parent, created, ...rest };
  written.comments.push(comment);
  return comment;
}

const remarks: [body: string, ...replies: string[]][] = [
  ['I tried this on Saturday, and it works. Even with a queue.', 'Same here! The queue didn’t mind.', 'Which sentence did you begin with?'],
  ['Saved for my next team meeting.'],
  ['The second tip changed my whole afternoon. Thank you!', 'For me it was the first one.'],
  [
    'Does anybody have a version for travellers with two minutes?',
    'Half the words, twice the smile.',
    'And show, don’t explain.',
    'I hand them the tester first.',
  ],
  ['My clients ask for exactly this.'],
  ['Short, clear, done. More of these, please.'],
  ['I would add: look up before you speak.', 'Oh, that is a good one.'],
];

/** On content and posts, so that most have some and a few have many. */
export function createComments(startedAt: Date, authorIds: string[], entities: [EntityType, number][]): Written {
  const written: Written = { comments: [], lastId: 0 };
  const begun = entities.flatMap(([entityType, entityId], place) =>
    Array.from({ length: [7, 3, 1, 5, 0, 2][place % 6]! }, (_, number) => ({
      entityType,
      entityId,
      remark: cycle(remarks, place + number),
      place,
      number,
    })),
  );
  const minute = 60 * 1000;
  for (const [index, { entityType, entityId, remark, place, number }] of begun.entries()) {
    const [body, ...replies] = remark;
    const created = new Date(startedAt.getTime() - (begun.length - index) * 37 * minute);
    const author = (turn: number) => cycle(authorIds, place * 5 + number * 3 + turn);
    const parent = addComment(written, { entityType, entityId, authorId: author(0), body, created });
    for (const [turn, reply] of replies.entries()) {
      const later = new Date(created.getTime() + (turn + 1) * 11 * minute);
      addComment(written, { entityType, entityId, authorId: author(turn + 1), body: reply, parent, created: later });
    }
  }
  return written;
}
