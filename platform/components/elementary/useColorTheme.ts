import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { BrandScreenThemes, ColorTheme, ScreenThemes } from '@/platform/config/types/themes';
import { BrandUUID } from '@/platform/constants/brands';
import type { ThemeScreenID } from '@/platform/constants/screens';

/** Absent where the build does not theme the screen */
export type Themed = Partial<ColorTheme> | undefined;

type StyleFactory<Styles> = (themed: Themed, palette: typeof colors) => Styles;

function themeOf(brandUuid: string | null | undefined, screen: ThemeScreenID): Themed {
  const { applicationType, platformColorThemes } = platformConfigStore;
  if (applicationType.isMonobrand) return (platformColorThemes as ScreenThemes)[screen];
  const brands = (platformColorThemes as BrandScreenThemes)[screen];
  return brands?.[brandUuid ?? ''] ?? brands?.[BrandUUID.UlvoZevuriv] ?? {};
}

export const useOnlyColorTheme = (brandUuid: string | null | undefined, screen: ThemeScreenID) => ({
  themed: themeOf(brandUuid, screen),
  colors,
});

/** The colours of a page: the brand's own, or those of the umbrella brand */
export function useColorTheme<Styles = undefined>(
  brandUuid: string | null | undefined,
  screen: ThemeScreenID,
  createStyles?: StyleFactory<Styles>,
) {
  const { themed } = useOnlyColorTheme(brandUuid, screen);
  return { styles: createStyles?.(themed, colors) as Styles, themed, colors };
}

export const useThemedStyles = <Styles>(createStyles: StyleFactory<Styles>, themed: Themed) => ({
  styles: createStyles(themed, colors),
  colors,
});
