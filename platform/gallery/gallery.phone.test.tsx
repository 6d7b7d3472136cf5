import '@/testing/brand';
import { readdirSync } from 'node:fs';
import type { ComponentType } from 'react';
import { renderOnPhone } from '@/testing/phoneScreen';

jest.spyOn(console, 'warn').mockImplementation();

const families = readdirSync(`${__dirname}/families`)
  .map((file) => file.replace('.tsx', ''))
  // Footnotes ask where they stand in the page, which only a real one can tell.
  .filter((name) => name !== 'LongTexts');

test.each(families)('a phone can draw the %s of the gallery', async (name) => {
  const Family = (require(`./families/${name}`) as Record<string, ComponentType>)[name]!;
  const { root } = await renderOnPhone(<Family />);
  expect(root.queryAll(({ type }) => type === 'Text').length).toBeGreaterThan(0);
});
