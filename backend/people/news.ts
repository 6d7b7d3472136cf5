/*
 * Turns a short piece of news into a stored notification and a live message. `tell` asks `report`
 * to look up what the news is about; the answer is a subject for the notification and a function
 * that publishes the message, which `tell` calls once the notification is stored. The type of the
 * news decides where its subject is looked up and on which channel it goes out. Because the
 * lookups come first, news about something unknown throws and leaves no notification behind.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type {
  Bundle,
  ImageDto,
  MediaContent,
  Notification,
  NotificationSubject,
  NotificationType,
  UserTeaserDto,
} from '../../platform/api/generated/schema.ts';
import { badgesFor } from '../content/badges.ts';
import { everything } from '../content/index.ts';
import { learnerOf } from '../content/progress.ts';
import { accountOf, type Account } from './accounts.ts';
import { certificateFor, certificateKeys } from './certificates.ts';
import { ranks } from './ranks.ts';
import type { Society } from './society.ts';

/** What happened, to which thing, and through whom where it was a person. */
export type News = { type: NotificationType; id?: string; author?: string };

/** Puts it into the person's notification centre, and says it live to whoever listens. */
export function tell(society: Society, userId: string, news: News, at = new Date()): Notification {
  const { subject, announce } = report(society, userId, news);
  const notification: Notification = {
    __typename: 'Notification',
    id: randomUUID(),
    date: at.toISOString(),
    status: 'Unread',
    type: news.type,
    notificationSubject: { __typename: 'NotificationSubject', ...subject },
  };
  // Stored before it is announced, so that whoever asks for the list on hearing the message finds
  // it there.
  society.people.notifications.push({ userId, notification });
  announce();
  return notification;
}

/**
 * `announce` is handed back as a function, so `report` itself sends nothing.
 */
type Report = { subject: NotificationSubject; announce: () => void };

