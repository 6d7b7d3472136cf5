import type { Maybe } from '@/platform/api/generated/schema';
import type { MediaItem } from '@/platform/components/video/Poster';

/** One piece of an article or a story; its bundle says what it shows. */
export type Paragraph = {
  uuid?: Maybe<string>;
  bundle?: Maybe<string>;
  align?: Maybe<string>;
  /** Text in markdown */
  body?: Maybe<string>;
  media?: Maybe<readonly MediaItem[]>;
  link?: Maybe<{ url?: Maybe<string>; text?: Maybe<string> }>;
};
