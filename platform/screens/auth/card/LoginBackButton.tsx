import { StyleSheet, View } from 'react-native';
import { BackButtonAE } from '@/platform/components/headers/BackButton';
import { colors } from '@/platform/config/assets';

export const LoginBackButton = () => (
  <View style={styles.corner}>
    <BackButtonAE testID="login-back-button" />
  </View>
);

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.primaryWhite,
  },
});
