/*
 * Turns short seeds into full product records, each with a teaser for lists and details for its
 * own page. The seeds are put together once, when the module loads: the featured products, then
 * each brand's range names crossed with its recipes, then a few unfinished records. createProducts
 * walks them in order, and a seed's place in that order decides its id, its age, its turn at
 * varying terms and whether it gets a film or a default collection. The product function builds
 * the terms first, passes them to item for the teaser, and copies values from that teaser into the
 * details so that both agree.
 */
import { basename } from 'node:path';
import type { ProductDetailsBff, ProductFacetField, ProductType, TastingNote } from '../../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../../platform/constants/brands.ts';
import { uuidOf } from '../identity.ts';
import { cycle, daysBefore, item, type Item, type Terms } from '../items.ts';
import { filmLike, pictureMedia, videoMedia } from '../media.ts';
import { picture } from '../pictures.ts';
import { term, type Term, type TermField } from '../terms.ts';
import { featured, ranges } from './ranges.ts';
import { recipes, type Recipe, type RecipeKey } from './recipes.ts';

/**
 * The two related lists are left out of the type because nothing here fills them in.
 */
export type Product = Item & { details: Omit<ProductDetailsBff, 'relatedProducts' | 'relatedLearning'> };

/**
 * The optional fields override what the recipe says. Without a subtitle or an overview, the
 * recipe's own text is used.
 */
type Seed = {
  recipe: Recipe;
  name: string;
  brand?: BrandKey;
  subtitle?: string;
  overview?: string;
  collection?: string;
  importance?: string;
  hasPicture?: boolean;
  /** Nobody has written anything yet. */
  isBare?: boolean;
};

/**
 * The declared return type gives each entry the general Recipe type, whichever key was asked for.
 */
const recipeOf = (key: RecipeKey): Recipe => recipes[key];

/**
 * Order matters: a new entry in the middle moves every later product to another id, date and turn.
 * The 18 featured seeds take ids 1001 to 1018, so the first ZAQ range product gets 1019.
 */
const seeds: Seed[] = [
  ...featured.map((seed) => ({ ...seed, recipe: recipeOf(seed.recipe) })),
  ...Object.entries(ranges).flatMap(([brand, { names, makes }]) =>
    names.flatMap((name) =>
      makes.map((key) => ({ brand: brand as BrandKey, recipe: recipeOf(key), name: `${name} ${recipes[key].noun}` })),
    ),
  ),
  // What a long-lived backend also holds: records that nobody finished.
  { recipe: recipes.handCream, name: 'Sample Hand Cream, unbranded' },
  { recipe: recipes.candle, name: 'Untitled Candle (picture to follow)', brand: 'Marrowind', hasPicture: false },
  { recipe: recipes.giftSet, name: 'Next Season’s Surprise', brand: 'ZAQ', isBare: true, hasPicture: false },
  {
    recipe: recipes.cream,
    name: 'Old Formula Day Cream',
    brand: 'Plainfold',
    overview:
      '<p>Pasted from a <b>text document</b>&nbsp;…</p>\n\n####No space after the signs\n\n* one\n- two\n\n**never closed\n\n| a | table |\n|---|\n| too few | columns | here |\n\n![](missing.jpg)',
  },
];

/**
 * The start time is passed in so that the creation dates are counted back from it, while the seeds
 * stay the same for every call.
 */
export const createProducts = (startedAt: Date): Product[] => seeds.map((seed, place) => product(seed, place, startedAt));

/**
 * Two values of place that differ give two different ids, but they may share a collection, a film
 * or a choice of terms.
 */
