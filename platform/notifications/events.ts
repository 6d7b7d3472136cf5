import type { NotificationType } from '@/platform/api/generated/schema';
import type { SVGName } from '@/platform/config/types/drawings';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import type { Page } from '@/platform/constants/routeParams';
import { createEventBus } from '@/platform/utils/eventBus';

export const NotificationEventNames = { Show: 'show', Clear: 'Clear' } as const;
export type NotificationEventNames = (typeof NotificationEventNames)[keyof typeof NotificationEventNames];

type Picture = { url?: string | null; style?: { sm?: string | null } | null };

export type NotificationLink = Page;

export type NotificationPerson = { id: string; firstName?: string | null; lastName?: string | null; photo?: Picture | null };

/** A short message over the screen */
export type NotificationToast = {
  uid: string | number;
  header?: string;
  desc: string;
  descTextType?: TextStyleKey;
  /** Name of a drawing shown in place of the image */
  svgName?: SVGName;
  image?: Picture | null;
  /** Page that a press opens */
  link?: NotificationLink;
  linkLabel?: string;
  openUrl?: string;
  notificationType?: NotificationType | null;
  author?: NotificationPerson | null;
  /** Whether it answers a press: who presses it then has usually waited for it */
  isAnswer?: boolean;
};

/** "show" brings up a toast, "Clear" forgets what the last user was notified of. */
export const notificationEvents = createEventBus<{
  [NotificationEventNames.Show]: NotificationToast;
  [NotificationEventNames.Clear]: undefined;
}>();
