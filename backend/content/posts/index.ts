/*
 * Turns the seeds of articles.ts into posts, each with a listed item and the details of its page.
 * createPosts puts the seeds in order, then article or film derives id, age and variations from
 * the place in that order. The item is made first, and detailsOf copies the shared fields from it,
 * so list and page agree. Nothing is random: the same seeds and start time lead to the same
 * choices.
 */
import type { BlogDetailsBff, Bundle, MediaContent, Paragraph } from '../../../platform/api/generated/schema.ts';
import { BrandUUID, type BrandKey } from '../../../platform/constants/brands.ts';
import { uuidOf } from '../identity.ts';
import { cycle, daysBefore, item, type Item } from '../items.ts';
import { lengthOf, pictureMedia, videoMedia, type Film } from '../media.ts';
import { term } from '../terms.ts';
import { angles, films, subjects, written, type ArticleSeed } from './articles.ts';

/**
 * Left out of a post's details, so a Post alone is not yet a complete BlogDetailsBff.
 */
type Related = 'relatedProducts' | 'relatedLearning' | 'relatedVideos';
/** An article, a trend or a video. */
export type Post = Item & { details: Omit<BlogDetailsBff, Related> };

const brandKeys = Object.keys(BrandUUID) as BrandKey[];

/**
 * Goes through all subjects for one angle before the next, so neighbours differ in subject. Every
 * third one is ZAQ's, shifted by one with each round: in round 1, place 2 gives 3 and thus ZAQ,
 * while place 3 gives 4 and takes brandKeys at 16.
 */
const told: ArticleSeed[] = angles.flatMap((angle, round) =>
  subjects.map(([name, topic, picture, thought], place) => ({
    name: angle.title(name),
    subtitle: angle.subtitle,
    brand: (place + round) % 3 === 0 ? 'ZAQ' : cycle(brandKeys, place * 5 + round),
    isTrend: angle.isTrend,
    category: angle.category,
    topic,
    picture,
    opening: `## In short\n\n${thought}\n\nThat is the idea. What it looks like in practice depends on **your counter, your clients and your day**.[^1]\n\n[^1]: We asked three teams. They agreed on this sentence only.`,
    aside: '### Worth a try\n\n- Talk it over with one colleague.\n- Test it for a week.\n- Keep what works, and *drop the rest*.',
    closing: 'Did it work for you? **Leave a comment**: others will read it before their next shift.',
  })),
);

/** Nobody finished it, and somebody pasted into it. */
const unfinished: ArticleSeed = {
  name: 'DRAFT – copy of copy of Window Plan',
  subtitle: '',
  category: 'News',
  topic: 'Seasonal',
  picture: 'scenes/podium-blush.jpg',
  opening: '<div style="color:red">TO DO</div>\n\n[a link without an end](https://\n\nA note that does not exist.[^9]\n\n***',
  aside: '',
  closing: '~~struck~~ H^2^O &amp; &nbsp; <script>alert("no")</script>',
};

/**
 * Order is age: a later place means an older post. The draft comes last, at place 80, and so gets
 * id 3081 and the oldest date among the articles.
 */
export function createPosts(startedAt: Date): { articles: Post[]; videos: Post[] } {
  return {
    articles: [...written, ...told, unfinished].map((seed, place) => article(seed, place, startedAt)),
    videos: [...films, ...films.map(([name, ...rest]) => [`${name}, Part Two`, ...rest] as const)].map((seed, place) =>
      film(seed, place, startedAt),
    ),
  };
}

