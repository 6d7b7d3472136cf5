/*
 * Turns a fixed list of sample events into full content whose times move along with the moment at
 * which the backend starts. createEvents walks through the seeds once: startOf places the start,
 * item builds the teaser and the terms, and the details are filled from the same seed and teaser.
 * A seed's index matters as much as its fields, since the id, the creation date, the two hosts
 * and, for events a day or more away, the hour follow from it. The clock is not read here, so the
 * same startedAt gives the same times again.
 */
import type { Bundle, EventDetailsDto, HostsTeaserDto } from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { uuidOf } from './identity.ts';
import { cycle, daysBefore, item, reference, type Item } from './items.ts';
import { filmLike, pictureMedia, video } from './media.ts';
import { picture } from './pictures.ts';
import { term } from './terms.ts';

/**
 * The details lack three fields of the schema because events are built once, without a learner.
 * Whether someone is registered, for example, is kept per person in Learner.events.
 */
export type Event = Item & {
  details: Omit<EventDetailsDto, 'subscribed' | 'relatedLearning' | 'relatedProducts'>;
  startsAt: Date;
  endsAt: Date;
  /** Everyone is registered from the start. */
  isBooked: boolean;
};

type Seed = {
  name: string;
  /**
   * LiveEvent gets no join link, and Dizirove23 gets a link to its recording in place of a video.
   * The two webinar kinds are treated alike here.
   */
  kind: Extract<Bundle, 'LiveEvent' | 'Webinar' | 'ZoomWebinar' | 'Dizirove23'>;
  /** Minutes from the backend's start; negative for what has begun or is over. */
  starts: number;
  /**
   * Length of the event; 60 when left out.
   */
  minutes?: number;
  brand?: BrandKey;
  topic: string;
  /**
   * Besides being shown, this path is the key in filmLike that picks the film for a recording. A
   * path without an entry there falls back to 'vanity'.
   */
  picture: string;
  description?: string;
  place?: string;
  isBooked?: boolean;
  isFull?: boolean;
  /**
   * Changes only the status in the details; the event stays in the list with its times and hosts.
   */
  isCancelled?: boolean;
  /**
   * Sets the gift flag and also the link for the postal address, which is null for events without
   * a gift.
   */
  hasGift?: boolean;
  hasRecording?: boolean;
  /** Minutes before the start; without it, registration stays open until the end. */
  closes?: number;
};

/**
 * In minutes, the unit of starts, minutes and closes, so that seeds can say 2 * day for 2880.
 */
const day = 24 * 60;

/**
 * Add new seeds at the end. An insertion further up shifts the index of all that follow, and with
 * it their ids, uuids, calendar file names and hosts, so links to them would open another event.
 */
