import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { DialogButtons } from './DialogButtons';
import { DimmedModal } from './DimmedModal';

export type BottomModalDialogProps = {
  visible?: boolean;
  onClose?: () => void;
  /** Called after `onClose`, but not on the back key */
  onCancel?: () => void;
  /** Called by the Confirm button, which shows only with this and leaves it to the caller to close the dialog */
  onSubmit?: () => void;
  /** Name of the dialog for screen readers */
  label?: string;
  children?: ReactNode;
  testID?: string;
};

/** A sheet at the bottom of the screen */
export function BottomModalDialog({ visible, onClose, onCancel, onSubmit, label, children, testID }: BottomModalDialogProps) {
  const cancel = () => {
    onClose?.();
    onCancel?.();
  };
  return (
    <DimmedModal visible={visible} onCancel={cancel} onBack={() => onClose?.()} label={label} style={styles.layer} backdropTestID={testID}>
      <View style={styles.sheet}>
        {children}
        <DialogButtons
          onCancel={cancel}
          onConfirm={onSubmit && (() => onSubmit())}
          style={styles.buttons}
          cancelTestID={testID && `${testID}-cancel-button`}
          confirmTestID={testID && `${testID}-confirm-button`}
        />
      </View>
    </DimmedModal>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { maxHeight: '100%', backgroundColor: colors.whiteAbsolute },
  buttons: { backgroundColor: colors.primary4 },
});
