import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Stands above the content of a page whose first load has failed. */
export function LoadFailure({ onRetry, testID }: { onRetry: () => void; testID?: string }) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  return (
    <View style={styles.failure} accessibilityRole="alert" testID={testID}>
      <Text type="body" color="primary3" style={styles.text}>
        {f(isInternetReachable === false ? 'common.info.noInternet' : 'common.errorMessage.withoutStatusCode')}
      </Text>
      <Button label={f('pages.error.button.refresh')} onPress={onRetry} testID={testID && `${testID}-button`} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 24, paddingHorizontal: 24, paddingVertical: 32 },
  text: { textAlign: 'center' },
});
