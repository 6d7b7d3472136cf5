import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { ConfirmModal } from './ConfirmModal';

type Props = {
  title?: ReactNode;
  subTitle?: ReactNode;
  /** Content between the texts and the buttons */
  children?: ReactNode;
  confirmLabel?: string;
  onConfirm?: () => void;
  cancelLabel?: string;
  /** Look of the way out: a link below the button, or a cross in the corner */
  cancelType?: 'bottom' | 'right-top';
  onCancel?: () => void;
  visible?: boolean;
  /** Whether a spinner takes the place of the buttons */
  loading?: boolean;
  /** Style of the panel */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const fonts = platformConfigStore.platformFonts.settings['confirm-dialog'];
const titleFont = screenSized(fonts.title);
const subtitleFont = screenSized(fonts.subtitle);
const linkFont = screenSized(fonts.link);
const look = platformConfigStore.platformStyles['confirm-dialog'] ?? {};
const { linkColor } = platformConfigStore.platformConstants['confirm-dialog'] ?? {};

export function ConfirmDialog({
  title,
  subTitle,
  children,
  confirmLabel,
  onConfirm,
  cancelLabel,
  cancelType = 'bottom',
  onCancel,
  visible,
  loading,
  style,
  testID,
}: Props) {
  const { f } = useTranslations();
  return (
    <ConfirmModal
      visible={visible}
      onCancel={onCancel}
      label={typeof title === 'string' ? title : undefined}
      style={[styles.panel, style]}
      testID={testID}
    >
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text
          type={titleFont}
          accessibilityRole="header"
          style={[styles.text, styles.title, look.title]}
          testID={testID && `${testID}-title`}
        >
          {title}
        </Text>
        {subTitle ? (
          <Text type={subtitleFont} style={[styles.text, look.subTitle]} testID={testID && `${testID}-subTitle`}>
            {subTitle}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      {loading ? (
        <View style={styles.loading}>
          <Loading testID={testID && `${testID}-loading`} />
        </View>
      ) : (
        <>
          <Button
            label={confirmLabel}
            onPress={onConfirm}
            style={[styles.button, look.button]}
            testID={testID && `${testID}-leave-button`}
          />
          {cancelType === 'bottom' && cancelLabel && onCancel && (
            <Link
              label={cancelLabel}
              onPress={onCancel}
              fontType={linkFont}
              color={linkColor}
              containerStyle={[styles.cancel, look.closeButtonBottom]}
              testID={testID && `${testID}-return-button`}
            />
          )}
        </>
      )}
      {cancelType === 'right-top' && onCancel && (
        <TouchableOpacity accessibilityLabel={f('action.close')} hitSlop={10} onPress={onCancel} style={styles.close}>
          <Icon.ColorSVG name="Close" />
        </TouchableOpacity>
      )}
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  // A link's reach beyond its text is nothing to scroll to.
  content: { overflow: 'hidden' },
  text: { alignSelf: 'center', textAlign: 'center' },
  title: { marginBottom: 8 },
  loading: { height: 60, marginVertical: 24 },
  button: { marginTop: 24 },
  cancel: { marginTop: 24, alignSelf: 'center' },
  close: { position: 'absolute', top: 16, end: 16 },
});
