/*
 * Builds the downloadable and playable resources, and the manuals for running a counter, from
 * short tables. Every subject is combined with every round, four special cases are added at the
 * end, and the manuals are made separately with ids of their own. Both kinds go through the
 * resource function, which first settles the media, then has item build the teaser, and finally
 * fills the details from that teaser. The place in the list decides the age, the importance and
 * the way a document opens, so the order of the tables matters.
 */
import type { MediaContent, ResourceDetailsBff } from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { cycle, daysBefore, item, type Item } from './items.ts';
import { documentMedia, lengthOf, pictureMedia, videoMedia } from './media.ts';
import { term, terms } from './terms.ts';

export type Resource = Item & { details: ResourceDetailsBff };

/**
 * The material steers nearly everything else: the subtitle, the duration, the preview and which
 * kind of media is built.
 */
type Material = 'Image' | 'Video' | 'PDF' | 'Audio' | 'Spreadsheet';
/**
 * The document is only named where the choice by picture in mediaOf would not do.
 */
type Seed = { name: string; material: Material; brand: BrandKey; picture: string; category: string; topic: string; document?: string };

/**
 * ZAQ stands here three times and so gets a larger share of the resources.
 */
const brands: BrandKey[] = ['ZAQ', 'Solvane', 'ZAQ', 'Tessaly', 'Kelvara', 'ZAQ', 'Lumeth', 'Sorelle'];

/**
 * Two of the five subjects are PDFs. A subject's picture also decides which document it opens, so
 * changing the picture can change the file.
 */
const subjects: [name: string, material: Material, picture: string, category: string, topic: string][] = [
  ['Product Guide', 'PDF', 'documents/product-guide.jpg', 'Product guides', 'Ingredients'],
  ['Shade Chart', 'Image', 'textures/foundation-swatches.jpg', 'Selling tools', 'Colour'],
  ['Service Ritual', 'PDF', 'documents/service-ritual.jpg', 'Selling tools', 'Service'],
  ['Application Film', 'Video', 'videos/serum-ritual.jpg', 'Product guides', 'Skin'],
  ['Counter Display Plan', 'Image', 'scenes/podium-arches.jpg', 'Visuals', 'Seasonal'],
];
/**
 * Each round repeats all five subjects, which makes 8 × 5 = 40 resources before the special ones.
 */
const rounds = [
  'Essentials',
  'Spring Edition',
  'Summer Edition',
  'Autumn Edition',
  'Winter Edition',
  'Gift Season',
  'Travel Retail',
  'New Colleagues',
];

/** What else a page of a resource must cope with */
const specials: Seed[] = [
  {
    name: 'Training Handbook',
    material: 'PDF',
    document: 'training-handbook.pdf',
    picture: 'documents/training-handbook.jpg',
    brand: 'ZAQ',
    category: 'Product guides',
    topic: 'Service',
  },
  {
    name: 'Five Minutes on Listening',
    material: 'Audio',
    picture: 'scenes/window-light.jpg',
    brand: 'ZAQ',
    category: 'Selling tools',
    topic: 'Service',
  },
  {
    name: 'Torn Leaflet',
    material: 'PDF',
    document: 'torn-leaflet.pdf',
    picture: 'documents/service-ritual.jpg',
    brand: 'ZAQ',
    category: 'Selling tools',
    topic: 'Service',
  },
  {
    name: 'Tester List',
    material: 'Spreadsheet',
    document: 'tester-list.csv',
    picture: 'scenes/counter.jpg',
    brand: 'ZAQ',
    category: 'Selling tools',
    topic: 'Service',
  },
];

/**
 * Keyed by every material, so a new material does not compile until it has a subtitle.
 */
const subtitles: Record<Material, string> = {
  Image: 'To print or to send',
  Video: 'To watch before your shift',
  PDF: 'To read, and to keep at hand',
  Audio: 'To hear on the way to work',
  Spreadsheet: 'To fill in at the counter',
};

/**
 * The two materials that play. It must stand above the durations, which read it while the module
 * loads.
 */
const films = { Video: 'serum-ritual', Audio: 'counter' } as const;

/**
 * Films and sound state the length of the file that really plays. Images and spreadsheets have no
 * entry, so their duration stays undefined.
 */
const durations: Partial<Record<Material, string>> = {
  Video: `${lengthOf(films.Video)} sec`,
  PDF: '5 min',
  Audio: `${lengthOf(films.Audio)} sec`,
};

