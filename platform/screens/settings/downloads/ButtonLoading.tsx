import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/platform/components/elementary/Button';
import { Loading } from '@/platform/components/elementary/Loading';
import { platformConfigStore } from '@/platform/config/store';

const look = platformConfigStore.platformStyles.settings['button-loading'];

/** A button with a spinner in place of its label while its work is under way */
export const ButtonLoading = ({ label, loading = false, disabled, style, ...props }: ButtonProps & { loading?: boolean }) => (
  <View style={styles.place}>
    <Button
      {...props}
      label={loading ? '' : label}
      accessibilityLabel={label}
      aria-busy={loading}
      disabled={disabled || loading}
      style={[look.buttonContainer, loading && look.buttonContainerLoading, style, disabled && look.inactiveStyle]}
    />
    {loading && (
      <View style={styles.spinner}>
        <Loading color="light-content" iconStyle={look.loading as object} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({ place: { alignSelf: 'flex-start' }, spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
