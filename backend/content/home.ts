/*
 * Supplies what surrounds the content: banners, trapdoors, hero images, social posts, search words
 * and the footer. Only the banners need a function, because they point to items that must exist
 * first; createContent calls it once products, lessons and videos are made. The rest is computed
 * from short seed lists when the module loads and is the same for everyone. In those lists,
 * positions become ids, while uuids are derived from names.
 */
import type {
  BannerTeaserBff,
  Brightness,
  Footer,
  HeroImage,
  PageType,
  SocialMediaPost,
  Trapdoor,
} from '../../platform/api/generated/schema.ts';
import { uuidOf } from './identity.ts';
import type { Item } from './items.ts';
import { type Film, pictureMedia, videoMedia } from './media.ts';
import { picture, wideOf } from './pictures.ts';

/**
 * A banner leads somewhere through link or through opens. Both are optional and end up in separate
 * fields of the result, with null for the one that is left out.
 */
type BannerSeed = {
  name: string;
  subtitle: string;
  cta: string;
  picture: string;
  /** Where a phone needs a picture with room above */
  tallPicture?: string;
  brightness: Brightness;
  /** What plays over the picture */
  film?: Film;
  /**
   * Has no fallback to film, unlike tallPicture, which falls back to picture. A banner with only a
   * wide film shows a still picture on phones.
   */
  tallFilm?: Film;
  link?: string;
  /** The name of the content that it opens. */
  opens?: string;
};

/**
 * The order here is the order of the result, and the ids follow it. The names feed the uuids, so a
 * new wording of a name also gives the banner a new uuid.
 */
const bannerSeeds: BannerSeed[] = [
  {
    name: 'Red is back',
    subtitle: 'Encore returns in eighteen shades, with a case that you keep.',
    cta: 'Meet Encore',
    picture: 'banners/encore.jpg',
    tallPicture: 'banners/encore-tall.jpg',
    brightness: 'Light',
    opens: 'Encore Lipstick',
  },
  {
    name: 'Three drops',
    subtitle: 'A ritual of one minute. Watch it, then try it on a client.',
    cta: 'See how',
    picture: 'videos/serum-ritual.jpg',
    tallPicture: 'banners/three-drops-tall.jpg',
    brightness: 'Light',
    film: 'serum-ritual',
    tallFilm: 'serum-ritual-tall',
    opens: 'The Serum Ritual in Real Time',
  },
  {
    name: 'Say hello better',
    subtitle: 'Twenty-five minutes that change the rest of your day.',
    cta: 'Start the course',
    picture: 'banners/hello.jpg',
    tallPicture: 'banners/hello-tall.jpg',
    brightness: 'Light',
    opens: 'The First Hello',
  },
  {
    name: 'This month, live',
    subtitle: 'Masterclasses, workshops and a breakfast that smells wonderful.',
    cta: 'See all events',
    picture: 'banners/live.jpg',
    tallPicture: 'banners/live-tall.jpg',
    brightness: 'Dark',
    link: '/events',
  },
];

/**
 * Looks up opens by exact name and takes the first match, so the order of items decides between
 * equal names. A name that is not found gives null without an error: whoever renames 'Encore
 * Lipstick' must change the seed too. A seed without opens matches nothing, since names are
 * strings. The teaser is passed on as the same object, not as a copy.
 */
export const createBanners = (items: Item[]): BannerTeaserBff[] =>
  bannerSeeds.map((seed, place) => {
    // The image comes after the spread so that it replaces the one from videoMedia, if there is
    // one. Without a film, the number is not used.
    const mediaOf = (number: number, path: string, film?: Film) =>
      film ? { ...videoMedia(number, seed.name, film, path), image: picture(path) } : pictureMedia(path);
    // Each banner reserves two numbers, an even one for the wide media and the odd one after it
    // for the phone: index 1 takes 9102 and 9103. Counting by two keeps neighbours from sharing a
    // number. Desktop and tablet receive this same object, so a change to one would show in the
    // other.
    const wide = mediaOf(9100 + 2 * place, seed.picture, seed.film);
    return {
      __typename: 'BannerTeaserBFF',
      id: String(9101 + place),
      uuid: uuidOf(`banner ${seed.name}`),
      bundle: 'Banner',
      name: seed.name,
      subtitle: seed.subtitle,
      cta: seed.cta,
      content: { desktop: wide, tablet: wide, mobile: mediaOf(9101 + 2 * place, seed.tallPicture ?? seed.picture, seed.tallFilm) },
      link: seed.link ?? null,
      relatedContent: items.find(({ teaser }) => teaser.name === seed.opens)?.teaser ?? null,
      settings: {
        brightness: seed.brightness,
        alignmentMobile: 'Top',
        alignmentTablet: 'Left',
        alignmentDesktop: 'Left',
      },
    };
  });

/**
 * All four parts are strings, so the compiler does not notice when two of them change places.
 */
const trapdoorSeeds: [name: string, subtitle: string, link: string, picture: string][] = [
  ['Events', 'Come and learn together', '/events', 'scenes/training-room.jpg'],
  ['Products', 'Look it up in ten seconds', '/products', 'products/lipstick-trio.jpg'],
  ['My library', 'What you saved for later', '/library', 'scenes/window-light.jpg'],
  ['My badges', 'See what comes next', '/badges', 'textures/liquid-gold.jpg'],
];

/**
 * Ids run from 9201 by position and uuids follow the name. Moving an entry therefore changes its
 * id, and renaming it changes its uuid.
 */
export const trapdoors: Trapdoor[] = trapdoorSeeds.map(([name, subtitle, link, path], place) => ({
  __typename: 'Trapdoor',
  id: String(9201 + place),
  uuid: uuidOf(`trapdoor ${name}`),
  name,
  subtitle,
  link,
  type: 'Node',
  bundle: 'Trapdoor',
  display: 'Teaser',
  image: picture(path),
}));

