import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

export type BoxProps = Pick<
  ViewProps,
  | 'children'
  | 'style'
  | 'testID'
  | 'accessible'
  | 'accessibilityRole'
  | 'accessibilityLabel'
  | 'aria-valuenow'
  | 'aria-valuemin'
  | 'aria-valuemax'
>;

/** A view that only holds and places others, for what is drawn in great numbers */
export const Box: ComponentType<BoxProps> = View;
