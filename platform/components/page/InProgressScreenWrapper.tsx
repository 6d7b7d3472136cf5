import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';

/** Marks a screen that a build shows before it is fit for it. */
export const InProgressScreenWrapper = ({ children }: { children: ReactNode }) => (
  <>
    <Text style={styles.notice}>This screen hasn’t yet been adapted for this app.</Text>
    {children}
  </>
);

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    top: 150,
    width: '100%',
    zIndex: 999,
    textAlign: 'center',
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    color: 'red',
  },
});
