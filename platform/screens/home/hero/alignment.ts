/*
 * Translates a banner's alignment setting into styles for the title, the subtitle and the box
 * around them. `place` builds the entries of a table from a text side and a vertical position, and
 * `getAlignmentStyles` looks them up. Phones send their setting through `getMobileAlignment`
 * first, which leaves only top, centre and bottom.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { AlignmentTypes } from '@/platform/api/generated/schema';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type AlignmentStyles = { title: TextStyle; subTitle: TextStyle; position: ViewStyle };

/**
 * Flex layout has its own words for the sides that `textAlign` calls start and end.
 */
const horizontally = { start: 'flex-start', center: 'center', end: 'flex-end' } as const;

const place = (textAlign: 'start' | 'center' | 'end', vertical: ViewStyle['justifyContent'], padding?: ViewStyle): AlignmentStyles => ({
  title: { textAlign },
  subTitle: { textAlign },
  position: { justifyContent: vertical, alignItems: horizontally[textAlign], ...padding },
});

const center = place('center', 'center');
const offTop = { paddingTop: 30 };
const offBottom = { paddingBottom: 30 };

/**
 * `Center` has no entry, because whatever is not found here gets the centred styles anyway.
 */
const alignments: Partial<Record<string, AlignmentStyles>> = {
  BottomLeft: place('start', 'flex-end', {
    paddingBottom: screenSized({ default: 90, tablet: 60 }),
    paddingStart: screenSized({ default: 0, tablet: 30 }),
  }),
  BottomRight: place('end', 'flex-end', offBottom),
  Bottom: place('center', 'flex-end', offBottom),
  TopLeft: place('start', 'flex-start', offTop),
  TopRight: place('end', 'flex-start', offTop),
  Top: place('center', 'flex-start', offTop),
  Left: place('start', 'center'),
  Right: place('end', 'center'),
};

/** Where a banner's text stands. Left is where reading begins. */
export const getAlignmentStyles = (alignment?: AlignmentTypes | null): AlignmentStyles => alignments[alignment ?? ''] ?? center;

/**
 * Settings that aren't listed pass unchanged, as do null and undefined. `BottomLeft` becomes
 * `Bottom`, so a phone centres that text and pads it by 30 below.
 */
const onPhones: Partial<Record<AlignmentTypes, AlignmentTypes>> = {
  BottomLeft: 'Bottom',
  BottomRight: 'Bottom',
  TopLeft: 'Top',
  TopRight: 'Top',
  Left: 'Center',
  Right: 'Center',
};

/** A phone has no room beside the text. */
export const getMobileAlignment = (alignment?: AlignmentTypes | null): AlignmentTypes | null | undefined =>
  alignment && (onPhones[alignment] ?? alignment);
