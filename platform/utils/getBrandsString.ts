export const getBrandsString = (brands: readonly { name?: string | null }[]): string => brands.map(({ name }) => name).join(', ');
