import { cloneElement } from 'react';
import { StyleSheet } from 'react-native';
import { createElement } from './element.web';
import type { PlainTextProps } from './plainText';

export type { PlainTextProps } from './plainText';

/** The library's own text brings two contexts and the handlers of all gestures, and each card has ten texts. */
export function drawText({ numberOfLines = 0, ellipsizeMode: _, style, ...props }: PlainTextProps) {
  const lines = numberOfLines > 1 && [{ WebkitLineClamp: numberOfLines }, styles.lines];
  const look = [styles.text$raw, numberOfLines === 1 && styles.line, lines, style];
  // With its direction given at once, it would come in a context for texts inside.
  return cloneElement(createElement('div', { ...props, style: look }), { dir: 'auto' });
}

// As the library's own; it keeps a look whose name ends so in a single rule below all others.
const styles = StyleSheet.create({
  text$raw: {
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    color: 'black',
    display: 'inline',
    font: '14px System',
    listStyle: 'none',
    margin: 0,
    padding: 0,
    position: 'relative',
    textAlign: 'start',
    textDecoration: 'none',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  },
  line: { maxWidth: '100%', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap', wordWrap: 'normal' },
  lines: { display: '-webkit-box', maxWidth: '100%', overflow: 'clip', textOverflow: 'ellipsis', WebkitBoxOrient: 'vertical' },
} as Record<string, object>) as Record<'text$raw' | 'line' | 'lines', object>;
