import { StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/** The distances between things */
export const gaps = { xxs: 4, xs: 8, sm: 12, md: 16, lg: 20, xl: 24, xlg: 32 } as const;

const shadow = (shadowColor: string, height: number, shadowOpacity: number, shadowRadius: number, elevation = 8): ViewStyle => ({
  shadowColor,
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
  elevation,
});

export const commonStyles = StyleSheet.create({
  tileShadow: shadow(colors.primary3, 6, 0.3, 4.65),
  tileShadowSmall: shadow(colors.primary2, 4.5, 0.1, 15.25),
  noTileShadow: shadow(colors.transparent, 0, 0, 0, 0),
  notificationShadow: shadow(colors.primary3, 2, 0.5, 4.65),
  headerBottomBorder: { borderBottomWidth: 1, borderBottomColor: colors.borderDark, ...shadow(colors.primary3, 6, 0.03, 4) },
  headerSize: { width: '100%', height: screenSized({ small: 54, tablet: 75, default: 56 }) },
  headerBackground: { minHeight: 248, paddingBottom: 14 },
  /** A picture behind what its parent holds. In percents, phones would leave out the parent's padding. */
  groundPicture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  lineHeightAlignment: { lineHeight: 0, top: 4 },
});
