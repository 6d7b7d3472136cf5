import type { ColorValue, ViewStyle } from 'react-native';
import { drawSvg, Path } from '@/platform/device/svg';

/** Path data, by how it is painted. */
type Sketch = {
  /** Path of a translucent dark ground, for drawings that lie on pictures */
  ground?: string;
  /** Path filled with the drawing's colour */
  solid?: string;
  /** Path of an outline that stays empty unless the caller gives a fill */
  shape?: string;
  lines?: string;
  /** Path of lines on top of a solid */
  marks?: string;
  grid?: readonly [width: number, height: number];
  /** Width when the caller gives none, by default that of the grid */
  size?: number;
  ink?: string;
  weight?: number;
};

export type DrawingProps = Omit<ViewStyle, 'width' | 'height'> & {
  width?: number | string;
  height?: number | string;
  color?: ColorValue;
  stroke?: ColorValue;
  fill?: ColorValue;
  strokeWidth?: number;
  testID?: string;
};

/** A component without hooks, which an icon may also call */
export type Drawing = (props: DrawingProps) => React.JSX.Element;

const visible = (color?: ColorValue) => (color === 'none' || color === 'transparent' ? undefined : color);
const isWhite = (color: ColorValue) => /^(white|#fff(fff)?)$/i.test(String(color));

function draw(sketch: Sketch): Drawing {
  const [gridWidth, gridHeight] = sketch.grid ?? [24, 24];
  const designedWidth = sketch.size ?? gridWidth;

  return function sketched({ width, height, color, stroke, fill, strokeWidth, opacity, testID, ...style }) {
    const ratio = gridHeight / gridWidth;
    const drawnWidth = width ?? (typeof height === 'number' ? height / ratio : designedWidth);
    const drawnHeight = height ?? (typeof drawnWidth === 'number' ? drawnWidth * ratio : designedWidth * ratio);
    const lineColor = visible(stroke) ?? visible(color) ?? visible(fill) ?? sketch.ink ?? '#030000';
    const solidColor = visible(fill) ?? visible(color) ?? visible(stroke) ?? sketch.ink ?? '#030000';
    const line = {
      fill: 'none',
      stroke: lineColor,
      strokeWidth: strokeWidth ?? sketch.weight ?? 1.3,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    } as const;

    return drawSvg({
      width: drawnWidth,
      height: drawnHeight,
      viewBox: `0 0 ${gridWidth} ${gridHeight}`,
      opacity: opacity as number | undefined,
      style: { flexShrink: 0, ...style },
      testID,
      children: (
        <>
          {sketch.ground && <Path d={sketch.ground} fill="#000000" fillOpacity={0.4} />}
          {sketch.solid && <Path d={sketch.solid} fill={solidColor} fillRule="evenodd" />}
          {sketch.shape && <Path d={sketch.shape} {...line} fill={fill ?? 'none'} />}
          {sketch.lines && <Path d={sketch.lines} {...line} />}
          {sketch.marks && <Path d={sketch.marks} {...line} stroke={isWhite(solidColor) ? '#030000' : '#FFFFFF'} />}
        </>
      ),
    });
  };
}

/** Turns a table of sketches into drawings of the same names. */
export const drawings = <Name extends string>(sketches: Record<Name, Sketch>) =>
  Object.fromEntries(Object.entries<Sketch>(sketches).map(([name, sketch]) => [name, draw(sketch)])) as Record<Name, Drawing>;
