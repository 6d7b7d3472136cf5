import type { IconProps } from '@/platform/components/elementary/Icon';
import { IconTextInfo } from '@/platform/components/elementary/IconTextInfo';
import type { TextInfoProps } from '@/platform/components/elementary/TextInfo';
import { colors } from '@/platform/config/assets';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = {
  value?: number | null;
  showPlusIcon?: boolean;
  color?: string;
  /** Icon shown in place of the gem */
  icon?: IconProps<ColorSVGName>;
  text?: TextInfoProps;
  testID?: string;
};

/** What an item is worth; nothing for items without points */
export function PointsMetadata({ value, showPlusIcon, color = colors.primary3, icon, text, testID = '' }: Props) {
  const { f } = useTranslations();
  if (!value) return null;
  return (
    <IconTextInfo
      icon={{ active: icon ?? { name: 'Gem', style: { stroke: color } } }}
      text={text}
      label={`${value} ${f('pages.profile.achievements.points', { quantity: value })}`}
      textCustom={{ color }}
      testID={`${testID}-points`}
    >
      {` ${showPlusIcon ? '+' : ''}${value}`}
    </IconTextInfo>
  );
}
