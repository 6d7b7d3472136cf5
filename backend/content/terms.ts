/*
 * Builds the fixed vocabulary that content is sorted under. Seeds, written as bare names or small
 * objects, are grown once at load into a flat list of terms for each facet field, with ids, uuids
 * and links from child to parent. Lookups by name hand out those same shared objects, so a change
 * to one shows wherever it is used. Kinds of content become terms on demand instead, with an id
 * made from the kind's name.
 */
import { snakeCase } from 'es-toolkit';
import { CategoryUUID, ResourceCategory } from '../../platform/constants/categories.ts';
import { getItemKind, isVirtualEventBundle, type itemKinds } from '../../platform/content/bundles.ts';
import { uuidOf } from './identity.ts';

/** A value that content is sorted under: a category, a topic, a skin type. */
export type Term = { id: string; uuid?: string; name: string; translationKey?: string; description?: string; parent?: Term };

/**
 * A bare string is short for an object with just a name. Children are names only, so the tree has
 * at most two levels and a child brings no uuid or description of its own.
 */
type Seed = string | { name: string; uuid?: string; description?: string; children?: string[] };

/**
 * Reads `ResourceCategory` backwards, from a kind to the uuid that is its key. A kind that is not
 * in there gives undefined.
 */
const materialUuid = (kind: string) => Object.keys(ResourceCategory).find((uuid) => ResourceCategory[uuid] === kind);

/** By the facet field under which listings offer them. */
const seeds = {
  productCategory: [
    { name: 'Makeup', uuid: CategoryUUID.Makeup, description: 'Colour for lips, eyes, cheeks and nails.' },
    { name: 'Skincare', uuid: CategoryUUID.Skincare, description: 'From the first cleanse to the last drop of oil.' },
    { name: 'Fragrance', uuid: CategoryUUID.Fragrance, description: 'Perfumes to introduce, compare and remember.' },
    { name: 'Haircare', uuid: CategoryUUID.Haircare, description: 'Care that begins at the scalp.' },
    { name: 'Bath & Body', uuid: CategoryUUID.BathAndBody, description: 'Small luxuries for hands, shoulders and heels.' },
    { name: 'Home', uuid: CategoryUUID.Home, description: 'Candles and scents for the rooms people come back to.' },
    { name: 'Brushes & Tools', uuid: CategoryUUID.BrushesAndTools, description: 'What turns a good product into a good result.' },
  ],
  collection: ['First Light', 'Velvet Hour', 'Garden Party', 'After Rain', 'Golden Season'],
  lessonCategory: ['Product knowledge', 'Selling skills', 'Artistry', 'Skin science', 'Service', 'Fragrance school'],
  topics: ['Skin', 'Colour', 'Scent', 'Service', 'Ingredients', 'Seasonal', 'Sustainability'],
  articleCategory: ['News', 'Trends', 'Behind the scenes', 'How to'],
  videoCategory: [
    { name: 'How to', description: 'Techniques, step by step.' },
    { name: 'At the counter', description: 'Conversations worth copying.' },
    { name: 'Meet the makers', description: 'The people behind the products.' },
    { name: 'Looks', description: 'Finished faces and how they came about.' },
  ],
  resourceCategory: ['Product guides', 'Selling tools', 'Visuals', 'Launch kits'],
  resourceMaterials: ['Image', 'Video', 'PDF', 'Audio', 'Spreadsheet'].map((name) => ({ name, uuid: materialUuid(name) })),
  clientelingCategory: [
    { name: 'Say hello', description: 'A first message to a new client.' },
    { name: 'New arrivals', description: 'Pictures and words for what has just come in.' },
    { name: 'Season’s greetings', description: 'A reason to write, four times a year.' },
  ],
  consumer: [
    { name: 'The curious beginner', description: 'Wants three products and a little courage.' },
    { name: 'The gift seeker', description: 'Knows the person, not the product.' },
    { name: 'The loyal regular', description: 'Comes for one thing and stays for the advice.' },
    { name: 'The ingredient reader', description: 'Turns every box around, and is right to.' },
  ],
  sellingTips: ['Open the conversation', 'Find the need', 'Show, don’t tell', 'Close with care'],
  leadership: ['Coach your team', 'Plan the month', 'Welcome new colleagues'],
  importance: ['New', 'Bestseller', 'Must know'],
  duration: ['Up to 10 minutes', '10 to 20 minutes', 'More than 20 minutes'],
  makeupType: [
    { name: 'Lips', children: ['Lipstick', 'Lip gloss'] },
    { name: 'Eyes', children: ['Mascara', 'Eyeshadow'] },
    { name: 'Face', children: ['Foundation', 'Blush', 'Powder'] },
    { name: 'Nails', children: ['Nail lacquer'] },
  ],
  skincareType: ['Serum', 'Moisturiser', 'Night care', 'Cleanser', 'Toner', 'Sun care'],
  fragranceType: ['Eau de parfum', 'Eau de toilette'],
  fragranceFamily: ['Amber', 'Floral', 'Woody', 'Citrus', 'Green'],
  fragranceFlavor: ['Vanilla', 'Rose', 'Fig', 'Bergamot', 'Cedar', 'Jasmine'],
  haircareType: ['Hair oil', 'Hair mask', 'Scalp serum'],
  hairtype: ['Fine', 'Thick', 'Curly', 'Coloured'],
  homeType: ['Candle', 'Room mist'],
  bathbodyType: ['Hand cream', 'Body oil', 'Shower gel'],
  brushesTools: ['Face brushes', 'Eye brushes'],
  skintype: ['Dry', 'Normal', 'Combination', 'Oily', 'Sensitive'],
  skintone: ['Fair', 'Medium', 'Tan', 'Deep'],
  consumerConcern: ['Dullness', 'Dryness', 'Fine lines', 'Redness', 'Uneven tone', 'Large pores'],
  preferredIngredient: ['Hyaluronic acid', 'Vitamin C', 'Ceramides', 'Rose water', 'Squalane', 'Niacinamide'],
  wearTime: ['8 hours', '12 hours', 'All day'],
  finish: ['Matte', 'Satin', 'Dewy', 'Shimmer'],
  coverage: ['Sheer', 'Medium', 'Full'],
  formulation: ['Cream', 'Liquid', 'Gel', 'Oil', 'Powder', 'Balm'],
  freeOf: ['Perfume', 'Alcohol', 'Mineral oil'],
  usage: ['Morning', 'Evening', 'Travel'],
} satisfies Record<string, Seed[]>;