function report({ content, people, messages }: Society, userId: string, { type, id, author }: News): Report {
  // Narrows a lookup to what it found, or ends the whole `tell` with a 404 that names the type and
  // the id, or the author where there is no id.
  const need = <Found>(found: Found | undefined): Found => {
    if (found === undefined) throw new GraphQLError(`${type} needs something else than ${id ?? author}`, { extensions: { code: '404' } });
    return found;
  };
  // A function and not a value, because courses, badges, ranks and events come without an author
  // and shouldn't look for one.
  const writer = () => need(accountOf(people.accounts, author));
  const named = ({ user: { firstName, lastName } }: Account) => ({ firstName, lastName });

  switch (type) {
    case 'CourseCreated':
    case 'LearningPathCreated': {
      // Paths and courses sit in one list, so the teaser's own bundle tells them apart, whatever
      // type the news has.
      const { teaser } = need(content.lessons.find((lesson) => lesson.teaser.id === id));
      const { uuid, name, bundle, brand, preview } = teaser;
      return {
        subject: { subjectId: id, uuid, name, bundle, brand, preview },
        announce: () => messages.publish('lessonCreated', userId, teaser),
      };
    }
    case 'BadgeAssigned': {
      // Worked out from the receiver's progress, so the message shows the badge as it stands for
      // this person now.
      const badge = need(badgesFor(content, learnerOf(content, userId)).find((one) => one.id === id));
      const { uuid, name, bundle, brand, image } = badge;
      return {
        subject: { subjectId: id, uuid, name, bundle, brand, preview: previewOf(image) },
        announce: () => messages.publish('badgesReceived', userId, badge),
      };
    }
    case 'UserCertificateAssigned': {
      const holder = need(accountOf(people.accounts, userId));
      // Certificates are built on demand for this holder, one for each key, and then matched by
      // id.
      const certificate = need(certificateKeys.map((key) => certificateFor(holder, key)).find((one) => one.id === id));
      const { uuid, name, bundle, brand, image } = certificate;
      return {
        subject: { subjectId: id, uuid, name, bundle, brand, preview: previewOf(image) },
        announce: () => messages.publish('certificateReceived', userId, certificate),
      };
    }
    case 'RankAchieved': {
      const rank = need(ranks.find((one) => one.id === id));
      return {
        subject: { subjectId: id, name: rank.name, bundle: 'Rank', rankId: id, preview: previewOf(rank.image) },
        announce: () => messages.publish('rankAchieved', userId, { userRankInfo: { currentRank: rank } }),
      };
    }
    case 'GiftAchieved': {
      // A gift has no id of its own here: it goes by the id of the rank that brings it.
      const rank = need(ranks.find((one) => one.id === id));
      const gift = { rankId: rank.id, redirectionEmail: 'gifts@zaq.example' };
      return { subject: { subjectId: id, name: rank.name, ...gift }, announce: () => messages.publish('giftAchieved', userId, gift) };
    }
    case 'UserFollowed': {
      // The follower is the subject, so this news needs an author and no id.
      const follower = writer();
      return {
        subject: {
          subjectId: follower.user.id,
          uuid: follower.user.uuid,
          bundle: 'User',
          ...named(follower),
          preview: previewOf(follower.user.photo),
        },
        announce: () => messages.publish('followerNotification', userId, { author: teaserOf(follower), notificationType: type }),
      };
    }
    case 'PostCommented':
    case 'PostLiked': {
      const post = need(people.posts.find((one) => one.id === id));
      const reader = writer();
      return {
        subject: { subjectId: id, uuid: post.uuid, bundle: 'Post', ...named(reader), preview: previewOf(reader.user.photo) },
        announce: () => messages.publish('postNotification', userId, { postId: id, author: teaserOf(reader), notificationType: type }),
      };
    }
    case 'PostCommentReplied':
    case 'PostCommentLiked':
    case 'ContentCommentReplied':
    case 'ContentCommentLiked': {
      // The news carries the id of a comment, which is a number in the store, hence `String`. The
      // subject then points to the post or content that the comment is on, but with the comment's
      // uuid.
      const { top, entityId, entityType, ...comment } = need(people.comments.find((one) => String(one.id) === id));
      const reader = writer();
      const item = everything(content).find(({ teaser }) => teaser.id === String(entityId));
      const bundle: Bundle | undefined = entityType === 'SocialPost' ? 'Post' : item?.teaser.bundle;
      // For comment 12 in the thread of comment 7 this gives commentId '7' and replyId '12'; for
      // comment 7 itself, '7' and null.
      const message = {
        commentId: String(top?.id ?? comment.id),
        replyId: top ? String(comment.id) : null,
        commentedEntityBundle: bundle,
        commentedEntityType: entityType,
        commentedEntityId: String(entityId),
        notificationType: type,
        author: teaserOf(reader),
      };
      return {
        subject: {
          subjectId: String(entityId),
          uuid: comment.uuid,
          name: item?.teaser.name,
          bundle,
          ...named(reader),
          preview: previewOf(reader.user.photo),
        },
        announce: () => messages.publish('commentNotification', userId, message),
      };
    }
    case 'LiveEventReminder':
    case 'VirtualEventReminder':
    case 'EventDateTimeChanged':
    case 'EventLocationChanged':
    case 'EventCancel':
    case 'EventCreated':
    case 'EventRecordingAvailable': {
      const { details } = need(content.events.find((event) => event.details.id === id));
      const { uuid, name, bundle, image } = details;
      return {
        subject: { subjectId: id, uuid, name, bundle, brand: details.brands?.[0], preview: previewOf(image) },
        // `__typename` comes after the spread, so it wins over one that `details` may bring.
        announce: () =>
          messages.publish('eventNotification', userId, { notificationType: type, event: { ...details, __typename: 'EventBFF' } }),
      };
    }
    // There is no default case, so under strict checks a new notification type fails to compile
    // until it gets a case here.
    case 'ActivityStatusChanged':
      throw new GraphQLError(`${type} is told by no message`, { extensions: { code: '404' } });
  }
}

const previewOf = (image?: ImageDto | null): MediaContent | null =>
  image ? { __typename: 'MediaContent', id: image.id, type: 'Image', image } : null;

/**
 * Picks four fields by name, so that mail and password stay out of what others receive.
 */
export const teaserOf = ({ user: { id, firstName, lastName, photo } }: Account): UserTeaserDto => ({
  __typename: 'UserTeaserDTO',
  ...{ id, firstName, lastName, photo },
});