function article(seed: ArticleSeed, place: number, startedAt: Date): Post {
  const id = 3001 + place;
  // Articles get odd day offsets and videos even ones, so the two never share one. Place 4 reads
  // '3 min' and is marked for retail operations; places 1, 7, 13 and so on join the collection.
  const listed = item({
    id,
    kind: 'Article',
    name: seed.name,
    subtitle: seed.subtitle,
    brand: seed.brand,
    created: daysBefore(startedAt, place * 2 + 1),
    preview: pictureMedia(seed.picture),
    duration: `${3 + (place % 4)} min`,
    points: 10,
    categoryField: 'articleCategory',
    targets: [seed.isTrend ? 'Trends' : 'News'],
    retailOperations: place % 12 === 4,
    terms: {
      articleCategory: [term('articleCategory', seed.category)],
      topics: [term('topics', seed.topic)],
      ...(place % 6 === 1 && { collection: [term('collection', 'Velvet Hour')] }),
    },
  });
  // `rest` comes last so that it can override promote and align.
  const paragraph = (index: number, bundle: Bundle, rest: Partial<Paragraph> = {}): Paragraph => ({
    __typename: 'Paragraph',
    id: `${id}-${index}`,
    uuid: uuidOf(`paragraph ${id} ${index}`),
    bundle,
    promote: false,
    align: 'left',
    ...rest,
  });
  return {
    ...listed,
    details: {
      ...detailsOf(listed),
      preview: pictureMedia(seed.picture),
      gallery: [pictureMedia(seed.picture, seed.subtitle)],
      videoCategory: [],
      paragraphs: [
        paragraph(1, 'Text', { body: seed.opening, promote: true }),
        paragraph(2, 'ImageText', {
          body: seed.aside,
          media: [pictureMedia(cycle(['scenes/vanity-mirror.jpg', 'scenes/podium-arches.jpg', 'textures/silk-folds.jpg'], place))],
          align: place % 2 === 0 ? 'left' : 'right',
          link: place % 3 === 0 ? { url: '/lessons/list', text: 'Go to the courses' } : null,
        }),
        paragraph(3, 'Separator'),
        paragraph(4, 'Text', { body: seed.closing }),
        paragraph(5, 'Media', { media: galleryOf(place) }),
      ],
    },
  };
}

/**
 * Every fourth article gets a video, numbered from 3000 to 3080 and thus clear of the films, which
 * start at 4001.
 */
const galleryOf = (place: number): MediaContent[] => [
  pictureMedia('scenes/counter.jpg', 'Early, before the doors open'),
  pictureMedia(cycle(['textures/pearls.jpg', 'textures/powder-shades.jpg'], place), 'The colours of the day'),
  ...(place % 4 === 0 ? [videoMedia(3000 + place, 'A minute at the counter', 'counter')] : []),
];

function film(
  [name, category, topic, brand, shown]: (typeof films)[number] | readonly [string, string, string, BrandKey, Film],
  place: number,
  startedAt: Date,
): Post {
  const id = 4001 + place;
  const preview = videoMedia(id, name, shown);
  // Place 0 is also news, place 1 also a trend, and place 6 both. The duration reads '5 sec' here,
  // but '0:05' in the video itself.
  const listed = item({
    id,
    kind: 'Video',
    name,
    brand,
    created: daysBefore(startedAt, place * 4 + 2),
    preview,
    duration: `${lengthOf(shown)} sec`,
    points: 15,
    categoryField: 'videoCategory',
    isTeaserVideo: true,
    targets: ['Video', ...(place % 3 === 0 ? (['News'] as const) : []), ...(place % 5 === 1 ? (['Trends'] as const) : [])],
    retailOperations: category === 'At the counter',
    terms: { videoCategory: [term('videoCategory', category)], topics: [term('topics', topic)] },
  });
  return { ...listed, details: { ...detailsOf(listed), preview, gallery: [], paragraphs: [], videoCategory: listed.teaser.categories } };
}

/**
 * Leaves out preview, gallery, paragraphs and videoCategory, which each caller has to add. The
 * creation time is in whole seconds, not the milliseconds of a Date.
 */
const detailsOf = ({ teaser, created }: Item): Post['details'] => ({
  __typename: 'BlogDetailsBFF',
  id: teaser.id,
  uuid: teaser.uuid,
  name: teaser.name,
  sourceName: teaser.name,
  subtitle: teaser.subtitle,
  duration: teaser.duration,
  bundle: teaser.bundle,
  created: Math.floor(created.getTime() / 1000),
  brand: teaser.brand,
  category: teaser.category,
  platform: teaser.platform,
  points: teaser.points,
  commentCount: 0,
});
