/*
 * Maps each notification type to its message words, its social act and the page that its row
 * opens. Callers look a type up with getNotificationKind and then call getLink, if there is one,
 * with an id and the subject. The links are built by the navigation helpers or given as plain
 * routes, and nothing is opened here. Since the table is a record over the whole enum, a type
 * added to the schema fails the type check until it has a row.
 */
import { Bundle, NotificationType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { itemPage, postPage } from '@/platform/navigation/itemPages';
import type { MessageKey } from '@/platform/translations/messages';
import type { NotificationLink } from './events';
import { getNotificationLinkByEntityBundle } from './links';

export type NotificationSubject = {
  subjectId?: string | null;
  redirectionEmail?: string | null;
  bundle?: Bundle | null;
  uuid?: string | null;
  firstName?: string | null;
};

/**
 * Takes the middle out of keys with exactly three parts: 'notifications.postLiked.title' gives
 * 'postLiked'. A middle that holds a dot itself, as in 'notifications.a.b.title', gives never and
 * drops out of the union, so a row can't name words that have no title message.
 */
type Worded<Key> = Key extends `notifications.${infer Name}.title` ? (Name extends `${string}.${string}` ? never : Name) : never;

type NotificationKind = {
  /** Middle of its message keys; null where this version has no words for it */
  words: Worded<MessageKey> | null;
  /** Act of a colleague, shown beside their photo */
  social?: 'liked' | 'commented' | 'followed';
  /** Gives the page that a row of the notification centre opens. */
  getLink?: (id: string, subject: NotificationSubject) => NotificationLink | undefined;
};

const toEvent = (id: string) => itemPage('EVENT_DETAILS', id);
/**
 * Likes of and replies to a comment open the post at its comments. Unlike the rows for the post
 * itself, these also set refresh.
 */
const toCommentedPost = (id: string, { firstName }: NotificationSubject) =>
  postPage(id, { author: firstName, refresh: true, scrollToComments: true });
/**
 * The subject's bundle decides the page, so the link can be undefined. A missing first name is
 * passed on as an empty string.
 */
const toCommentedItem = (id: string, { bundle, firstName }: NotificationSubject) =>
  getNotificationLinkByEntityBundle(id, bundle, firstName ?? '');

/** What sets one kind of notification apart from another; a new kind is a new row. */
const notificationKinds: Record<NotificationType, NotificationKind> = {
  [NotificationType.CourseCreated]: { words: 'lessonCreated', getLink: (id) => itemPage('LESSON_DETAILS', id, { bundle: Bundle.Course }) },
  [NotificationType.LearningPathCreated]: {
    words: 'lessonCreated',
    // Shares its words and page with the course row; the fixed bundle is what tells the two apart,
    // whatever bundle the subject carries.
    getLink: (id) => itemPage('LESSON_DETAILS', id, { bundle: Bundle.LearningPath }),
  },
  [NotificationType.BadgeAssigned]: { words: 'badgeAssigned', getLink: () => ({ route: commonProfileRoutes.MY_BADGES }) },
  [NotificationType.UserCertificateAssigned]: {
    words: 'userCertificateAssigned',
    // A fixed page of the user's own profile area: neither the id nor the subject plays a part.
    getLink: () => ({ route: commonProfileRoutes.CERTIFICATES }),
  },
  [NotificationType.RankAchieved]: { words: 'rankAchieved', getLink: () => ({ route: commonProfileRoutes.PROFILE }) },
  [NotificationType.GiftAchieved]: { words: 'giftAchieved' },
  [NotificationType.ActivityStatusChanged]: { words: null },
  [NotificationType.LiveEventReminder]: { words: 'liveEventReminder', getLink: toEvent },
  [NotificationType.VirtualEventReminder]: { words: 'virtualEventReminder', getLink: toEvent },
  [NotificationType.EventDateTimeChanged]: { words: 'eventDateTimeChanged', getLink: toEvent },
  [NotificationType.EventLocationChanged]: { words: 'eventLocationChanged', getLink: toEvent },
  [NotificationType.EventCancel]: { words: 'eventCancel', getLink: toEvent },
  [NotificationType.EventCreated]: { words: 'eventCreated', getLink: toEvent },
  [NotificationType.EventRecordingAvailable]: { words: 'eventRecordingAvailable', getLink: toEvent },
  [NotificationType.UserFollowed]: {
    words: 'userFollowed',
    social: 'followed',
    // The person is found by the subject's uuid, and the id is ignored. Where the toggle for other
    // people's profiles is off the link is undefined, so callers must cope with a getLink that
    // returns nothing.
    getLink: (_, { uuid }) =>
      platformConfigStore.featureToggle.abilityToViewOtherPeoplesProfiles
        ? { route: commonProfileRoutes.PROFILE, params: { id: uuid } }
        : undefined,
  },
  [NotificationType.PostLiked]: {
    words: 'postLiked',
    social: 'liked',
    // Opens the same page as a comment does, but with scrollToComments false, as the like concerns
    // the post itself.
    getLink: (id, { firstName }) => postPage(id, { author: firstName, scrollToComments: false }),
  },
  [NotificationType.PostCommented]: {
    words: 'postCommented',
    social: 'commented',
    getLink: (id, { firstName }) => postPage(id, { author: firstName, scrollToComments: true }),
  },
  [NotificationType.PostCommentLiked]: { words: 'postCommentLiked', social: 'liked', getLink: toCommentedPost },
  [NotificationType.PostCommentReplied]: { words: 'postCommentReplied', social: 'commented', getLink: toCommentedPost },
  [NotificationType.ContentCommentLiked]: { words: 'contentCommentLiked', social: 'liked', getLink: toCommentedItem },
  [NotificationType.ContentCommentReplied]: { words: 'contentCommentReplied', social: 'commented', getLink: toCommentedItem },
};

/** A newer backend may send kinds that this version doesn't know. */
export const getNotificationKind = (type?: string | null): NotificationKind | undefined =>
  (notificationKinds as Partial<Record<string, NotificationKind>>)[type ?? ''];
