/*
 * Holds the data from which the product list is grown: single featured products, written out one
 * by one, and for each brand a set of range names with the recipes it makes. The product module
 * turns each featured entry into one product and multiplies names by recipes for the rest, so
 * Solvane's two names and four recipes give eight products. It takes the featured list first and
 * then the brands as they are written here. Since ids follow from that order, moving or inserting
 * an entry changes the ids of all products after it.
 */
import type { BrandKey } from '../../../platform/constants/brands.ts';
import type { RecipeKey } from './recipes.ts';

/**
 * One hand-written product. The product module copies these fields as they are and swaps only the
 * recipe key for the recipe itself. There is no field here for a missing picture or a bare record,
 * so every featured product has pictures and full details.
 */
type Highlight = {
  /**
   * Several entries may share a brand, and a brand in this list can also have ranges below, as ZAQ
   * does; its products then come from both.
   */
  brand: BrandKey;
  /**
   * A key rather than the recipe itself, so that this data needs nothing but the type from the
   * recipes. Whatever an entry leaves out, such as the pictures or the usage text, comes from the
   * recipe behind this key.
   */
  recipe: RecipeKey;
  /**
   * The full name, used exactly as written. Names in the ranges work differently: there the
   * recipe's noun is added after a space, so they must read well in front of it.
   */
  name: string;
  /**
   * Without one, the recipe's subtitle is shown, as happens for 'Opening Night Gift Set'.
   */
  subtitle?: string;
  /**
   * Markdown, with asterisks for emphasis. Only three entries bring their own text; the others
   * show the overview of their recipe, which they share with all products of that form.
   */
  overview?: string;
  /**
   * Leaving this out does not always mean no collection: at a place divisible by four, counted
   * from zero, the product module assigns one. So 'Standing Ovation Mascara' at place 8 receives
   * one, while 'Soft Focus Foundation' at place 7 stays without.
   */
  collection?: string;
  /**
   * Has no default, unlike the collection: without it the product simply carries no importance
   * term. Products that come from the ranges never have one.
   */
  importance?: string;
};

/** The products that people see first, in the order in which they are featured. */
export const featured: Highlight[] = [
  {
    brand: 'ZAQ',
    recipe: 'lipstick',
    name: 'Encore Lipstick',
    subtitle: 'The red that gets asked about',
    overview:
      'The lipstick that began it all: **beeswax, rose oil and a great deal of pigment**. Encore gives full colour in one stroke and still feels like a balm at the end of a long shift.',
    collection: 'Velvet Hour',
    importance: 'Bestseller',
  },
  {
    brand: 'Solvane',
    recipe: 'serum',
    name: 'Daybreak Serum',
    subtitle: 'Three drops before the first coffee',
    overview:
      'Solvane’s morning half of the day-and-night pair. Daybreak **fills skin with water** and defends it against city air, so that it looks awake before you are.',
    collection: 'First Light',
    importance: 'Must know',
  },
  {
    brand: 'ZAQ',
    recipe: 'palette',
    name: 'Nine Lives Eyeshadow Palette',
    subtitle: 'Eight shades, and every one gets used',
    collection: 'Velvet Hour',
    importance: 'New',
  },
  {
    brand: 'Tessaly',
    recipe: 'parfum',
    name: 'Letter to Iris Eau de Parfum',
    subtitle: 'Written in iris, signed in amber',
    overview:
      'A perfume like a letter that took years to write. It greets with fig leaf, confides in *iris and jasmine*, and ends on a warm page of **amber and cedar**.',
    importance: 'Bestseller',
  },
  { brand: 'ZAQ', recipe: 'gloss', name: 'Afterglow Lip Gloss', subtitle: 'Light, bottled', collection: 'After Rain', importance: 'New' },
  {
    brand: 'Kelvara',
    recipe: 'cream',
    name: 'Northshore Day Cream',
    subtitle: 'For skin that meets all weathers',
    collection: 'First Light',
  },
  { brand: 'ZAQ', recipe: 'blush', name: 'Second Act Blush', subtitle: 'The glow of good news', collection: 'Garden Party' },
  { brand: 'Lumeth', recipe: 'foundation', name: 'Soft Focus Foundation', subtitle: 'Skin, only kinder', importance: 'Must know' },
  { brand: 'ZAQ', recipe: 'mascara', name: 'Standing Ovation Mascara', subtitle: 'Up, and up to stay', importance: 'Bestseller' },
  {
    brand: 'Sorelle',
    recipe: 'lipTrio',
    name: 'Three Sisters Lip Wardrobe',
    subtitle: 'They never agreed on one red',
    collection: 'Garden Party',
  },
  {
    brand: 'Marrowind',
    recipe: 'candle',
    name: 'Orchard Gate Candle',
    subtitle: 'Wet leaves and one ripe apple',
    collection: 'After Rain',
  },
  { brand: 'ZAQ', recipe: 'brushes', name: 'Rehearsal Brush Set', subtitle: 'Five brushes, no stage fright' },
  { brand: 'VantoQuillon', recipe: 'toilette', name: 'Inside Pocket Eau de Toilette', subtitle: 'Bergamot, pressed and folded' },
  { brand: 'ZAQ', recipe: 'lacquer', name: 'Curtain Call Nail Lacquer', subtitle: 'Applause in your hands', collection: 'Golden Season' },
  { brand: 'Solvane', recipe: 'nightBalm', name: 'Nightfall Balm', subtitle: 'The evening half of the pair', importance: 'New' },
  { brand: 'ZAQ', recipe: 'powder', name: 'Hush Setting Powder', subtitle: 'Quiet skin under bright lights' },
  { brand: 'ZAQ', recipe: 'foundation', name: 'Understudy Foundation', subtitle: 'Ready when you need it' },
  { brand: 'ZAQ', recipe: 'giftSet', name: 'Opening Night Gift Set', collection: 'Golden Season', importance: 'New' },
];

