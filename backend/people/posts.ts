/*
 * Makes the starting posts from a table of seeds, and shapes a post for the app. `createPosts`
 * turns hours into dates, places into author ids and paths into media; `postFields` prepares the
 * answer and leaves the author for its caller to add.
 */
import type { PostDto, PostMedia } from '../../platform/api/generated/schema.ts';
import { uuidOf } from '../content/identity.ts';
import { video } from '../content/media.ts';
import { picture } from '../content/pictures.ts';
import { terms, type Term } from '../content/terms.ts';

/**
 * `id` is text, whereas a comment keeps its `entityId` as a number, so one has to be converted
 * before the two are compared.
 */
export type Post = { id: string; uuid: string; authorId: string; text: string; created: Date; tags: Term[]; media: PostMedia[] };

/** Hours ago, the author's place among the accounts, a subject, what was written, and pictures. */
const seeds: [hours: number, author: number, tag: string, text: string, ...pictures: string[]][] = [
  [
    1,
    11,
    'Colour',
    'Three brides before lunch, three different reds. Not one of them came in asking for red.',
    'textures/lipstick-swatches.jpg',
  ],
  [3, 15, 'Service', 'A client came back today just to say thank you. She first came in eight months ago, to ask for directions.'],
  [
    5,
    12,
    'Scent',
    'Testing the new amber on paper, skin and wool. Wool wins, by hours.',
    'products/perfume-amber.jpg',
    'scenes/fragrance-bar.jpg',
  ],
  [9, 18, 'Service', 'Our counter at seven in the morning. Ten quiet minutes, then the doors open.', 'scenes/counter.jpg'],
  [20, 16, 'Skin', 'Tip of the day: warm the balm in your own hands first. Everybody leans in to look.', 'products/night-balm.jpg'],
  [26, 0, 'Colour', 'Found the right red for somebody who “never wears red”. She wore it home.', 'products/lipstick-rose.jpg'],
  [31, 13, 'Skin', 'The serum ritual in twelve seconds. Slow hands, that’s all.', 'film'],
  [47, 19, 'Seasonal', 'Gift table done! Which ribbon would you take?', 'scenes/gift-table.jpg', 'products/gift-set.jpg'],
  [52, 22, 'Service', 'Question for everyone: how do you say no to a discount, and still make friends?'],
  [70, 14, 'Ingredients', 'A client asked what niacinamide does. I said: it keeps the peace. She bought two.'],
  [75, 25, 'Scent', 'One candle by the till, and people talk more quietly. Try it.', 'products/candle.jpg'],
  [96, 20, 'Sustainability', 'We refilled 41 bottles this week. Last month it was 12.'],
  [101, 0, 'Service', 'Passed my certificate this morning. Thank you, Grace, for all those practice rounds!'],
  [
    122,
    35,
    'Colour',
    'Eight shades of the new palette on eight arms. Thank you, team!',
    'products/eyeshadow-palette.jpg',
    'textures/powder-shades.jpg',
  ],
  [145, 21, 'Skin', 'Sun care in the rain: sold four today. “Light finds you anyway” is a good sentence.', 'products/sun-cream.jpg'],
  [168, 28, 'Seasonal', 'First day back after the holidays. I missed the smell of this place.', 'scenes/window-light.jpg'],
];

/**
 * Ids and uuids follow from the position in `seeds`: a seed put in at the front shifts those of
 * the rest, one added at the end leaves them alone. `author` is a place in `authorIds`, and 35 is
 * the highest in use, so that list needs at least 36 entries. A tag that matches no topic gives an
 * empty list. The word 'film' calls for the video; other entries are picture paths.
 */
export const createPosts = (startedAt: Date, authorIds: string[]): Post[] =>
  seeds.map(([hours, author, tag, text, ...pictures], place) => ({
    id: String(place + 1),
    uuid: uuidOf(`post ${place + 1}`),
    authorId: authorIds[author]!,
    text,
    created: new Date(startedAt.getTime() - hours * 60 * 60 * 1000),
    tags: terms.topics.filter(({ name }) => name === tag),
    media: pictures.map((path): PostMedia => (path === 'film' ? film() : picture(path))),
  }));

/**
 * Builds a video just to take its id; the `!` relies on `video` giving one here.
 */
const film = (): PostMedia => ({ __typename: 'PostVideo', id: video(2, '', 'serum-ritual').brightcoveId!, type: 'Video' });

/**
 * Newest first, in a new array: the list that was passed in keeps its own order.
 */
export const sorted = (posts: Post[]) => posts.toSorted((one, other) => other.created.getTime() - one.created.getTime());

/**
 * `created` goes out in whole seconds: 1,700,000,000,500 milliseconds become 1,700,000,001.
 * `sourceName` is cut after 60 characters, and a shorter text stays whole.
 */
export const postFields = ({ id, uuid, text, created, tags, media }: Post): Omit<PostDto, 'author'> => ({
  __typename: 'PostDTO',
  ...{ id, uuid, media },
  sourceName: text.slice(0, 60),
  bundle: 'Post',
  post: text,
  created: Math.round(created.getTime() / 1000),
  tags: tags.map((tag) => ({ __typename: 'EntityTeaserDTO', id: tag.id, uuid: tag.uuid ?? null, name: tag.name, sourceName: tag.name })),
});
