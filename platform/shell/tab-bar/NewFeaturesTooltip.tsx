import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Popup } from '@/platform/components/dialogs/Popup';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { addNextVisible, markAsShown, removeVisible, useNewFeaturesQueue } from '@/platform/settings/newFeaturesQueue';
import { useOwner } from '@/platform/storage/owner';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { NewFeaturesContent } from './NewFeaturesContent';

const hints: Partial<Record<string, Record<'title' | 'description' | 'button', MessageKey>>> = {
  notificationCenter: { title: 'hints.title', description: 'hints.notifications.message', button: 'actions.okay' },
};

type Props = Omit<ComponentProps<typeof Popup>, 'content' | 'isVisible' | 'onClose'> & {
  /** Ids of the features that are found behind the children; a constant */
  featuresId: readonly string[];
  testID?: string;
};

/** Points at what is new, once for each user of the device. Hints wait for one another. */
export function NewFeaturesTooltip({ featuresId, contentStyle, testID = '', ...props }: Props) {
  const { f } = useTranslations();
  const { screenWidth } = useOrientationContext();
  const owner = useOwner();
  const [first] = useNewFeaturesQueue();
  const [acknowledged, setAcknowledged] = useState<string>();
  const feature = featuresId.find((id) => id === first && id !== acknowledged);

  useEffect(() => {
    if (!owner) return;
    void addNextVisible(owner, featuresId);
    return () => removeVisible(featuresId);
  }, [owner, featuresId]);

  const hint = feature === undefined ? undefined : hints[feature];
  const textOf = (key?: MessageKey) => (key ? f(key) : '');

  const acknowledge = () => {
    setAcknowledged(feature);
    if (hint && feature && owner) void markAsShown(owner, [feature]);
  };
  return (
    <Popup
      hasArrow
      backdropStyle={styles.backdrop}
      {...props}
      isVisible={feature !== undefined}
      label={textOf(hint?.title)}
      contentStyle={[styles.bubble, { width: Math.min(280, screenWidth - 24) }, contentStyle]}
      content={
        feature !== undefined && (
          <NewFeaturesContent
            title={textOf(hint?.title)}
            description={textOf(hint?.description)}
            ctaLabel={textOf(hint?.button)}
            onCtaPress={acknowledge}
            testID={`${testID}-content`}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  bubble: { height: 'auto', minHeight: 90, borderRadius: 2, ...commonStyles.noTileShadow },
  backdrop: { backgroundColor: colors.opacity(colors.primaryBlack, 40) },
});