const seeds: Seed[] = [
  {
    name: 'Ask the Artist: Red, Live',
    kind: 'Webinar',
    starts: 20,
    topic: 'Colour',
    picture: 'scenes/event-stage.jpg',
    isBooked: true,
    description:
      'Our head artist Maud answers **your questions about red**, and paints three of you through the camera. Have a mirror, a tissue and one brave shade ready.',
  },
  {
    name: 'Morning Brief: The New Serum',
    kind: 'ZoomWebinar',
    starts: 10,
    minutes: 30,
    brand: 'Solvane',
    topic: 'Skin',
    picture: 'products/serum-dropper.jpg',
    isBooked: true,
    description: 'Half an hour, three sentences to remember and time for questions. **Bring your coffee.**',
  },
  {
    name: 'Fragrance Breakfast',
    kind: 'Webinar',
    starts: -25,
    minutes: 90,
    brand: 'Tessaly',
    topic: 'Scent',
    picture: 'scenes/fragrance-bar.jpg',
    isBooked: true,
    description: 'Smell along with the blotters from your kit. We are **in the middle of it**: come in, the door is open.',
  },
  {
    name: 'Gift Wrapping Workshop',
    kind: 'LiveEvent',
    starts: 2 * day,
    minutes: 180,
    topic: 'Seasonal',
    picture: 'scenes/gift-table.jpg',
    place: 'Academy, 12 Ribbon Lane, London',
    hasGift: true,
    description: 'Paper, ribbon and a **little gift for everyone who comes**. You go home with five folds and one story.',
  },
  {
    name: 'Skin Clinic: Four Questions',
    kind: 'Webinar',
    starts: 3 * day,
    brand: 'Kelvara',
    topic: 'Skin',
    picture: 'textures/gel-drops.jpg',
    closes: 60,
  },
  {
    name: 'Masterclass with the Founder',
    kind: 'LiveEvent',
    starts: 4 * day,
    topic: 'Service',
    picture: 'scenes/podium-arches.jpg',
    place: 'Grand Hall, Paris',
    isFull: true,
  },
  {
    name: 'Foundation Matching Lab',
    kind: 'ZoomWebinar',
    starts: 5 * day,
    brand: 'Lumeth',
    topic: 'Colour',
    picture: 'textures/foundation-swatches.jpg',
    closes: 7 * day,
  },
  {
    name: 'Summer Looks, Outdoors',
    kind: 'LiveEvent',
    starts: 6 * day,
    topic: 'Colour',
    picture: 'scenes/garden-steps.jpg',
    place: 'Botanical Garden, Edinburgh',
    isCancelled: true,
  },
  { name: 'Digital Summit', kind: 'Dizirove23', starts: 8 * day, minutes: 240, topic: 'Service', picture: 'scenes/event-stage.jpg' },
  {
    name: 'New Colleagues’ Day',
    kind: 'LiveEvent',
    starts: 9 * day,
    minutes: 360,
    topic: 'Service',
    picture: 'scenes/training-room.jpg',
    place: 'Training Centre, Manchester',
  },
  {
    name: 'Candles After Dark',
    kind: 'Webinar',
    starts: 11 * day,
    brand: 'Marrowind',
    topic: 'Scent',
    picture: 'products/candle.jpg',
    hasGift: true,
  },
  { name: 'Scalp Care Explained', kind: 'Webinar', starts: 13 * day, brand: 'Rootwell', topic: 'Skin', picture: 'scenes/spa-stones.jpg' },
  { name: 'The Refill Talk', kind: 'ZoomWebinar', starts: 15 * day, topic: 'Sustainability', picture: 'scenes/window-light.jpg' },
  {
    name: 'Brush Evening',
    kind: 'LiveEvent',
    starts: 18 * day,
    brand: 'Forgeline',
    topic: 'Colour',
    picture: 'products/brush-set.jpg',
    place: 'Studio Five, Leeds',
    hasGift: true,
  },
  {
    name: 'Counter Managers’ Round Table',
    kind: 'ZoomWebinar',
    starts: 21 * day,
    topic: 'Service',
    picture: 'scenes/counter.jpg',
    closes: day,
  },
  { name: 'Holiday Preview', kind: 'Dizirove23', starts: 25 * day, topic: 'Seasonal', picture: 'scenes/gift-table.jpg', closes: 30 * day },
  {
    name: 'Eyes Wide Open',
    kind: 'Webinar',
    starts: 28 * day,
    brand: 'Shimmerly',
    topic: 'Colour',
    picture: 'products/eyeshadow-palette.jpg',
  },
  {
    name: 'Nail Bar Pop-up',
    kind: 'LiveEvent',
    starts: 32 * day,
    brand: 'Pintrove',
    topic: 'Colour',
    picture: 'products/nail-lacquer.jpg',
    place: 'Galerie Mirabelle, Lyon',
  },
  {
    name: 'Spring Collection Premiere',
    kind: 'Webinar',
    starts: -2 * day,
    topic: 'Seasonal',
    picture: 'scenes/podium-blush.jpg',
    hasRecording: true,
    isBooked: true,
  },
  {
    name: 'The Science of Sleep and Skin',
    kind: 'ZoomWebinar',
    starts: -6 * day,
    brand: 'Solvane',
    topic: 'Skin',
    picture: 'products/night-balm.jpg',
    hasRecording: true,
  },
  { name: 'Year Opening', kind: 'Dizirove23', starts: -10 * day, topic: 'Service', picture: 'scenes/event-stage.jpg', hasRecording: true },
  {
    name: 'Perfume Walk',
    kind: 'LiveEvent',
    starts: -12 * day,
    brand: 'Alembra',
    topic: 'Scent',
    picture: 'scenes/garden-steps.jpg',
    place: 'Old Town, Bath',
    isBooked: true,
  },
  {
    name: 'Three Sisters in Conversation',
    kind: 'Webinar',
    starts: -20 * day,
    brand: 'Sorelle',
    topic: 'Colour',
    picture: 'products/lipstick-trio.jpg',
    hasRecording: true,
  },
  { name: 'Winter Skin Q&A', kind: 'Webinar', starts: -40 * day, brand: 'Kelvara', topic: 'Skin', picture: 'products/face-cream.jpg' },
];

/**
 * The portrait is the number in a file name and stays a string, because '08' as a number would
 * lose its zero. A host's position gives the id and the uuid, so a new order would hand one
 * person's identity to another.
 */
const hosts: [first: string, last: string, description: string, portrait: string][] = [
  ['Maud', 'Ferrand', 'Paints faces since 1987, and names our reds.', '08'],
  ['Idris', 'Calloway', 'Chemist. Explains everything with kitchen tools.', '06'],
  ['Noor', 'Haddix', 'Perfumer with a notebook full of weather.', '07'],
  ['Tilda', 'Osgood', 'Trained four hundred colleagues, and remembers them all.', '11'],
];

