import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Popup } from '@/platform/components/dialogs/Popup';
import { colors } from '@/platform/config/assets';
import { addNextVisible, markAsShown, removeVisible, useNewFeaturesQueue } from '@/platform/settings/newFeaturesQueue';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { NewFeaturesContent } from './NewFeaturesContent';

const features = {
  notificationCenter: { title: 'hints.title', description: 'hints.notifications.message' },
} as const;

type Props = Omit<ComponentProps<typeof Popup>, 'content' | 'isVisible' | 'onClose'> & {
  /** Ids of the features that are found behind the children; a constant */
  featuresId: readonly (keyof typeof features)[];
  testID?: string;
};

/** Points at what is new, once for each user of the device. Hints wait for one another. */
export function NewFeaturesTooltip({ featuresId, contentStyle, testID = '', ...props }: Props) {
  const { f } = useTranslations();
  const { screenWidth } = useOrientationContext();
  const { email } = useSessionContext().sessionState;
  const [first] = useNewFeaturesQueue();
  const [acknowledged, setAcknowledged] = useState<string>();
  const feature = featuresId.find((id) => id === first && id !== acknowledged);

  useEffect(() => {
    if (!email) return;
    void addNextVisible(email, featuresId);
    return () => removeVisible(featuresId);
  }, [email, featuresId]);

  const acknowledge = () => {
    if (!feature || !email) return;
    setAcknowledged(feature);
    void markAsShown(email, [feature]);
  };
  return (
    <Popup
      hasArrow
      backdropStyle={styles.backdrop}
      {...props}
      isVisible={feature !== undefined}
      contentStyle={[styles.bubble, { width: Math.min(280, screenWidth - 24) }, contentStyle]}
      content={
        feature && (
          <NewFeaturesContent
            title={f(features[feature].title)}
            description={f(features[feature].description)}
            ctaLabel={f('actions.okay')}
            onCtaPress={acknowledge}
            testID={`${testID}-content`}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  bubble: { height: 'auto', minHeight: 90, borderRadius: 2 },
  backdrop: { backgroundColor: colors.opacity(colors.primaryBlack, 40) },
});