/** Titles stand in the middle of these pictures, which is why it is empty. */
const heroes: Partial<Record<PageType, [path: string, brightness: Brightness]>> = {
  Login: ['scenes/vanity-mirror.jpg', 'Light'],
  // Dark and calm, so that the greyed link and its countdown can be read over it.
  Registration: ['textures/silk-night.jpg', 'Dark'],
  LessonLanding: ['heroes/study.jpg', 'Light'],
  LessonListing: ['heroes/study.jpg', 'Light'],
  ProductLanding: ['heroes/blush.jpg', 'Light'],
  ProductListing: ['heroes/blush.jpg', 'Light'],
  CollectionListing: ['heroes/blush.jpg', 'Light'],
  ArticleListing: ['heroes/study.jpg', 'Light'],
  TrendsListing: ['heroes/blush.jpg', 'Light'],
  VideoLanding: ['heroes/bottles.jpg', 'Light'],
  VideoListing: ['heroes/bottles.jpg', 'Light'],
  EventListing: ['heroes/evening.jpg', 'Dark'],
  ResourceLanding: ['heroes/papers.jpg', 'Light'],
  ResourceListing: ['heroes/papers.jpg', 'Light'],
  RetailOperations: ['heroes/night.jpg', 'Dark'],
  ClientelingLanding: ['heroes/cups.jpg', 'Light'],
  ClientelingListing: ['heroes/cups.jpg', 'Light'],
  LibraryLanding: ['textures/silk-folds.jpg', 'Light'],
  LibraryListing: ['textures/silk-folds.jpg', 'Light'],
  Profile: ['textures/silk-folds.jpg', 'Light'],
  Badges: ['textures/silk-night.jpg', 'Dark'],
  Ranks: ['textures/silk-night.jpg', 'Dark'],
  Leaderboard: ['textures/silk-night.jpg', 'Dark'],
  Social: ['heroes/cups.jpg', 'Light'],
  Surveys: ['heroes/papers.jpg', 'Light'],
  OurStory: ['scenes/podium-arches.jpg', 'Light'],
  // As light as the pictures of the consumers themselves, whose titles follow it.
  Consumer: ['heroes/bottles.jpg', 'Light'],
  SellingTips: ['heroes/cups.jpg', 'Light'],
  Leadership: ['heroes/study.jpg', 'Light'],
};

/**
 * Object.entries widens the keys to string; the cast is sound because the type of heroes admits no
 * other keys than page types. Pages that heroes leaves out get no entry at all, so a lookup by
 * page type must allow for a miss. Paths are stored without the leading slash, which is added here
 * after wideOf has worked on the bare path.
 */
export const heroImages: HeroImage[] = Object.entries(heroes).map(([pageType, [path, brightness]]) => ({
  __typename: 'HeroImage',
  pageType: pageType as PageType,
  backgrounds: { desktop: `/${wideOf(path)}`, tablet: `/${wideOf(path)}`, mobile: `/${path}` },
  settings: { brightness },
}));

/**
 * The position becomes the id of the post, from 1 to 9. Adding a caption at the top would renumber
 * all the others.
 */
const captions: [path: string, caption: string][] = [
  ['scenes/vanity-mirror.jpg', 'Monday light, Friday lipstick.'],
  ['products/lipstick-trio.jpg', 'Three sisters. Zero compromises.'],
  ['textures/powder-shades.jpg', 'Oops. Beautiful, though.'],
  ['scenes/garden-steps.jpg', 'The office of our perfumer, today.'],
  ['products/candle.jpg', 'Forty hours of good evenings.'],
  ['textures/pearls.jpg', 'Which one are you?'],
  ['scenes/podium-arches.jpg', 'Rehearsal for a very small star.'],
  ['products/nail-lacquer.jpg', 'Nine quiet, one loud.'],
  ['textures/liquid-gold.jpg', 'Slow is a colour.'],
];

/**
 * Only the picture and the caption differ from post to post; name, avatar and hashtags are shared.
 */
export const socialMediaPosts: SocialMediaPost[] = captions.map(([path, caption], place) => ({
  __typename: 'SocialMediaPost',
  id: String(1 + place),
  images: { normal: `/${path}` },
  caption,
  name: 'zaq.beauty',
  avatar: '/brands/zaq.jpg',
  hashtags: ['#zaq', '#behindthecounter'],
}));

export const searchTrends = ['Encore', 'Foundation', 'Ceramides', 'Gift', 'Serum', 'Red lips'];

/**
 * The long texts are Markdown within one string, where the doubled line breaks separate
 * paragraphs, headings and lists. Losing one would run a heading into the text before it.
 */
export const footer: Footer = {
  terms:
    'This app helps you to learn about the products that you advise on. Please keep your access to yourself, and treat colleagues in the community as you would **at the counter**.\n\n## Content\n\nCourses, pictures and films are made for people who work with our brands. Share what is marked for sharing, and keep the rest inside.\n\n## Points and badges\n\nPoints show what you have learned. They have no cash value, but we are proud of every one of them.',
  policy: {
    overview: 'We keep what the app needs to work: your name, your workplace and your progress.',
    body: '## What we keep\n\n- Your profile, as you fill it in\n- What you have learned, and when\n- Your comments and posts\n\n## What we don’t do\n\nWe **never sell** your data, and nobody outside your company sees your progress.\n\n## Your rights\n\nWrite to privacy@zaq.example to see, change or delete what we keep.',
  },
  links: [
    { title: 'Accessibility', url: 'https://zaq.example/accessibility' },
    { title: 'Contact', url: 'https://zaq.example/contact' },
  ],
};