/** Each brand's range names and what it makes of them. */
export const ranges: Record<BrandKey, { names: string[]; makes: RecipeKey[] }> = {
  ZAQ: { names: ['Matinée', 'Spotlight', 'Backstage'], makes: ['lipstick', 'gloss', 'palette', 'blush', 'mascara', 'lacquer'] },
  Solvane: { names: ['Meridian', 'Dusk'], makes: ['cream', 'cleanser', 'toner', 'sunCream'] },
  Tessaly: { names: ['Letter to Rose', 'Letter to Noor'], makes: ['parfum', 'toilette', 'candle'] },
  VantoQuillon: { names: ['Cuff', 'Lapel'], makes: ['cleanser', 'cream', 'parfum'] },
  Sorelle: { names: ['Eldest', 'Middle', 'Youngest'], makes: ['lipstick', 'blush'] },
  Lumeth: { names: ['Halo', 'Lantern'], makes: ['serum', 'powder', 'blush'] },
  Kelvara: { names: ['Fjord', 'Heather'], makes: ['serum', 'nightBalm', 'handCream'] },
  Marrowind: { names: ['Greenhouse', 'Woodshed', 'Wild Mint'], makes: ['candle'] },
  Tamsel: { names: ['Ribbon', 'Loose'], makes: ['hairOil', 'hairMask', 'scalpSerum'] },
  Brevane: { names: ['Two Minute'], makes: ['cleanser', 'serum', 'cream', 'sunCream'] },
  Pintrove: { names: ['Poppy', 'Cobalt', 'Moss', 'Apricot', 'Plum'], makes: ['lacquer'] },
  Orvex: { names: ['Zenith', 'Shoreline'], makes: ['sunCream', 'bodyOil'] },
  Plainfold: { names: ['Number One', 'Number Two'], makes: ['cream', 'handCream'] },
  Duovisa: { names: ['Nine to Five', 'Five to Nine'], makes: ['lipTrio', 'palette'] },
  Forgeline: { names: ['Apprentice', 'Journeyman', 'Master'], makes: ['brushes'] },
  Rootwell: { names: ['Deep', 'Calm'], makes: ['scalpSerum', 'hairMask'] },
  Shimmerly: { names: ['Last Train', 'Rooftop'], makes: ['palette', 'gloss'] },
  Ardenvale: { names: ['Plum Orchard', 'Hill Honey'], makes: ['handCream', 'bodyOil'] },
  Castellor: { names: ['Reading Room', 'Ember'], makes: ['parfum', 'candle'] },
  Navarine: { names: ['Low Tide', 'Salt'], makes: ['toner', 'serum'] },
  Solenne: { names: ['Thank You', 'Just Because', 'Congratulations'], makes: ['giftSet'] },
  Velquist: { names: ['Whisper', 'Feather'], makes: ['powder', 'foundation'] },
  Curaline: { names: ['Gentle', 'Gentler'], makes: ['cleanser', 'toner'] },
  Orsolan: { names: ['Saffron', 'Camellia'], makes: ['bodyOil', 'hairOil'] },
  Alembra: { names: ['Peony', 'Magnolia', 'Sweet Pea'], makes: ['toilette'] },
  UlvoZevuriv: { names: ['House'], makes: ['giftSet', 'candle'] },
};
