import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Observable, Subscription } from 'rxjs';
import { NotificationType } from '@/platform/api/generated/schema';
import {
  CommentNotificationDocument,
  LessonCreatedDocument,
  OnBadgesReceivedDocument,
  OnCertificateReceivedDocument,
  OnEventNotificationDocument,
  type OnEventNotificationSubscription,
  OnFollowerNotificationDocument,
  OnGiftAchievedDocument,
  OnRankAchievedDocument,
  PostNotificationDocument,
} from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { itemPage, postPage } from '@/platform/navigation/itemPages';
import type { KnownKey } from '@/platform/translations/keys';
import type { Translations } from '@/platform/translations/useTranslations';
import { notificationEvents, type NotificationToast } from './events';
import { getNotificationKind } from './kinds';
import { getNotificationLinkByEntityBundle } from './links';

type Values = Record<string, string | null | undefined>;
/** A message, or nothing where the app has none under the key */
type Say = <Key extends string>(key: KnownKey<Key>, values?: Values) => string;
type Toast = Omit<NotificationToast, 'uid'>;
type Open = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  isForWorkplace: boolean,
) => Observable<{ data?: Data }>;

/** Makes toasts of the messages that come through `open`, in the language of the moment. */
type Source = (open: Open, getTranslations: () => Translations) => Subscription;

const sayWith =
  ({ f }: Translations): Say =>
  (key, values = {}) => {
    const named = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, value ?? '']));
    const text = f(key, named);
    // Absent names leave their spaces behind.
    return text === key ? '' : text.replaceAll(/ {2,}/g, ' ').trim();
  };

const source =
  <Data, Variables extends OperationVariables>(
    prefix: string,
    document: TypedDocumentNode<Data, Variables>,
    toToast: (data: Data, say: Say) => Toast | null | undefined,
    isForWorkplace = false,
  ): Source =>
  (open, getTranslations) =>
    open(document, isForWorkplace).subscribe(({ data }) => {
      const toast = data && toToast(data, sayWith(getTranslations()));
      if (toast) notificationEvents.emit('show', { uid: `${prefix}-${Date.now()}`, ...toast });
    });

const isForManyBrands = () => Boolean(platformConfigStore.applicationType.isMultibrand || platformConfigStore.applicationType.isZaqBrand);

/** A build of one brand need not name it. */
const brandName = (brand?: { name?: string | null } | null) => (isForManyBrands() ? brand?.name : '');

const rank = source('rank', OnRankAchievedDocument, ({ rankAchieved }, say) => {
  if (!rankAchieved) return null;
  const current = rankAchieved.userRankInfo?.currentRank;
  return {
    header: say('notifications.rankAchieved.title'),
    desc: current?.name ? say('notifications.rankAchieved.description', { name: current.name }) : '',
    image: current?.image,
    link: { route: commonProfileRoutes.PROFILE, params: { timestamp: Date.now() } },
  };
});

const gift = source(
  'gift',
  OnGiftAchievedDocument,
  ({ giftAchieved }, say) =>
    giftAchieved && {
      header: say('notifications.giftAchieved.title'),
      desc: say(`notifications.giftAchieved.rank.${giftAchieved.rankId}.message`),
      svgName: 'Gift',
      ...(giftAchieved.redirectionEmail && {
        linkLabel: say('notifications.giftAchieved.linkText'),
        openUrl: `mailto:${giftAchieved.redirectionEmail}`,
      }),
    },
);

const badge = source('badge', OnBadgesReceivedDocument, ({ badgesReceived }, say) => {
  if (!badgesReceived) return null;
  const { brand, image } = badgesReceived;
  if (!isForManyBrands() && brand?.uuid !== platformConfigStore.monobrand?.uuid) return null;
  return {
    header: say('notifications.badgeAssigned.title'),
    desc: say('notifications.badgeAssigned.description', { brand: brandName(brand) }),
    image,
    // A page that is open already lacks the new one.
    link: { route: commonProfileRoutes.MY_BADGES, params: { timestamp: Date.now() } },
  };
});

const certificate = source(
  'cert',
  OnCertificateReceivedDocument,
  ({ certificateReceived }, say) =>
    certificateReceived && {
      header: say('notifications.userCertificateAssigned.title'),
      desc: say('notifications.userCertificateAssigned.description', { brand: certificateReceived.brand?.name }),
      image: certificateReceived.image,
      link: { route: commonProfileRoutes.PROFILE, params: { timestamp: Date.now() } },
    },
);

const lesson = source('lesson', LessonCreatedDocument, ({ lessonCreated }, say) => {
  if (!lessonCreated) return null;
  const { id, bundle, name, brand, preview } = lessonCreated;
  return {
    header: say('notifications.lessonCreated.title', { brand: brandName(brand) }),
    desc: say('notifications.lessonCreated.description', { name }),
    image: preview?.image,
    link: itemPage('LESSON_DETAILS', id, { bundle }),
  };
});

const toEventToast = ({ eventNotification }: OnEventNotificationSubscription, say: Say): Toast | null => {
  if (!eventNotification?.event) return null;
  const { id, name, image } = eventNotification.event;
  const words = getNotificationKind(eventNotification.notificationType)?.words;
  if (!words) return null;
  const description: string = `notifications.${words}.description`;
  return {
    header: say(`notifications.${words}.title`),
    desc: say(description, { name }),
    image,
    link: itemPage('EVENT_DETAILS', id),
  };
};
const event = source('event', OnEventNotificationDocument, toEventToast, true);

type Social = { author?: NotificationToast['author']; notificationType?: NotificationType | null };

function describeSocial({ author, notificationType }: Social, say: Say) {
  const kind = getNotificationKind(notificationType);
  if (!kind?.social) return null;
  const names = { firstName: author?.firstName, lastName: author?.lastName };
  const description: string = `notifications.${kind.words}.description`;
  return { desc: say(description, names), author, notificationType };
}

/** Followers have messages of their own. */
const describeAct = (message: Social, say: Say) =>
  message.notificationType === NotificationType.UserFollowed ? null : describeSocial(message, say);

const post = source('social', PostNotificationDocument, ({ postNotification }, say) => {
  const social = postNotification && describeAct(postNotification, say);
  if (!social) return null;
  const scrollToComments = postNotification.notificationType === NotificationType.PostCommented;
  const { postId, author } = postNotification;
  return { ...social, link: postPage(postId ?? '', { author: author?.firstName, refresh: true, scrollToComments }) };
});

const comment = source('comment', CommentNotificationDocument, ({ commentNotification }, say) => {
  const social = commentNotification && describeAct(commentNotification, say);
  if (!social) return null;
  const { commentedEntityId, commentedEntityBundle, author } = commentNotification;
  return { ...social, link: getNotificationLinkByEntityBundle(commentedEntityId ?? '', commentedEntityBundle, author?.firstName) };
});

const follower = source('follower', OnFollowerNotificationDocument, ({ followerNotification }, say) => {
  if (!followerNotification) return null;
  const { author } = followerNotification;
  const social = describeSocial(followerNotification, say);
  return (
    social && {
      ...social,
      link: author ? { route: commonProfileRoutes.PROFILE, params: { id: author.id } } : undefined,
    }
  );
});

/** What this build listens to */
export const getSources = (): Source[] => [
  ...(isForManyBrands() ? [rank, gift] : []),
  ...[badge, certificate, lesson, event],
  ...(platformConfigStore.featureToggle.socialNotifications ? [post, comment, follower] : []),
];
