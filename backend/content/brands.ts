/*
 * Turns one table of brands into three shapes: a short label, a teaser and a page. Teasers and
 * pages are built once, when the module is loaded, and both start from the label, so id, uuid and
 * name agree among them. The order of the table matters, since ids and weights are positions in
 * it. Optional fields decide what a brand shows: a folder brings logos and a shared banner, a
 * story brings a gallery.
 */
import { BrandUUID, type BrandKey } from '../../platform/constants/brands.ts';
import type { BrandDetails, BrandLabelDto, BrandTeaserBff, SocialLinkType } from '../../platform/api/generated/schema.ts';
import { picture } from './pictures.ts';

/**
 * What is written by hand for one brand; id, weight, banners and gallery are derived.
 */
type Brand = {
  name: string;
  description: string;
  /**
   * Markdown for the brand page. Without it both the story and the gallery are null.
   */
  story?: string;
  /**
   * Begins the file names of the logos: `zaq` leads to `logos/zaq-dark.png` and
   * `logos/zaq-light.png`, so a folder needs both.
   */
  folder?: string;
  /**
   * Serves the teaser, the gallery beside a story, and the banner of a brand without a folder.
   */
  preview: string;
  /**
   * Their order is kept as `delta`, counted from 0. A brand without links gets an empty list and
   * not null.
   */
  links?: SocialLinkType[];
  /**
   * Just the exception is written down: a brand without it counts as `Light`.
   */
  brightness?: 'Dark';
};

/** In the order of the app's brand list. A brand without a folder has no logo, and shows its name instead. */
const brands: Record<BrandKey, Brand> = {
  ZAQ: {
    name: 'Zaq',
    folder: 'zaq',
    preview: 'brands/zaq.jpg',
    brightness: 'Dark',
    links: ['Instagram', 'Tiktok', 'Youtube', 'Facebook'],
    description: 'Colour with a sense of occasion, made to be played with.',
    story:
      '## Begun at a kitchen table\n\nThe first Zaq lipstick was mixed from beeswax, rose oil and a great deal of patience.\n\nEvery shade still starts the same way: with *one* person, *one* mirror and the wish to see them smile.',
  },
  Solvane: {
    name: 'Solvane',
    folder: 'solvane',
    preview: 'brands/solvane.jpg',
    links: ['Instagram', 'Youtube'],
    description: 'Skincare that follows the rhythm of day and night.',
    story: '## Light, then rest\n\nSolvane pairs a protecting formula for the morning with a repairing one for the evening.',
  },
  Tessaly: {
    name: 'Tessaly',
    folder: 'tessaly',
    preview: 'brands/tessaly.jpg',
    brightness: 'Dark',
    links: ['Instagram', 'Pinterest'],
    description: 'Fragrances composed like letters to a friend.',
    story: '## Twelve notes, no more\n\nThe house writes every perfume with at most twelve notes, so that each can be heard.',
  },
  VantoQuillon: {
    name: 'Vanto Quillon',
    folder: 'vanto-quillon',
    preview: 'brands/vanto-quillon.jpg',
    brightness: 'Dark',
    links: ['Instagram', 'X'],
    description: 'Tailored grooming with a dry sense of humour.',
  },
  Sorelle: {
    name: 'Sorelle',
    folder: 'sorelle',
    preview: 'brands/sorelle.jpg',
    links: ['Instagram', 'Tiktok'],
    description: 'Make-up by three sisters who never agree on the perfect red.',
  },
  Lumeth: {
    name: 'Lumeth',
    folder: 'lumeth',
    preview: 'brands/lumeth.jpg',
    links: ['Instagram', 'Facebook'],
    description: 'Soft light in a jar: highlighters, tints and glow serums.',
  },
  Kelvara: {
    name: 'Kelvara',
    folder: 'kelvara',
    preview: 'brands/kelvara.jpg',
    links: ['Instagram', 'Youtube'],
    description: 'Northern botanicals for skin that meets all weathers.',
  },
  Marrowind: { name: 'Marrowind', preview: 'scenes/garden-steps.jpg', description: 'Candles and room scents that remember the garden.' },
  Tamsel: { name: 'Tamsel', preview: 'textures/silk-folds.jpg', description: 'Hair oils and masks as light as silk.' },
  Brevane: { name: 'Brevane', preview: 'textures/gel-drops.jpg', description: 'Short routines for people with long days.' },
  Pintrove: { name: 'Pintrove', preview: 'products/nail-lacquer.jpg', description: 'Nail lacquers in the colours of a paint box.' },
  Orvex: { name: 'Orvex', preview: 'products/sun-cream.jpg', description: 'Sun care that nobody notices, and everybody needs.' },
  Plainfold: { name: 'Plainfold', preview: 'textures/cream-swirl.jpg', description: 'Five creams, no perfume, no fuss.' },
  Duovisa: {
    name: 'Duovisa',
    preview: 'textures/lipstick-swatches.jpg',
    description: 'Two shades in every case: one for work, one for after.',
  },
  Forgeline: { name: 'Forgeline', preview: 'products/brush-set.jpg', description: 'Brushes and tools made to be handed down.' },
  Rootwell: { name: 'Rootwell', preview: 'scenes/spa-stones.jpg', description: 'Scalp care that starts where hair does.' },
  Shimmerly: { name: 'Shimmerly', preview: 'products/eyeshadow-palette.jpg', description: 'Eyeshadows for evenings that run late.' },
  Ardenvale: { name: 'Ardenvale', preview: 'products/hand-cream.jpg', description: 'Hand and body care from an orchard in the hills.' },
  Castellor: { name: 'Castellor', preview: 'products/perfume-amber.jpg', description: 'Amber, smoke and old libraries.' },
  Navarine: { name: 'Navarine', preview: 'products/toner.jpg', description: 'Sea minerals for clear, calm skin.' },
  Solenne: { name: 'Solenne', preview: 'products/gift-set.jpg', description: 'Gifts that are half the joy to wrap.' },
  Velquist: { name: 'Velquist', preview: 'textures/powder-shades.jpg', description: 'Powders milled so fine that they vanish.' },
  Curaline: {
    name: 'Curaline',
    preview: 'products/cleanser-pump.jpg',
    description: 'Gentle cleansing for skin that objects to everything.',
  },
  Orsolan: { name: 'Orsolan', preview: 'textures/liquid-gold.jpg', description: 'Precious oils for face, hair and hands.' },
  Alembra: { name: 'Alembra', preview: 'products/perfume-blush.jpg', description: 'Small bottles of large flowers.' },
  UlvoZevuriv: { name: 'Ulvo Zevuriv', preview: 'scenes/training-room.jpg', description: 'The house that brings all of them together.' },
};

