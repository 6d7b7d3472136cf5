import { IconTextInfo } from '@/platform/components/elementary/IconTextInfo';
import { colors } from '@/platform/config/assets';

type Props = { count?: number | null; color?: string; testID?: string };

export const CommentsCount = ({ count, color = colors.primary3, testID }: Props) => (
  <IconTextInfo icon={{ active: { name: 'Comments', style: { stroke: color } } }} textCustom={{ color }} testID={testID}>
    {`  ${count || ''}`}
  </IconTextInfo>
);
