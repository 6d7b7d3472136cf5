/*
 * Holds the story page as constant data: paragraphs and dated milestones are turned into one
 * `OurStory` object when the module loads. The ids come from each entry's place in its list and
 * the uuids from a seed text, so the entries themselves carry neither. Only the finished object is
 * exported.
 */
import type { OurStory, Paragraph, TimelineDto } from '../../platform/api/generated/schema.ts';
import { brandLabel } from './brands.ts';
import { uuidOf } from './identity.ts';
import { pictureMedia } from './media.ts';
import { picture } from './pictures.ts';

/**
 * The order here is the order on the page, and it also goes into the id and the uuid seed: a
 * paragraph put in front moves both for those after it.
 */
const paragraphs: Omit<Paragraph, '__typename' | 'id' | 'uuid'>[] = [
  {
    bundle: 'Text',
    align: 'center',
    promote: true,
    body: '## Begun at a kitchen table\n\nBeeswax, rose oil and **a great deal of patience**: that was the first Zaq lipstick. It was crooked, and it sold out in an afternoon.',
  },
  {
    bundle: 'ImageText',
    align: 'left',
    body: '### Played with, not worn\n\nColour should feel like dressing up. That is why every shade is named after an evening at the theatre.',
    media: [pictureMedia('products/lipstick-rose.jpg')],
    link: { url: '/products', text: 'See the colours' },
  },
  { bundle: 'Separator' },
  {
    bundle: 'Media',
    media: [
      pictureMedia('scenes/podium-blush.jpg', 'The first display'),
      pictureMedia('scenes/vanity-mirror.jpg', 'The mirror from the kitchen'),
    ],
  },
];

/**
 * The id follows the place in the list but the uuid follows the year, so two entries for one year
 * would share a uuid seed.
 */
const milestones: [year: string, name: string, description: string, path: string][] = [
  ['1987', 'The first red', 'Forty lipsticks, poured into borrowed cases.', 'products/lipstick-rose.jpg'],
  ['1994', 'A counter of our own', 'Two metres long, one mirror, and a queue.', 'scenes/counter.jpg'],
  ['2008', 'The refill case', 'Made to be kept. Many still are.', 'products/lipstick-trio.jpg'],
  ['2021', 'Thirty-two skins', 'A foundation for everyone who asked for one.', 'textures/foundation-swatches.jpg'],
];

/**
 * The type leaves out `relatedLearning`, so this alone is not a complete `OurStory`. The first
 * paragraph becomes `9401-0`, the first milestone `9402-0`.
 */
export const ourStory: Omit<OurStory, 'relatedLearning'> = {
  __typename: 'OurStory',
  id: '9401',
  name: 'Our story',
  sourceName: 'Our story',
  brand: brandLabel('ZAQ'),
  paragraphs: paragraphs.map((paragraph, place) => ({
    __typename: 'Paragraph',
    id: `9401-${place}`,
    uuid: uuidOf(`story ${place}`),
    ...paragraph,
  })),
  timeline: milestones.map(([year, name, description, path], place): TimelineDto => ({
    __typename: 'TimelineDTO',
    id: `9402-${place}`,
    uuid: uuidOf(`milestone ${year}`),
    name,
    sourceName: name,
    description,
    year,
    image: picture(path),
  })),
};
