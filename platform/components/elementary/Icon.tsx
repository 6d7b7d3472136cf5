import type { ComponentProps } from 'react';
import { Image, type ImageURISource, Platform, View, type ViewStyle } from 'react-native';
import { ColorSVG, PNG, SVG } from '@/platform/config/assets';
import type { Drawing, DrawingProps } from '@/platform/config/drawings/drawing';

export type IconProps<Name extends string = string> = {
  /** Name of the drawing; one that the build lacks draws nothing */
  name?: Name;
  /** Size and colours of the drawing */
  style?: DrawingProps;
  testID?: string;
};

type Table<Item> = Partial<Record<string, Item>>;

const iconOf = <Name extends string>(drawings: Record<Name, Drawing>) =>
  function drawIcon({ name, style, testID }: IconProps<Name>) {
    const draw = name && (drawings as Table<Drawing>)[name];
    return draw ? draw({ ...style, testID }) : null;
  };

type BitmapProps = Omit<ComponentProps<typeof Image>, 'source'> & { name?: keyof typeof PNG };

function BitmapIcon({ name, ...props }: BitmapProps) {
  const source = name && PNG[name];
  if (Platform.OS === 'web' && source)
    return <View style={[ground(source as ImageURISource), props.style as ViewStyle]} testID={props.testID} />;
  return <Image {...props} source={source} />;
}

/** The browser's picture component loads and measures itself anew in every place, and each picture that loads has a spinner. */
const ground = ({ uri, width, height }: ImageURISource): object => ({
  width,
  height,
  backgroundImage: `url("${uri}")`,
  backgroundSize: 'cover',
});

/** Pictures of the build by name. The drawn ones have no hooks, so that others can draw them as a part of their own. */
export const Icon = { SVG: iconOf(SVG), ColorSVG: iconOf(ColorSVG), PNG: BitmapIcon };
