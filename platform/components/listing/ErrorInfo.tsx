import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Stands in the place of what could not be loaded. */
export function ErrorInfo({ errorCode, onRetry, testID }: { errorCode?: string; onRetry?: () => void; testID?: string }) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const reason = isInternetReachable === false ? 'common.info.noInternet' : 'common.errorMessage.withoutStatusCode';
  return (
    <View style={styles.info} accessibilityRole="alert">
      <Text type="heading-xs" color="primary3" style={styles.text} testID="error-text">
        {errorCode?.startsWith('5') ? f('common.errorMessage', { statusCode: errorCode }) : f(reason)}
      </Text>
      <Text type="body" color="primary3" style={styles.text} testID="error-suggestion">
        {f('search.flyout.suggestion.error')}
      </Text>
      {onRetry && isInternetReachable && (
        <Button label={f('pages.error.button.refresh')} onPress={onRetry} style={styles.retry} testID={`${testID}-retry-button`} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
  retry: { minWidth: 210, marginTop: 16 },
});