/**
 * `Object.keys` gives these keys in the order they are written in, and ids and weights follow it.
 * A brand put in the middle moves the ids of all that come after it; one added at the end moves
 * none.
 */
const keys = Object.keys(brands) as BrandKey[];

/** The reference to a brand that other records carry. */
export function brandLabel(key: BrandKey): BrandLabelDto {
  // Ids begin with 1: the second brand, at index 1, gets the id 2. The uuid is looked up by key
  // and doesn't depend on the order.
  return { __typename: 'BrandLabelDTO', id: String(keys.indexOf(key) + 1), uuid: BrandUUID[key], name: brands[key].name };
}

/**
 * The weight is the plain index, so it is one less than the id.
 */
export const brandTeasers: BrandTeaserBff[] = keys.map((key, index) => {
  const { folder, preview } = brands[key];
  // The label has to come first, as it brings a `__typename` of its own, which the line after it
  // replaces. The other way round a teaser would call itself a `BrandLabelDTO`.
  return {
    ...brandLabel(key),
    __typename: 'BrandTeaserBFF',
    type: 'Taxonomy',
    bundle: 'Brand',
    display: 'Teaser',
    language: 'en',
    weight: index,
    logoDark: folder ? picture(`logos/${folder}-dark.png`) : null,
    brandPreview: picture(preview),
  };
});

/** Brand pages, but for their counters, which hang on the content at hand. */
export const brandPages: BrandDetails[] = keys.map((key) => {
  // The defaults stand in for what the table leaves out. `story` has none, because its absence
  // decides further down that there is no gallery.
  const { folder, preview, description, story, brightness = 'Light', links = [] } = brands[key];
  // Previews show the name already, and a banner carries the logo.
  const banner = picture(folder ? (brightness === 'Dark' ? 'textures/silk-night.jpg' : 'heroes/bottles.jpg') : preview);
  // A dark brand with a folder has `textures/silk-night.jpg` as its banner, a light one
  // `heroes/bottles.jpg`, and one without a folder its own preview, the same picture for all three
  // widths. The gallery's id is made from the preview's path, so it differs between brands as long
  // as no two with a story share a preview.
  return {
    ...brandLabel(key),
    __typename: 'BrandDetails',
    description,
    story: story ?? null,
    brightness,
    logo: folder ? { light: picture(`logos/${folder}-light.png`), dark: picture(`logos/${folder}-dark.png`) } : null,
    banners: { desktop: banner, tablet: banner, mobile: banner },
    gallery: story ? [{ __typename: 'MediaContent', id: `${preview} story`, type: 'Image', image: picture(preview) }] : null,
    links: links.map((type, delta) => ({ delta, type, link: `https://${type.toLowerCase()}.example/${key.toLowerCase()}`, title: null })),
  };
});
