/*
 * Builds the paragraph styles that depend on the theme or the screen size. The platform's own
 * entries are spread last, so they override the defaults for the wrapper and the button.
 */
import { type ViewStyle } from 'react-native';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const phoneOrTablet = (phone: number, tablet: number) => screenSized({ default: phone, tablet });

/** The look of a page's paragraphs in its colours */
export function getStyles(themed: Themed) {
  const { imageTextWrapper, button, marginTop, marginBottom } = platformConfigStore.platformStyles.paragraphs;
  // `accentColor` is no view style: it travels inside `style` to the carousel. `marginTop` and
  // `marginBottom` are whole style objects to spread, not numbers.
  return {
    mediaCarousel: { accentColor: themed?.colors?.paginationAccent },
    imageTextWrapper: { marginHorizontal: phoneOrTablet(0, 48), ...imageTextWrapper },
    imageTextPlaceholder: { width: 24 },
    button: { width: 191, marginHorizontal: phoneOrTablet(24, 48), marginBottom: 40, ...button },
    bodyLinkContainer: { paddingBottom: 8 },
    marginTop,
    marginBottom,
    mediaSeparator: { height: 24 },
  } satisfies Record<string, (ViewStyle & { accentColor?: string }) | undefined>;
}

export type ParagraphStyles = ReturnType<typeof getStyles>;
