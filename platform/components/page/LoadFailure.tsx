import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import type { ColorName } from '@/platform/config/types/palette';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

type Props = {
  /** Title of the part of a page that is missing */
  title?: string;
  /** Text shown in place of the reason */
  text?: string;
  /** Colour of the text, for dark grounds */
  color?: ColorName;
  /** Loads it again; where that fails, too, this stays. */
  onRetry: () => unknown;
  testID?: string;
};

/** Stands where something could not be loaded, and offers another try. */
export function LoadFailure({ title, text, color = 'primary3', onRetry, testID }: Props) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const retry = async () => {
    try {
      await onRetry();
    } catch (error) {
      console.warn('It is still not loaded', error);
    }
  };
  return (
    <View style={styles.failure} accessibilityRole="alert" testID={testID}>
      {title && (
        <Text type="heading-xs" accessibilityRole="header" style={styles.text}>
          {title}
        </Text>
      )}
      <Text type="body" color={color} style={styles.text}>
        {text ?? f(isInternetReachable === false ? 'common.info.noInternet' : 'common.errorMessage.withoutStatusCode')}
      </Text>
      <Button label={f('pages.error.button.refresh')} onPress={() => void retry()} testID={testID && `${testID}-button`} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 24, paddingHorizontal: 24, paddingVertical: 32 },
  text: { textAlign: 'center' },
});
