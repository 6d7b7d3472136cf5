import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { type ContentItem, describeMarked } from '@/platform/analytics/contentValues';
import { useAE_LikeAddedDeleted } from '@/platform/analytics/userEvents';
import { FlagType } from '@/platform/api/generated/schema';
import { IconTextInfo } from '@/platform/components/elementary/IconTextInfo';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { FlagColorType } from '@/platform/config/types/constants/values';
import { getItemKind, itemKinds } from '@/platform/content/bundles';
import { useFlagStatus } from '@/platform/marks/useFlagStatus';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { BusyArea } from './BusyArea';

export const LIKE_SUPPORTED_BUNDLES: readonly (string | null | undefined)[] = Object.keys(itemKinds).filter(
  (bundle) => getItemKind(bundle)?.canBeLiked,
);

type Props = { entity: ContentItem; uuid: string; color?: string; colorType?: FlagColorType; testID?: string };

const pairs = platformConfigStore.platformStyles.common.like;

/** Takes and gives back a like, and counts them */
export function Like({ entity, uuid, color = colors.primary3, colorType, testID }: Props) {
  const { isInternetReachable } = useInternetContext();
  const { f } = useTranslations();
  const { screenParams } = useAnalyticsContext();
  const { sendEvent } = useAE_LikeAddedDeleted();
  const { loading, status, isFilled, toggleFlag } = useFlagStatus(uuid, FlagType.Like);
  const { active, inactive = colors.inactive1 } = colorType ? pairs[colorType] : { active: color, inactive: color };
  const isLiked = !!status?.flagged;
  const isDisabled = loading || !isInternetReachable;

  const press = () => {
    void toggleFlag();
    void sendEvent({
      like_action: isLiked ? -1 : 1,
      like_name: entity.name,
      ...describeMarked('like', entity, screenParams?.screen_subtype),
    });
  };

  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel={`${f('actions.like')} ${status?.count || ''}`}
      aria-checked={isLiked}
      disabled={isDisabled}
      hitSlop={{ left: 8, right: 8, top: 10, bottom: 10 }}
      onPress={press}
      testID={testID && `${testID}-button`}
    >
      <IconTextInfo
        icon={{
          active: { name: 'Like', style: { fill: loading ? colors.inactive1 : active, stroke: loading ? colors.inactive1 : active } },
          inactive: { name: 'Like', style: { fill: 'none', stroke: inactive } },
          disabled: { name: 'Like', style: { fill: isLiked ? colors.inactive1 : 'none', stroke: colors.inactive1 } },
        }}
        isActive={isFilled}
        disabled={!isInternetReachable}
        textCustom={{ color }}
        testID={testID && `${testID}-count`}
      >
        {status?.count ? `  ${status.count}` : ''}
      </IconTextInfo>
      {isDisabled && <BusyArea />}
    </TouchableOpacity>
  );
}