const manualNames = [
  'Opening the Counter',
  'Closing the Counter',
  'Testers and Hygiene',
  'Returns and Exchanges',
  'Building the Refill Station',
  'Stock Count Without Tears',
  'Window Changes',
  'Deliveries',
];

export function createResources(startedAt: Date): { resources: Resource[]; manuals: Resource[] } {
  // The rounds form the outer loop, so the five subjects of one round stay together. The brand
  // moves on by three with each round: turn 1, place 2 passes 1 × 3 + 2 = 5 to cycle, and the same
  // subject meets another brand in the next round.
  const resources = rounds.flatMap((round, turn) =>
    subjects.map(([name, material, picture, category, topic], place): Seed => ({
      name: `${name}: ${round}`,
      material,
      picture,
      category,
      topic,
      brand: cycle(brands, turn * 3 + place),
    })),
  );
  // The 40 combined resources take ids 5001 to 5040 and the special ones 5041 to 5044. The manuals
  // count from 9001, and their places start again at zero.
  return {
    resources: [...resources, ...specials].map((seed, place) => resource(5001 + place, 'Resource', seed, place, startedAt)),
    manuals: manualNames.map((name, place) =>
      resource(
        9001 + place,
        'RSM',
        { name, material: 'PDF', brand: 'ZAQ', picture: 'documents/service-ritual.jpg', category: 'Selling tools', topic: 'Service' },
        place,
        startedAt,
      ),
    ),
  };
}

function resource(id: number, kind: 'Resource' | 'RSM', seed: Seed, place: number, startedAt: Date): Resource {
  const { name, material, picture, brand } = seed;
  // Made before the teaser because a video uses the same media as its preview and as its content.
  const media = mediaOf(id, seed);
  // Place 0 was created 3 days before the start, place 10 was created 63 days before it. Manuals
  // always belong to retail operations; of the resources, those at places 2, 9, 16 and so on do
  // too. Sound plays like a film but shows its picture as preview.
  const listed = item({
    id,
    kind,
    name,
    brand,
    subtitle: subtitles[material],
    created: daysBefore(startedAt, place * 6 + 3),
    preview: material === 'Video' ? media : pictureMedia(picture),
    duration: durations[material],
    points: 5,
    categoryField: 'resourceCategory',
    isTeaserVideo: material === 'Video',
    retailOperations: kind === 'RSM' || place % 7 === 2,
    terms: {
      resourceCategory: [term('resourceCategory', seed.category)],
      resourceMaterials: [term('resourceMaterials', material)],
      topics: [term('topics', seed.topic)],
      ...(place % 10 === 0 && { importance: [terms.importance[0]!] }),
    },
  });
  const { teaser } = listed;
  // The details repeat the teaser's values rather than working them out again. Since a round has
  // five subjects, the even places for PDFs fall in every other round: places 0 and 2 use the
  // viewer, places 5 and 7 do not. If the teaser has no image, the seed's picture takes its place.
  return {
    ...listed,
    details: {
      __typename: 'ResourceDetailsBFF',
      id: teaser.id,
      uuid: teaser.uuid,
      type: 'Node',
      bundle: kind,
      name,
      sourceName: name,
      subtitle: teaser.subtitle,
      duration: teaser.duration,
      // Every other document opens outside the app.
      viewer: material === 'PDF' && place % 2 === 0,
      brand: teaser.brand,
      image: teaser.image ?? pictureMedia(picture).image,
      preview: pictureMedia(picture).image,
      category: teaser.category,
      materials: teaser.materials,
      resource: [media],
      platform: teaser.platform,
      points: teaser.points,
      commentCount: 0,
    },
  };
}

function mediaOf(id: number, { name, material, picture, document }: Seed): MediaContent {
  // Sound goes the same way as film and differs only in the file that is played.
  if (material === 'Video' || material === 'Audio') return videoMedia(id, name, films[material], picture);
  if (material === 'Image') return pictureMedia(picture);
  // PDFs and spreadsheets are left. A named document wins; otherwise the picture decides between
  // the two standard files. The title swaps its first colon for a comma, so 'Product Guide:
  // Essentials' becomes 'Product Guide, Essentials'.
  return documentMedia(
    document ?? (picture.includes('product-guide') ? 'product-guide.pdf' : 'service-ritual.pdf'),
    name.replace(':', ','),
  );
}
