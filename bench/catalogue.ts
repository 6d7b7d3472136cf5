import type { State } from '../backend/state.ts';

type Products = State['content']['products'];

/** Adds as many products as asked for, each like one of the given ones, but with a page of its own. Gives what is new. */
export function addProducts(products: Products, count: number, models: Products = products): Products {
  const own = [...models];
  const first = products.length;
  for (let place = first; place < first + count; place++) {
    const { teaser, details, ...product } = own[place % own.length]!;
    const identity = { id: String(1_000_000 + place), uuid: `copy-${place}` };
    products.push({ ...product, teaser: { ...teaser, ...identity }, details: { ...details, ...identity } });
  }
  return products.slice(first);
}
