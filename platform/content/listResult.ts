type Page<Item> = { items?: readonly Item[] | null; meta?: { total: number } | null };

/** A page of a list, as carousels and listings take it */
export const toListResult = <Item>(page: Page<Item> | null | undefined) => ({
  lessons: page?.items ?? [],
  totalCount: page?.meta?.total,
});

export const warnOfFailure = (error: unknown): void => console.warn(JSON.stringify(error));
