import type { ContentItem } from '@/platform/analytics/contentValues';
import type { Bundle, Maybe } from '@/platform/api/generated/schema';
import type { TimedEvent } from '@/platform/events/timing';
import type { MediaRecord, Picture } from '@/platform/offline/media';

type Brand = { id: string; uuid?: Maybe<string>; name?: Maybe<string> };

/** What only events have */
export type EventItem = TimedEvent & {
  id: string;
  uuid?: Maybe<string>;
  bundle?: Maybe<Bundle>;
  name?: Maybe<string>;
  description?: Maybe<string>;
  status?: Maybe<string>;
  brands?: Maybe<readonly Brand[]>;
  liveLocation?: Maybe<string>;
  gift?: Maybe<boolean>;
  /** Address of the form that asks where the gift goes */
  addressLink?: Maybe<string>;
  /** Seconds before the start; null for registration that stays open until the end */
  registrationClosing?: Maybe<number>;
  /** Whether there are places left; anything but true means that the event is full */
  registrationAvailable?: Maybe<boolean>;
  icsFile?: Maybe<string>;
  points?: Maybe<number>;
};

/** An item of content as the backend's teasers describe it */
export type CardItem = EventItem &
  Pick<ContentItem, 'sourceName' | 'collection' | 'categories' | 'displayOptions'> & {
    category?: Maybe<{ name?: Maybe<string>; sourceName?: Maybe<string> }>;
    subtitle?: Maybe<string>;
    preview?: Maybe<MediaRecord>;
    media?: Maybe<readonly MediaRecord[]>;
    image?: Maybe<Picture>;
    isLocked?: Maybe<boolean>;
    isTeaserVideo?: Maybe<boolean>;
    materials?: Maybe<{ name?: Maybe<string>; uuid?: Maybe<string> }>;
    brand?: Maybe<Partial<Brand>>;
    /** Percent */
    progress?: Maybe<number>;
    importance?: Maybe<{ name?: Maybe<string>; translationKey?: Maybe<string> }>;
    duration?: Maybe<string>;
    commentCount?: Maybe<number>;
    /** Whether the item is part of a lesson and has no page of its own: its document or its video opens */
    searchExclude?: Maybe<boolean>;
    /** Text of a chip shown in place of the item's importance */
    label?: string;
    chipType?: string;
  };
