import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '@/platform/device/box';
import { EndlessMotion, type EndlessMotionProps } from '@/platform/device/endlessMotion';

type Props = Partial<EndlessMotionProps> & { containerStyle?: StyleProp<ViewStyle>; testID?: string };

export const Spinner = ({ duration = 1000, containerStyle, testID, ...motion }: Props) => (
  <Box style={containerStyle} testID={testID && `${testID}-spinner`}>
    <EndlessMotion duration={duration} {...motion} />
  </Box>
);
