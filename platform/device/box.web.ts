import { StyleSheet } from 'react-native';
import type { BoxProps } from './box';
import { createElement } from './element.web';
import { isRightToLeft } from './layoutDirection';

export type { BoxProps } from './box';

const direction = { writingDirection: isRightToLeft() ? 'rtl' : 'ltr' };

/** The library's own view watches its size and listens to all gestures, and each card has thirty. */
export const Box = ({ accessible: _phonesOnly, ...props }: BoxProps) =>
  createElement('div', { ...props, style: [styles.view$raw, props.style] }, direction);

// As the library's own
const styles = StyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  },
} as Record<string, object>) as Record<'view$raw', object>;
