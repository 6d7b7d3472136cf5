import { Bundle, type Maybe } from '@/platform/api/generated/schema';
import { isVirtualEventBundle } from '@/platform/content/bundles';
import { readEventTime } from '@/platform/utils/dates/eventTimes';

/** The part of an event that decides what can be done with it */
export type TimedEvent = {
  bundle?: Maybe<string>;
  date?: Maybe<{ start?: Maybe<string>; end?: Maybe<string> }>;
  subscribed?: Maybe<boolean>;
  joinLink?: Maybe<string>;
  recording?: Maybe<object>;
  recordingLink?: Maybe<string>;
};

const JOIN_OPENS_BEFORE = 15 * 60_000;

/** An event whose time is missing neither begins nor ends. */
export const momentOf = (text: Maybe<string>): number => (text ? readEventTime(text).getTime() : NaN);

export const joinOpensAt = (start: Maybe<string>): number => momentOf(start) - JOIN_OPENS_BEFORE;

/** Seconds before the start; null for registration that stays open until the end */
export const registrationClosesAt = (start: Maybe<string>, end: Maybe<string>, secondsBefore: Maybe<number>): number =>
  secondsBefore === null ? momentOf(end) : momentOf(start) - (secondsBefore ?? 0) * 1000;

export const isEventRegistrationAvailable = (
  start: Maybe<string>,
  end: Maybe<string>,
  secondsBefore: Maybe<number>,
  now: number,
): boolean => now <= registrationClosesAt(start, end, secondsBefore);

/** Where only this part of the event failed to load, the backend still has its say once somebody registers. */
export const isFullyBooked = (registrationAvailable: Maybe<boolean>): boolean =>
  registrationAvailable !== undefined && !registrationAvailable;

const nothing = {
  isDizirove23Event: false,
  showRegistrationButtonOrMessage: false,
  showExcludeButton: false,
  showJoinButton: false,
  showLinkButton: false,
  showRecordingButton: false,
};

/**
 * What an event offers at a moment. `now` comes from `useEventProgress`, which renders again whenever the answer changes;
 * a clock read in here would be forgotten by the memoised component.
 */
export function getButtonsShowRules(event: Maybe<TimedEvent>, isRegistrationClosed: boolean, now: number) {
  if (!event) return nothing;
  const { bundle, date, subscribed, joinLink, recording, recordingLink } = event;
  const end = momentOf(date?.end);
  const isEnded = now > end;
  const isDizirove23Event = bundle === Bundle.Dizirove23;
  const isWebinar = isVirtualEventBundle(bundle) && !isDizirove23Event;
  const joinOpens = joinOpensAt(date?.start);
  return {
    isDizirove23Event,
    showRegistrationButtonOrMessage: !isEnded && !subscribed && (!isDizirove23Event || isRegistrationClosed),
    showExcludeButton: !isDizirove23Event && !!subscribed && now < joinOpens,
    showJoinButton: isWebinar && !!subscribed && !!joinLink && now > joinOpens && now < end,
    showLinkButton: isDizirove23Event && !isEnded && !isRegistrationClosed,
    showRecordingButton: isEnded && ((isWebinar && !!recording) || (isDizirove23Event && !!recordingLink)),
  };
}
