/** People's locations are countries and, without a place above them, the regions that those lie in. */
export const isRegion = ({ parent }: { parent?: string | null }): boolean => parent === '0';
