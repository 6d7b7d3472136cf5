import '@/testing/brand';
import { renderHook } from '@testing-library/react';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useColorTheme } from './useColorTheme';

const themeOf = (brand: string, screen: ThemeScreenID) => renderHook(() => useColorTheme(brand, screen, (theme) => theme)).result.current;

test('a brand without a theme of its own takes that of the umbrella brand', () => {
  const { SPP, SocialAssetsDetails } = ThemeScreenID;
  expect(themeOf('any', SPP).themed).toBe((platformConfigStore.platformColorThemes as object[])[SPP]);
  expect(themeOf('any', SocialAssetsDetails)).toMatchObject({ themed: undefined, styles: undefined });

  const [own, umbrella] = [{ colors: { background: '#111111' } }, { colors: { background: '#222222' } }];
  Object.assign(platformConfigStore, {
    applicationType: { isMonobrand: false, isMultibrand: true },
    platformColorThemes: { [SPP]: { own, [BrandUUID.UlvoZevuriv]: umbrella } },
  });
  expect([themeOf('own', SPP).themed, themeOf('other', SPP).styles, themeOf('own', SocialAssetsDetails).themed]).toEqual([
    own,
    umbrella,
    {},
  ]);
});
