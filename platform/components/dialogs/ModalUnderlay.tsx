import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { platformConfigStore } from '@/platform/config/store';
import { DimmedModal } from './DimmedModal';

export type ModalUnderlayProps = {
  children?: ReactNode;
  visible?: boolean;
  /** Whether a spinner covers everything, so that nothing can be pressed */
  loading?: boolean;
  /** Called when the user leaves the dialog, which can't be left without this */
  onCancel?: () => void;
  /** Name of the dialog for screen readers */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

// The layer that dims the screen lies behind the one that places the content.
const { backgroundColor, ...dialogUnderlay } = platformConfigStore.platformStyles['confirm-dialog']?.dialogUnderlay ?? {};

export function ModalUnderlay({ children, loading, style, testID, ...props }: ModalUnderlayProps) {
  return (
    <DimmedModal
      {...props}
      style={[styles.content, dialogUnderlay, style]}
      backdropStyle={backgroundColor !== undefined && { backgroundColor }}
      testID={testID}
      backdropTestID={testID && `${testID}-underlay`}
    >
      {children}
      {loading && <LoadingOverlay testID={testID} />}
    </DimmedModal>
  );
}

const styles = StyleSheet.create({ content: { justifyContent: 'center', padding: 24 } });