function product(seed: Seed, place: number, startedAt: Date): Product {
  const { recipe, name, brand, hasPicture = true } = seed;
  // A seed without a collection gets one only at every fourth place. The division keeps the turn
  // whole: place 8 passes 2 to cycle, place 12 passes 3, and places 9 to 11 get no collection at
  // all.
  const collection = seed.collection ?? (place % 4 === 0 ? cycle(['After Rain', 'Golden Season', 'First Light'], place / 4) : undefined);
  // Spreading a missing value adds no key, so a field without a term is absent rather than an
  // empty list. The later spreads win over a field of the same name from termsOf.
  const terms: Terms = {
    ...termsOf(recipe, place),
    ...(recipe.category && { productCategory: [term('productCategory', recipe.category)] }),
    ...(collection && { collection: [term('collection', collection)] }),
    ...(seed.importance && { importance: [term('importance', seed.importance)] }),
  };
  // A number here, because item and videoMedia take it so; the details carry it as a string.
  const id = 1001 + place;
  // The first picture serves as preview and also selects the film; the second appears only in the
  // gallery and the demonstration.
  const [main, detail] = recipe.pictures;
  // Two conditions must hold for a film: a place divisible by five and an entry in filmLike for
  // the main picture. Otherwise the gallery holds pictures only.
  const film = place % 5 === 0 ? filmLike[main] : undefined;
  // Later places are older: place 0 was created 1 day before the start, place 10 was created 31
  // days before it.
  const listed = item({
    id,
    kind: 'Product',
    name,
    brand,
    subtitle: seed.subtitle ?? recipe.subtitle,
    created: daysBefore(startedAt, place * 3 + 1),
    preview: hasPicture ? pictureMedia(main) : undefined,
    points: 5,
    terms,
    categoryField: 'productCategory',
  });
  const { uuid, bundle, platform, points, category } = listed.teaser;
  // The part that every product has, even one that nobody has written about.
  const head = {
    __typename: 'ProductDetailsBFF' as const,
    id: String(id),
    uuid,
    name,
    sourceName: name,
    bundle,
    brand: listed.teaser.brand,
    category,
    collection: listed.teaser.collection,
    platform,
    points,
    commentCount: 0,
  };
  // A bare product stops here, with no summary, questions or resources, so readers of the details
  // must cope with those being absent.
  if (seed.isBare) return { ...listed, details: head };
  // Generated tasting notes are only for fragrances whose recipe brings no notes of its own, so
  // the two never appear together.
  const isFragrance = recipe.category === 'Fragrance';
  return {
    ...listed,
    details: {
      ...head,
      summary: {
        overview: seed.overview ?? recipe.overview,
        highlights: recipe.highlights ?? [],
        help: recipe.help ?? null,
        usage: recipe.usage,
        notes: recipe.notes ?? null,
        candleSizes: recipe.candleSizes ?? null,
        gallery: [
          ...(hasPicture ? [pictureMedia(main), pictureMedia(detail)] : []),
          ...(film ? [videoMedia(id, `${name} in motion`, film)] : []),
        ],
        importance: listed.teaser.importance,
        types: productTypes(terms),
        tastingNotes: isFragrance && !recipe.notes ? tastingNotes(terms) : null,
      },
      howToDemo: recipe.steps
        ? {
            text: `A demonstration takes **two minutes**. Let your client hold the ${recipe.noun.toLowerCase()} first.`,
            steps: recipe.steps,
            media: recipe.steps.map((_, step) => pictureMedia(`demos/${basename(step % 2 ? main : detail)}`)),
          }
        : null,
      ingredients: recipe.keyIngredients
        ? { keyIngredients: recipe.keyIngredients, overview: 'The full list stands on the pack and changes with every improvement.' }
        : null,
      faq: [
        { question: recipe.question[0], answer: recipe.question[1] },
        { question: 'Is it tested on animals?', answer: 'No, and neither are its ingredients.' },
      ],
      resources: [
        { __typename: 'AdditionalResource', id: `${id}-guide`, name: 'Product guide (PDF)', url: '/documents/product-guide.pdf' },
      ],
      drawers:
        brand === 'ZAQ' ? [{ title: 'From the make-up artist', text: '“Do half the face first. The other half sells itself.”' }] : [],
      footnotes: recipe.help ? 'Results as described by 42 people who used the product every day for four weeks.' : null,
    },
  };
}

/** Products of one form take turns at the values that may differ, so that filters tell them apart. */
function termsOf(recipe: Recipe, place: number): Terms {
  // A plain string in a recipe's terms holds for every product of that form; a nested list gives
  // one of its values, picked by place.
  return Object.fromEntries(
    Object.entries(recipe.terms).map(([field, names]) => {
      // The set drops doubles: if a fixed 'Rose' stands beside a list whose turn also falls on
      // 'Rose', the product gets that term once.
      const chosen = new Set(names.map((name) => (typeof name === 'string' ? name : cycle(name, place))));
      return [field, [...chosen].map((name) => term(field as TermField, name))];
    }),
  );
}

/**
 * Pairs the type name that the API uses with the key under which the terms are kept. The order
 * here is the order of the types in the summary.
 */
const typeFields: [ProductFacetField, TermField][] = [
  ['FragranceFamily', 'fragranceFamily'],
  ['FragranceType', 'fragranceType'],
  ['FragranceFlavor', 'fragranceFlavor'],
  ['SkinType', 'skintype'],
  ['ConsumerConcern', 'consumerConcern'],
];

/**
 * A product without terms in one of these fields contributes nothing for it. The id and uuid are
 * the term's own, so a type can be matched with the term it came from.
 */
const productTypes = (terms: Terms): ProductType[] =>
  typeFields.flatMap(([productType, field]) =>
    (terms[field] ?? []).map(({ id, uuid, name }) => ({ __typename: 'ProductType', id, uuid, name, sourceName: name, productType })),
  );

/**
 * The keys are names of fragranceFlavor terms. A flavour that comes first or second in a product
 * needs an entry here, because note looks it up without a fallback.
 */
const notes: Record<string, [description: string, picture: string]> = {
  Vanilla: ['Warm and round, with a little smoke.', 'textures/cream-swirl.jpg'],
  Rose: ['Petals at seven in the morning.', 'textures/silk-folds.jpg'],
  Fig: ['Green leaf first, sweet fruit later.', 'scenes/garden-steps.jpg'],
  Bergamot: ['The sparkle of the first minute.', 'textures/gel-drops.jpg'],
  Cedar: ['Dry wood, freshly sharpened.', 'textures/liquid-gold.jpg'],
  Jasmine: ['White flowers after dark.', 'textures/silk-night.jpg'],
};

/**
 * The first two flavours become top and heart, further ones are ignored, and the base is Cedar
 * every time. With Rose as the only flavour, the top is Rose, the heart is null and the base is
 * Cedar.
 */
function tastingNotes(terms: Terms) {
  const [top, heart] = terms.fragranceFlavor ?? [];
  return { top: top ? note(top) : null, heart: heart ? note(heart) : null, base: note(term('fragranceFlavor', 'Cedar')) };
}

/**
 * The uuid is derived from the name alone, with nothing of the product in it, while the id is
 * taken over from the term.
 */
function note({ id, name }: Term): TastingNote {
  const [description, image] = notes[name]!;
  return {
    __typename: 'TastingNote',
    id,
    uuid: uuidOf(`tasting note ${name}`),
    name,
    bundle: 'TastingNote',
    description,
    image: picture(image),
  };
}
