import type { EventStatus, Maybe } from '@/platform/api/generated/schema';
import type { Video } from '@/platform/constants/routeParams';
import type { TimedEvent } from './timing';

/** What of an event is needed to register for it, to join it and to watch it later, and to report that */
export type ActedEvent = Omit<TimedEvent, 'recording'> & {
  id: string;
  uuid?: Maybe<string>;
  name?: Maybe<string>;
  status?: Maybe<EventStatus>;
  brands?: Maybe<readonly { id: string; name?: Maybe<string> }[]>;
  platform?: Maybe<string>;
  recording?: Maybe<Video>;
  image?: Maybe<{ url?: Maybe<string>; style?: Maybe<{ sm?: Maybe<string> }> }>;
};
