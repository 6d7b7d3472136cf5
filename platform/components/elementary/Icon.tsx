import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { ColorSVG, PNG, SVG } from '@/platform/config/assets';
import type { Drawing, DrawingProps } from '@/platform/config/drawings';

export type IconProps = {
  /** A name that the build lacks draws nothing */
  name?: string;
  /** Properties of the drawing: its size and colours */
  style?: DrawingProps;
  testID?: string;
};

type Table<Item> = Partial<Record<string, Item>>;

const iconOf = (drawings: Table<Drawing>) =>
  function DrawnIcon({ name = '', style, testID }: IconProps) {
    const Drawing = drawings[name];
    return Drawing ? <Drawing {...style} testID={testID} /> : null;
  };

type BitmapProps = Omit<ComponentProps<typeof Image>, 'source'> & { name?: string };

function BitmapIcon({ name = '', ...props }: BitmapProps) {
  return <Image {...props} source={(PNG as Table<ComponentProps<typeof Image>['source']>)[name]} />;
}

/** Pictures of the build by name */
export const Icon = { SVG: iconOf(SVG), ColorSVG: iconOf(ColorSVG), PNG: BitmapIcon };
