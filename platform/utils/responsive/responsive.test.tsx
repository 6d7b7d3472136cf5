import { act, renderHook } from '@testing-library/react';
import * as React from 'react';

type Size = readonly [width: number, height: number];

const turn = ([width, height]: Size) =>
  act(() => {
    Object.assign(window, { innerWidth: width, innerHeight: height });
    window.dispatchEvent(new Event('resize'));
  });

/** The screen class is fixed once per process, so every screen loads the helpers afresh. */
const onScreen = (size: Size) => {
  turn(size);
  jest.resetModules();
  jest.doMock('react', () => React);
  const helpers = {
    ...(require('./OrientationContext') as typeof import('./OrientationContext')),
    ...(require('./screenConstants') as typeof import('./screenConstants')),
    ...(require('./screenSized') as typeof import('./screenSized')),
    ...(require('./useListingConfigs') as typeof import('./useListingConfigs')),
    ...(require('./useScreenOriented') as typeof import('./useScreenOriented')),
    ...(require('./useSourceSelector') as typeof import('./useSourceSelector')),
  };
  const { platformConfigStore } = require('@/platform/config/store') as typeof import('@/platform/config/store');
  const read = <T,>(hook: () => T) => renderHook(hook, { wrapper: helpers.OrientationContextProvider }).result;
  return { ...helpers, platformConfigStore, read };
};

const screens = { small: [320, 568], phone: [390, 844], lyingPhone: [844, 390], tablet: [768, 1024], lowTablet: [1000, 700] } as const;

test.each([
  ['small', { default: 1 }, 1],
  ['tablet', { default: 1 }, 1],
  ['small', { small: 0, default: 24 }, 0],
  ['small', { small: undefined, default: 24 }, undefined],
  ['phone', { small: 0, medium: 5, default: 24, tablet: 8 }, 5],
  ['lyingPhone', { small: 0, default: 24, tablet: 8 }, 24],
  ['tablet', { default: 24, tablet: 8 }, 8],
  ['tablet', { default: 24, tablet: 8, custom: { condition: false, value: 2 } }, 8],
] as const)('on a %s screen, %j gives %p', (screen, choice, value) => {
  expect(onScreen(screens[screen]).screenSized<number | undefined>(choice)).toBe(value);
});

test('a custom value wins on a low tablet', () => {
  const { screenSized, IS_SCREEN_HEIGHT_LESS_720 } = onScreen(screens.lowTablet);
  expect(screenSized({ tablet: 8, default: 64, custom: { condition: IS_SCREEN_HEIGHT_LESS_720(), value: 24 } })).toBe(24);
});

test('the listing grid follows a tablet that turns', () => {
  const { read, useListingConfigs } = onScreen(screens.tablet);
  const grid = read(useListingConfigs);
  expect(grid.current).toMatchObject({ numColumns: 2, listItemStyle: { maxWidth: 328 } });
  turn([1024, 768]);
  expect(grid.current).toMatchObject({ numColumns: 3, listItemStyle: { maxWidth: 304 } });
});

test('a phone lists one column of full width', () => {
  const { read, useListingConfigs } = onScreen(screens.lyingPhone);
  expect(read(useListingConfigs).current).toMatchObject({
    numColumns: 1,
    listItemStyle: { maxWidth: '100%' },
    columnWrapperStyle: undefined,
  });
});

test.each([
  ['phone', 'Gem', 'Gem'],
  ['lyingPhone', 'Gem', 'GemXL'],
  ['tablet', 'Gem', 'GemM'],
  ['tablet', 'Plain', 'Plain'],
  ['lyingPhone', 'Plain', 'Plain'],
] as const)('a %s shows for %s the picture %s', (screen, name, picture) => {
  const { platformConfigStore, read, useSourceSelector } = onScreen(screens[screen]);
  const pictures = Object.fromEntries(['Gem', 'GemM', 'GemXL', 'Plain'].map((key) => [key, { uri: key }]));
  platformConfigStore.platformPNGType = pictures as typeof platformConfigStore.platformPNGType;
  expect(read(() => useSourceSelector(name)).current.source).toEqual({ uri: picture });
});
