import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { ColorName } from '@/platform/config/types/palette';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Tells of access without an account, which no build gives yet. */
export function GuestSection({ color }: { color?: ColorName }) {
  const { f } = useTranslations();
  return (
    <View style={styles.section}>
      <Text type="body-bold" color={color ?? 'primaryBlack'} testID="login-guest-label">
        {f('guestAccess.button')}
      </Text>
      <Text type="label-disclaimer" color={color ?? 'primary3'} style={styles.subtitle} testID="login-guest-label">
        {f('guestAccess.subtitle')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 56, alignItems: 'center' }, subtitle: { marginTop: 8 } });
