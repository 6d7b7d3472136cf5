import type { ComponentProps, CSSProperties, KeyboardEvent } from 'react';
import { type Insets, Platform, TouchableOpacity as NativeTouchableOpacity } from 'react-native';

export type TouchableOpacityProps = ComponentProps<typeof NativeTouchableOpacity>;

/**
 * The area of everything that is pressed: a button, unless it has another role. An area that holds buttons of its own
 * (a card that opens its item) is a link.
 */
export function TouchableOpacity({ children, ...props }: TouchableOpacityProps) {
  const { onPress, hitSlop, disabled, accessibilityRole } = props;
  return (
    <NativeTouchableOpacity
      activeOpacity={0.8}
      accessibilityRole={onPress ? 'button' : undefined}
      focusable={Boolean(onPress)}
      {...(Platform.OS === 'web' && onPress && !disabled && byKey(accessibilityRole, onPress))}
      {...props}
      accessible={false}
    >
      {Platform.OS === 'web' && hitSlop ? <div style={reach(hitSlop)} /> : null}
      {children}
    </NativeTouchableOpacity>
  );
}

const spaceRoles = new Set<TouchableOpacityProps['accessibilityRole']>(['checkbox', 'radio', 'switch', 'tab', 'menuitem']);

/** The library's browser version knows the space key only on buttons, and leaves links to a browser that sees none here. */
function byKey(role: TouchableOpacityProps['accessibilityRole'], onPress: NonNullable<TouchableOpacityProps['onPress']>): object {
  const pressingKey = role === 'link' ? 'Enter' : spaceRoles.has(role) && ' ';
  return {
    onKeyDownCapture: (event: KeyboardEvent) => {
      if (event.key !== pressingKey || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress(event as never);
    },
  };
}

/** Browsers know no `hitSlop`: there an empty child reaches beyond the area. */
const reach = (hitSlop: Insets | number): CSSProperties => {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : hitSlop;
  return { position: 'absolute', zIndex: 0, top: -top, bottom: -bottom, left: -left, right: -right };
};
