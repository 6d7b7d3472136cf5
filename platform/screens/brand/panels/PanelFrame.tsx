import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAE, type ButtonProps } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';

type Props = {
  title: string;
  /** Called to load the content again, where it has failed */
  onRetry?: () => unknown;
  /** Button that leads to all there is */
  button: Pick<ButtonProps, 'label' | 'onPress'> & { analyticsID: string };
  testID: string;
  children: ReactNode;
};

/** A panel that shows the first of many */
export const PanelFrame = ({ title, onRetry, button, testID, children }: Props) => (
  <View style={styles.panel} testID={testID}>
    <Text type="heading-s" accessibilityRole="header" style={styles.title} testID={`${testID}-subtitle`}>
      {title}
    </Text>
    {onRetry ? <LoadFailure onRetry={onRetry} testID={`${testID}-load-failure`} /> : children}
    <ButtonAE {...button} style={styles.button} testID={`${testID}-explore-button`} />
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingVertical: 40 },
  title: { marginBottom: 40, marginHorizontal: 24, textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: 24, marginHorizontal: 24 },
});
