import { StyleSheet, Text } from 'react-native';
import type { MovingTextProps } from './movingText';

export type { MovingTextProps } from './movingText';

const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The login form has one, and doesn't wait for the library of motions. */
export const MovingText = ({ duration, style, ...props }: MovingTextProps) => (
  <Text {...props} style={[!isStill && styles.moving, { transitionDuration: isStill ? '0ms' : `${duration}ms` } as object, style]} />
);

const styles = StyleSheet.create({ moving: { transitionProperty: 'top, font-size' } as object });
