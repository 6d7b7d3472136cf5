import { StyleSheet } from 'react-native';
import { Box } from './box';
import type { EndlessMotionProps } from './endlessMotion';

export type { EndlessMotionProps } from './endlessMotion';

const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The library's animations add rules to the page for every one that starts, and each loading picture has one. */
export const EndlessMotion = ({ duration, style, children }: EndlessMotionProps) => (
  <Box style={[isStill ? styles.fade : styles.turn, { animationDuration: `${duration}ms` } as object, style]}>{children}</Box>
);

const endless = { animationTimingFunction: 'linear', animationIterationCount: 'infinite' };

const styles = StyleSheet.create({
  turn: { ...endless, animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } } },
  fade: { ...endless, animationKeyframes: { '50%': { opacity: 0.3 } } },
} as Record<string, object>) as Record<'turn' | 'fade', object>;
