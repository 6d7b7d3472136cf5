import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = { label: string; onPress: () => void; style?: ViewStyle; testID: string; children: ReactNode };

export const PlayerButton = ({ label, ...props }: Props) => (
  <TouchableOpacity accessibilityLabel={label} hitSlop={IS_TABLET_SCREEN ? 6 : 16} {...props} />
);
