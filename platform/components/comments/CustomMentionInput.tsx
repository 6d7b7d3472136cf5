import type { RefObject } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Platform,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputKeyPressEvent,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { COMPOSING } from '@/platform/constants/keys';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useTranslations } from '@/platform/translations/useTranslations';
import { layoutOnly, textOnly } from '@/platform/utils/styleParts';

type Props = {
  ref: RefObject<TextInputInstance | null>;
  /** Name of the person answered, shown before the text and no part of it */
  replyTo: string;
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  /** Called on Escape */
  onCancel: () => void;
  onBlur: (event: BlurEvent) => void;
  disabled: boolean;
};

const MAXIMUM = 8000;

const look = platformConfigStore.platformStyles.comments?.commentInput ?? {};

export function CustomMentionInput({ ref, replyTo, value, onChangeText, onSubmit, onCancel, onBlur, disabled }: Props) {
  const { f } = useTranslations();
  /** Fields of several lines take Enter for a new line in browsers; with shift it stays one. */
  const hearKey = (event: TextInputKeyPressEvent) => {
    const { key, shiftKey, keyCode, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (Platform.OS !== 'web' || keyCode === COMPOSING) return;
    if (key === 'Escape') onCancel();
    if (key !== 'Enter' || shiftKey) return;
    event.preventDefault();
    // The key that has opened the field may still be held, and would send a draft.
    if (!repeat) onSubmit();
  };
  return (
    // The field itself is no more than its lines.
    <View
      onStartShouldSetResponder={({ target, currentTarget }) => target === currentTarget}
      onResponderRelease={() => ref.current?.focus()}
      style={[styles.field, layoutOnly(look)]}
    >
      {replyTo !== '' && (
        <Text type="body-small" color="accent1" numberOfLines={1} testID="comment-mention">
          {replyTo}
        </Text>
      )}
      <TextInput
        ref={ref}
        multiline
        autoFocus
        value={value}
        onChangeText={onChangeText}
        editable={!disabled}
        maxLength={MAXIMUM - replyTo.length}
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={onSubmit}
        onKeyPress={hearKey}
        onFocus={Platform.OS === 'web' ? goToEnd : undefined}
        onBlur={onBlur}
        accessibilityLabel={f('pages.comments.leaveComment')}
        placeholder={f('pages.comments.leaveComment')}
        placeholderTextColor={colors.primary3}
        style={[
          platformConfigStore.textStyles['body-small'],
          styles.input,
          textOnly(look),
          isRightToLeft() && styles.rightAligned,
          Platform.OS === 'web' && growing,
        ]}
        testID="comment-input"
      />
    </View>
  );
}

/** Browsers would go on writing before the text that is already there. */
function goToEnd({ nativeEvent }: FocusEvent) {
  const field = nativeEvent.target as unknown as HTMLTextAreaElement;
  field.setSelectionRange(field.value.length, field.value.length);
}

/** Browsers let a field follow its text by this, and would frame it. */
const growing = { fieldSizing: 'content', outlineStyle: 'none' } as object as ViewStyle;

const styles = StyleSheet.create({
  field: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.primary3,
  },
  input: { maxHeight: 120, padding: 0, color: colors.primaryBlack },
  rightAligned: { textAlign: 'right' },
});
