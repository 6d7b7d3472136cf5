import type { StyleProp, ViewStyle } from 'react-native';
import { IconTextInfo } from '@/platform/components/elementary/IconTextInfo';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = { count?: number | null; color?: string; style?: StyleProp<ViewStyle>; testID?: string };

export function RepliesCount({ count, color = colors.primary3, style, testID }: Props) {
  const { f } = useTranslations();
  return (
    <IconTextInfo
      icon={{ active: { name: 'Comments', style: { stroke: color } } }}
      label={count ? `${count} ${f('common.entityNames.comments', { quantity: count })}` : undefined}
      textCustom={{ color }}
      containerStyle={style}
      testID={testID && `${testID}-replies-count`}
    >
      {count ? `  ${count}` : ''}
    </IconTextInfo>
  );
}