/**
 * `satisfies` keeps the exact keys of the seeds, so this is a union of the field names and a
 * misspelt field does not compile.
 */
export type TermField = keyof typeof seeds;

/**
 * Each field starts its ids at a hundred times its place: `productCategory` at 100, `collection`
 * at 200. More than a hundred terms in one field would run into the ids of the next, and a field
 * inserted in the middle moves the ids of those behind it.
 */
export const terms = Object.fromEntries(
  Object.entries(seeds).map(([field, names], index) => [field, grow(field, names, 100 * (index + 1))]),
) as Record<TermField, Term[]>;

/** Parents stand before their children. */
function grow(field: string, names: Seed[], first: number): Term[] {
  const found: Term[] = [];
  const add = ({ name, ...rest }: Omit<Term, 'id'>) => {
    // The id is taken before the push, so the first term gets `first` itself. `rest` is spread
    // last so that a uuid given in the seed replaces the derived one.
    const term = { id: String(first + found.length), uuid: uuidOf(`${field} ${name}`), name, ...rest };
    found.push(term);
    return term;
  };
  // For `makeupType`, the fifteenth field, Lips becomes 1500, Lipstick 1501, Lip gloss 1502 and
  // Eyes 1503.
  for (const seed of names) {
    // `children` is taken out here so that it does not end up as a property of the term.
    const { children = [], ...own } = typeof seed === 'string' ? { name: seed } : seed;
    const parent = add(own);
    // A child points to the very object that stands in the list, not to a copy or an id.
    for (const name of children) add({ name, parent });
  }
  return found;
}

/**
 * Children are found as well as parents, since the list is flat. The name must match exactly,
 * capitals included; an unknown one throws, so a typing error shows where it is made and not later
 * as an undefined term.
 */
export function term(field: TermField, name: string): Term {
  const found = terms[field].find((one) => one.name === name);
  if (!found) throw new Error(`No ${field} is called ${name}`);
  return found;
}

export type Kind = keyof typeof itemKinds | 'Microlearning';

/** A kind of content as facets list it: under the name by which the app knows its label */
export function kindTerm(kind: Kind): Term {
  // Virtual events share one id whatever their bundle. Other names go to snake case, as
  // `snakeCase` makes `microlearning` of `Microlearning`.
  const id = isVirtualEventBundle(kind) ? 'webinar_event' : snakeCase(kind);
  return { id, name: id, translationKey: getItemKind(kind)?.groupTitle };
}
