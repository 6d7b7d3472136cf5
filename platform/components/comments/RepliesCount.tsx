import type { StyleProp, ViewStyle } from 'react-native';
import { IconTextInfo } from '@/platform/components/elementary/IconTextInfo';
import { colors } from '@/platform/config/assets';

type Props = { count?: number | null; color?: string; style?: StyleProp<ViewStyle>; testID?: string };

export const RepliesCount = ({ count, color = colors.primary3, style, testID }: Props) => (
  <IconTextInfo
    icon={{ active: { name: 'Comments', style: { stroke: color } } }}
    textCustom={{ color }}
    containerStyle={style}
    testID={testID && `${testID}-replies-count`}
  >
    {count ? `  ${count}` : ''}
  </IconTextInfo>
);