const host = (place: number): HostsTeaserDto => {
  const [firstName, lastName, description, portrait] = cycle(hosts, place);
  // Wraps in step with cycle, so a person keeps one id however often the list repeats. With four
  // hosts, places 3 and 7 both give Tilda as host-4; without the remainder, place 7 would give her
  // a second identity.
  const number = (place % hosts.length) + 1;
  return {
    __typename: 'HostsTeaserDTO',
    id: `host-${number}`,
    uuid: uuidOf(`host ${number}`),
    firstName,
    lastName,
    description,
    image: picture(`portraits/portrait-${portrait}.jpg`),
  };
};

/** What is days away begins at a full hour of the working day. */
function startOf({ starts }: Seed, place: number, startedAt: Date) {
  // A minute is 60,000 milliseconds. Negative starts land before startedAt by the same sum.
  const moment = new Date(startedAt.getTime() + starts * 60_000);
  // Events less than a day away keep their distance and lose only the seconds: a start at 10:00:45
  // with starts 20 gives 10:20:00. The others keep the date but take 9, 14 or 17 UTC by index. The
  // workshop at index 3 gets 9, so a backend started on Monday at 16:40 puts it on Wednesday at
  // 09:00, less than 48 hours away. Exactly one day counts as far away.
  if (Math.abs(starts) < day) moment.setUTCSeconds(0, 0);
  else moment.setUTCHours(cycle([9, 14, 17], place), 0, 0, 0);
  return moment;
}

/** Event times are UTC clock times without a zone. */
const clockTime = (moment: Date) => moment.toISOString().slice(0, 19);

export const createEvents = (startedAt: Date): Event[] =>
  seeds.map((seed, place) => {
    // The first seed gets 6001 and the next ones count up. item derives the uuid from this number,
    // so it must not meet the id of any other content.
    const id = 6001 + place;
    const startsAt = startOf(seed, place, startedAt);
    // Measured from the rounded start, so the length stays exact. The breakfast began 25 minutes
    // ago and lasts 90, which leaves about 65 minutes in which it is running.
    const endsAt = new Date(startsAt.getTime() + (seed.minutes ?? 60) * 60_000);
    const isLive = seed.kind === 'LiveEvent';
    const topic = term('topics', seed.topic);
    const date = { start: clockTime(startsAt), end: clockTime(endsAt) };
    // The topic is stored under two keys, of which related compares 'topics'. Creation dates go
    // back one more day per index, from 30 days at index 0 to 53 at index 23. That keeps even the
    // oldest event, 40 days ago, younger than its own entry.
    const listed = item({
      id,
      kind: seed.kind,
      name: seed.name,
      brand: seed.brand ?? 'ZAQ',
      created: daysBefore(startedAt, 30 + place),
      preview: pictureMedia(seed.picture),
      points: 50,
      terms: { topic: [topic], topics: [topic] },
    });
    const { teaser } = listed;
    // item has no seed field for a date and sets hasRecording to false, so both are written onto
    // the finished teaser. listed holds the same object, which is how they reach the returned
    // event.
    Object.assign(teaser, { date, hasRecording: seed.hasRecording ?? false });
    const recordsOutside = seed.kind === 'Dizirove23';
    // registrationClosing is in seconds: closes 60 becomes 3600. The test for undefined keeps a 0,
    // which closes at the start, apart from null, which sets no limit. Where closes is longer than
    // the time left, as with 7 days for an event in 5, registration is over from the beginning.
    // The hosts come from neighbouring places, so successive events share one.
    return {
      ...listed,
      startsAt,
      endsAt,
      isBooked: seed.isBooked ?? false,
      details: {
        __typename: 'EventDetailsDTO',
        id: teaser.id,
        uuid: teaser.uuid,
        name: seed.name,
        sourceName: seed.name,
        description:
          seed.description ??
          'An hour with people who love what they do. **Come with a question**, leave with an idea for tomorrow’s shift.',
        bundle: seed.kind,
        status: seed.isCancelled ? 'Cancelled' : 'Active',
        brands: teaser.brands,
        topics: [reference(topic)],
        image: picture(seed.picture),
        date,
        joinLink: isLive ? null : '/meetings/live',
        recording: seed.hasRecording && !recordsOutside ? video(id, seed.name, filmLike[seed.picture] ?? 'vanity', seed.picture) : null,
        recordingLink: seed.hasRecording && recordsOutside ? '/meetings/recording' : null,
        liveLocation: seed.place ?? null,
        addressLink: seed.hasGift ? '/gifts/address' : null,
        highlights: ['A demonstration from close up', 'Time for your questions', 'One exercise for the next day'],
        gift: seed.hasGift ?? false,
        registrationClosing: seed.closes === undefined ? null : seed.closes * 60,
        registrationAvailable: !seed.isFull,
        icsFile: `/calendar/${id}.ics`,
        hosts: [host(place), host(place + 1)],
        resources: [{ __typename: 'AdditionalResource', id: `${id}-plan`, name: 'Programme (PDF)', url: '/documents/service-ritual.pdf' }],
        platform: teaser.platform,
        points: teaser.points,
      },
    };
  });
