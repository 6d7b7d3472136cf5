import type { ViewStyle } from 'react-native';
import { colors } from '@/app/brand/colors';

export const capitalize = { textTransform: 'capitalize' } as const;

export const tileShadow: ViewStyle = {
  shadowColor: colors.primary3,
  shadowOffset: { width: 0, height: 6 },
  shadowOpacity: 0.3,
  shadowRadius: 4.65,
  elevation: 8,
};

export const tileShadowSmall: ViewStyle = {
  shadowColor: colors.primary2,
  shadowOffset: { width: 0, height: 4.5 },
  shadowOpacity: 0.1,
  shadowRadius: 15.25,
  elevation: 8,
};

export const noTileShadow: ViewStyle = {
  shadowColor: colors.transparent,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0,
  shadowRadius: 0,
  elevation: 0,
};
