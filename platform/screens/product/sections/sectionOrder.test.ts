/*
 * Checks which sections a product gets and in what order, by category and by what its summary
 * holds. The brand import should stay first: imports run in order, and the sections read the
 * platform config as they load.
 */
import '@/testing/brand';
import { CategoryUUID } from '@/platform/constants/categories';
import type { Product } from '@/platform/screens/product/ProductContext';
import { getSections } from './sectionOrder';

/**
 * Each type has a name, since the fragrance family is shown only with one. No concern is among
 * them, so the skin type alone brings up whoisfor.
 */
const types = ['FragranceFamily', 'FragranceFlavor', 'SkinType'].map((productType) => ({ productType, name: productType }));
/**
 * Notes and tasting notes are both filled, yet a fragrance must list tasting-notes once. An empty
 * object is enough for a note to count as present.
 */
const full = {
  overview: 'text',
  highlights: ['text'],
  help: 'text',
  usage: 'text',
  notes: 'text',
  candleSizes: '',
  tastingNotes: { heart: {} },
  types,
};
const care = ['overview', 'highlights', 'help', 'whoisfor', 'usage'];

test.each<[keyof typeof CategoryUUID | undefined, object, string[]]>([
  ['Fragrance', full, ['overview', 'fragrance-type', 'fragrance-family', 'usage', 'tasting-notes']],
  ['Fragrance', { tastingNotes: { heart: {} } }, ['tasting-notes']],
  ['Fragrance', { tastingNotes: { heart: null }, types: [{ productType: 'FragranceFamily', name: '' }] }, []],
  ['Home', full, ['overview', 'fragrance-family', 'usage', 'candle-sizes']],
  ['BathAndBody', full, ['overview', 'highlights', 'help', 'fragrance-family', 'usage']],
  ['Makeup', full, care],
  ['Skincare', { ...full, highlights: [], help: '' }, ['overview', 'whoisfor', 'usage']],
  [undefined, full, ['overview', 'fragrance-type', 'highlights', 'help', 'fragrance-family', 'whoisfor', 'usage']],
])('of the category %s and %j the page shows %j', (category, summary, suffixes) => {
  // Without a category the product has to fall back to the general order.
  const product = { category: category && { uuid: CategoryUUID[category] }, summary } as Product;
  expect(getSections(product).map(({ suffix }) => suffix.slice(1))).toEqual(suffixes);
});
