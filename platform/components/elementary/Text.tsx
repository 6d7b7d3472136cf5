import { Children, type ComponentProps, type KeyboardEvent, type ReactNode } from 'react';
import { Text as NativeText, Platform } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { holdText } from '@/platform/utils/holdText';
import { textSide } from './textSide';

/** React Native tells Android of `accessibilityLiveRegion` alone. */
export type TextProps = Omit<ComponentProps<typeof NativeText>, 'aria-live'> & {
  type?: TextStyleKey;
  color?: ColorName;
  /** Colour value, where the palette has no name for it */
  colorValue?: string;
  /** Whether it names a box or a switch beside it, which takes the keys: then only its presses are its own */
  isLabel?: boolean;
};

/** Points beyond which letters don't grow with the phone's: words of a heading would break. */
const LARGEST_LETTERS = 56;

/** Text in one of the build's styles; inside another text it changes only what it sets. */
export function Text({ type, color, colorValue, style, onPress, disabled, isLabel, children, ...props }: TextProps) {
  const textColor = colorValue ?? (color && colors[color]);
  const { fontSize } = { ...(type && platformConfigStore.textStyles[type]) };
  return (
    <NativeText
      maxFontSizeMultiplier={fontSize && Math.max(1, LARGEST_LETTERS / fontSize)}
      {...(onPress && (isLabel ? { onPress } : pressable(onPress, disabled)))}
      // A live text that comes together with its region is told by browsers only as an alert.
      {...(Platform.OS === 'web' && props.accessibilityLiveRegion && { role: 'alert' })}
      {...props}
      style={[textSide(), type && platformConfigStore.textStyles[type], textColor !== undefined && { color: textColor }, style]}
    >
      {Platform.OS === 'web' && Array.isArray(children) ? holdTexts(children) : children}
    </NativeText>
  );
}

function holdTexts(children: readonly ReactNode[]): ReactNode {
  const pieces = Children.toArray(children);
  return pieces.every((piece) => typeof piece !== 'object') ? pieces.join('') : pieces.map(holdText);
}

const pressable = (onPress: NonNullable<TextProps['onPress']>, disabled = false): TextProps => ({
  accessibilityRole: 'link',
  'aria-disabled': disabled,
  disabled,
  onPress: disabled ? undefined : onPress,
  ...(Platform.OS === 'web' && !disabled && byKeyboard(onPress)),
});

/** Browsers bring neither focus nor the enter key to a text that is pressed. */
const byKeyboard = (onPress: NonNullable<TextProps['onPress']>): object => ({
  focusable: true,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return;
    event.stopPropagation();
    onPress(event as never);
  },
});
