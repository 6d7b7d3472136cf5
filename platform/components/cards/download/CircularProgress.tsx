import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { platformConfigStore } from '@/platform/config/store';

type Props = { size: number; strokeWidth: number; progressPercent: number; paused?: boolean; style?: StyleProp<ViewStyle> };

const colorsOfRing = platformConfigStore.platformStyles.download['download-status'];

export function CircularProgress({ size, strokeWidth, progressPercent, paused, style }: Props) {
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  const bar = { y: size / 2 - 1.5 * strokeWidth, width: 1.52, height: 6, rx: 0.4, fill: colorsOfRing.pauseIconColor };
  const firstBar = size / 2 - strokeWidth;
  return (
    <Svg width={size} height={size} style={style}>
      <Circle {...ring} stroke={progressPercent === 0 ? colorsOfRing.downloadAwaitingColor : colorsOfRing.backgroundCircleColor} />
      <Circle
        {...ring}
        stroke={colorsOfRing.progressCircleColor}
        strokeLinecap="round"
        strokeDasharray={[length, length]}
        strokeDashoffset={(length * (100 - progressPercent)) / 100}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
      {paused && (
        <>
          <Rect {...bar} x={firstBar} />
          <Rect {...bar} x={firstBar + 2.48} />
        </>
      )}
    </Svg>
  );
}
