/** The colours that a brand build gives the platform, by name. */
export type ColorName =
  | `primary${'1' | '2' | '3' | '4' | '5' | 'Black' | 'White'}`
  | 'accent1'
  | `secondary${1 | 2 | 3}`
  | `utilityError${1 | 2 | 3}`
  | `utilityCaution${1 | 2 | 3}`
  | `utilitySuccess${1 | 2 | 3 | 4}`
  | 'utilityBlack1'
  | `card${'Bg' | 'Title' | 'Metadata'}${1 | 2}`
  | `button${'Default1' | 'Default2' | 'Focus' | 'Hover' | 'Inactive' | 'Text1' | 'Text2'}`
  | 'filters1'
  | `sectionBg${1 | 2}`
  | `followUs${'Bg' | 'Icons' | 'Text'}`
  | 'bulletsPoints1'
  | 'separator'
  | 'bottomModalBg'
  | `badge${1 | 2 | 3 | 4 | 5 | 6 | 7 | 'Locked'}`
  | `inactive${1 | 2 | 3 | 4}`
  | `border${'Dark' | 'Light'}`
  | `tag${1 | 2 | 3}`
  | 'blackAbsolute'
  | 'whiteAbsolute'
  | 'transparent';

export type Palette = Record<ColorName, string> & {
  /** Fades a six-digit colour to a percentage. */
  opacity: (color: string, percentage: number) => string;
};
