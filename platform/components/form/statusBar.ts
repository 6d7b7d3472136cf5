import type { StatusBarStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { StatusBarType } from '@/platform/config/types/constants/values';

export type StatusBarParams = { type?: StatusBarType; background?: string };

const frame = platformConfigStore.platformStyles.form['scroll-view'];
export const defaultStatusBarParams: StatusBarParams = frame['default-status-bar-params'];
export const defaultFloatingStatusBarParams: StatusBarParams = frame['default-floating-status-bar-params'] ?? {};

/** The first word of a type is the colour of the phone's icons, the rest tells what lies behind them. */
export const statusBarStyleMap: Record<StatusBarType, StatusBarStyle> = {
  'white-gradient': 'light-content',
  'black-gradient': 'dark-content',
  'white-background': 'light-content',
  'black-background': 'dark-content',
  'black-white': 'dark-content',
};

/** The ground behind the phone's icons, for the types that have one */
export function statusBarGround({ type, background }: StatusBarParams): string | undefined {
  if (type === 'white-background') return background ?? colors.blackAbsolute;
  if (type === 'black-background') return background ?? defaultStatusBarParams.background;
  if (type === 'black-white') return defaultStatusBarParams.background;
  return undefined;
}

/** What content that runs up under the phone's status bar leaves free */
export function useStatusBarStyles(type = defaultStatusBarParams.type) {
  const { top } = useSafeAreaInsets();
  if (!type || !(type in statusBarStyleMap)) return undefined;
  const space = type.endsWith('gradient') ? top : 0;
  return { marginTop: space, paddingTop: space };
}

type TypesByKey = Partial<Record<string, StatusBarType>>;

/** The status bar of a page about one brand's item */
export function useDetailsStatusBar(themed: Themed, key?: string | null, overrides?: TypesByKey, defaultType?: StatusBarType) {
  const configured = platformConfigStore.platformConstants['status-bar'];
  const type = overrides?.[key ?? ''] || configured?.type?.[key ?? ''] || (defaultType ?? configured?.defaultType);
  const background = key ? themed?.colors?.brandStatementBackground : colors.primaryWhite;
  return { statusBarParams: { type, background }, statusBarStyles: useStatusBarStyles(type) };
}
