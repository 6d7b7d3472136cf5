import type { DropdownOption } from './DropdownContext';

const SEPARATOR = '|';

/** The ids in a field's value, which holds them in one text */
export const extractDropdownIds = (value?: string | null): string[] => value?.split(SEPARATOR).filter(Boolean) ?? [];

export const prepareData = (options: readonly Pick<DropdownOption, 'id'>[]): string => options.map(({ id }) => id).join(SEPARATOR);

export const getSelectedOptionNames = (ids: readonly string[], options: readonly DropdownOption[] = []): string[] =>
  options.filter(({ id }) => ids.includes(id)).map(({ name }) => name);
