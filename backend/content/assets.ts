/*
 * Builds sample assets by crossing a fixed list of seeds with the categories in
 * `terms.clientelingCategory`. Each pair gets a running number, from which its id, age, second
 * picture and chance of a film follow. `item` makes the common record first; the list form and the
 * details form then take uuid and brand from it and share their other common fields.
 */
import type { ClientelingDetails, ClientelingTeaserDto } from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { cycle, daysBefore, item, reference, type Item } from './items.ts';
import { filmLike, pictureMedia, videoMedia } from './media.ts';
import { term, terms } from './terms.ts';

/** Ready-made material for messages and social media. */
export type Asset = Item & { listed: ClientelingTeaserDto; details: Omit<ClientelingDetails, 'relatedAssets'> };

/**
 * The picture is also the key into `filmLike`, and the category is looked up with `term`, so both
 * have to be spelt as they are there.
 */
const seeds: [name: string, copy: string, picture: string, productCategory: string, brand: BrandKey][] = [
  [
    'The Red You Asked About',
    'It’s back! I put one Encore aside for you. Shall I keep it until Saturday?',
    'products/lipstick-rose.jpg',
    'Makeup',
    'ZAQ',
  ],
  [
    'Your Skin Says Hello',
    'Three weeks with Daybreak: how does your skin feel? Drop by, I’ll take a look.',
    'products/serum-dropper.jpg',
    'Skincare',
    'Solvane',
  ],
  [
    'A Scent for October',
    'This one smells of your favourite jumper. Come and try it.',
    'products/perfume-amber.jpg',
    'Fragrance',
    'Tessaly',
  ],
  ['Eight New Shades', 'Eight shades, and I already know which three are yours.', 'products/eyeshadow-palette.jpg', 'Makeup', 'ZAQ'],
  ['Evenings at Home', 'Rain outside, orchard inside. The new candle is here.', 'products/candle.jpg', 'Home', 'Marrowind'],
  [
    'Hands, Meet Spring',
    'A small cream for busy hands. The first massage is on me.',
    'products/hand-cream.jpg',
    'Bath & Body',
    'Ardenvale',
  ],
  ['Wrapped and Ready', 'Tell me who it’s for, and I’ll have it wrapped when you come.', 'products/gift-set.jpg', 'Makeup', 'Solenne'],
];

/**
 * Goes through all seeds for one category before it turns to the next, so the assets of a category
 * stand together.
 */
export const createAssets = (startedAt: Date): Asset[] =>
  terms.clientelingCategory.flatMap((category, round) =>
    seeds.map(([title, copy, picture, productCategory, brand], place): Asset => {
      // With seven seeds, round 1 and place 2 give 1 * 7 + 2 = 9, and so the id 7010. One more
      // seed would shift the numbers of all later rounds.
      const number = round * seeds.length + place;
      const id = 7001 + number;
      // The titles come back in each round, so from the second on the category tells them apart.
      const name = round === 0 ? title : `${title}, ${category.name}`;
      // Numbers 3, 9 and 15 fall on places 3, 2 and 1, so the films move on to other seeds. A
      // picture without an entry in `filmLike` stays a picture.
      const film = number % 6 === 3 ? filmLike[picture] : undefined;
      // The first entry becomes the preview, so the film or the seed's own picture has to stay in
      // front.
      const media = [
        film ? videoMedia(id, 'Story film', film) : pictureMedia(picture, 'Post, square'),
        pictureMedia(cycle(['scenes/vanity-mirror.jpg', 'scenes/window-light.jpg', 'scenes/podium-blush.jpg'], number), 'Story, upright'),
      ];
      // Number 0 is created on the start date and each further one three days earlier: number 9 is
      // 27 days old.
      const entry = item({
        id,
        kind: 'ClientelingAsset',
        name,
        brand,
        subtitle: copy,
        created: daysBefore(startedAt, number * 3),
        preview: media[0],
        isTeaserVideo: film !== undefined,
        terms: { clientelingCategory: [category], productCategory: [term('productCategory', productCategory)] },
      });
      // Needs `entry`, which brings uuid and brand. Both forms below spread this object, so they
      // can't disagree on its fields.
      const shared = {
        id: String(id),
        uuid: entry.teaser.uuid,
        name,
        sourceName: name,
        bundle: 'ClientelingAsset' as const,
        brand: entry.teaser.brand,
        subtitle: copy,
        clientelingCategory: reference(category),
        media,
      };
      return {
        ...entry,
        listed: {
          ...shared,
          __typename: 'ClientelingTeaserDTO',
          language: 'en',
          searchExclude: false,
          productCategory: reference(term('productCategory', productCategory)),
          isTeaserVideo: film !== undefined,
        },
        details: {
          ...shared,
          __typename: 'ClientelingDetails',
          copy: `${copy}\n\nSee you soon at the counter!`,
          usageMedia: pictureMedia('scenes/counter.jpg'),
          usageText:
            '**Send it to one person at a time**, with their name. Then wait: an answer within the hour deserves an answer within the hour.',
        },
      };
    }),
  );
