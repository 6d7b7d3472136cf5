import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type BlurEvent, Keyboard, StyleSheet, type TextInputInstance, View } from 'react-native';
import { KeyboardStickyView } from '@/platform/device/keyboard';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { countGraphemes } from 'unicode-segmenter/grapheme';
import { keepFocus } from '@/platform/components/elementary/keepFocus';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { type CommentTask, getDraft, recallDraft, useDraft, writeDraft } from '@/platform/community/comments/drafts';
import { usePostComment } from '@/platform/community/comments/usePostComment';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { announce } from '@/platform/device/screenReader';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useHardwareBack } from '@/platform/utils/useHardwareBack';
import { CustomMentionInput } from './CustomMentionInput';
import { generateMentionValue } from './mention';

const MINIMUM = 3;
const { active, inactive } = platformConfigStore.platformConstants.comments.postBtnMixin ?? {};

/** Writes one comment. What was typed outlives it, and is there when the same comment is opened again. */
export function CommentComposer({ task, onClose }: { task: CommentTask; onClose: () => void }) {
  const { f } = useTranslations();
  const { bottom } = useSafeAreaInsets();
  const [isTooShort, setTooShort] = useState(false);
  const postComment = usePostComment();
  const cancel = () => {
    Keyboard.dismiss();
    onClose();
  };
  useHardwareBack(false, cancel);

  const original = (task.mode === 'edit' && task.comment.body) || '';
  const { text = original, isPosting = false, hasFailed = false } = useDraft(task) ?? {};
  const recall = useEffectEvent(() => void recallDraft(task));
  useEffect(() => recall(), []);
  const field = useRef<TextInputInstance>(null);
  // Posting has taken the focus from the field, which only a press beside a focused one closes.
  useEffect(() => {
    if (hasFailed) field.current?.focus();
  }, [hasFailed]);
  const isValid = countGraphemes(text.trim()) >= MINIMUM;
  const canPost = isValid && !isPosting;
  const failure = (isTooShort && f('forms.validationMessages.minimumCharacters', { limit: MINIMUM })) || (hasFailed && f('errors.default'));

  const change = (value: string) => {
    setTooShort(false);
    writeDraft(task, value === original ? undefined : value);
  };
  const post = async () => {
    if (!isValid) return setTooShort(true);
    const posting = postComment(task, text);
    Keyboard.dismiss();
    if (!(await posting)) return;
    onClose();
    announce(`${f('common.entityNames.comments', { quantity: 1 })}: ${text}`);
  };
  const leave = ({ nativeEvent }: BlurEvent) => {
    // In browsers a button takes the focus from the field, this one's own as well. Only a press beside everything leaves it.
    const isOnControl = Boolean((nativeEvent as object as FocusEvent).relatedTarget);
    const isWritten = task.mode === 'new-comment' && text.trim() !== '';
    if (!isWritten && !getDraft(task)?.isPosting && !isOnControl) onClose();
  };

  return (
    <KeyboardStickyView offset={{ opened: bottom }} style={styles.place}>
      <View {...keepFocus} style={[styles.bar, { paddingBottom: 12 + bottom }]} testID="comment-composer">
        {failure && (
          <Text type="body-small" color="utilityError2" accessibilityRole="alert" testID="comment-failure">
            {failure}
          </Text>
        )}
        <View style={styles.row}>
          <CustomMentionInput
            ref={field}
            replyTo={task.mode === 'reply' ? generateMentionValue(task.comment.author?.firstName, task.comment.author?.lastName) : ''}
            value={text}
            onChangeText={change}
            onSubmit={() => void post()}
            onCancel={cancel}
            onBlur={leave}
            disabled={isPosting}
          />
          <TouchableOpacity
            accessibilityRole="button"
            disabled={!canPost}
            onPress={() => void post()}
            style={styles.post}
            testID="post-button"
          >
            <Text type="body-small" color={canPost ? active : inactive} style={!canPost && styles.unpressable}>
              {f('pages.comments.post')}
            </Text>
          </TouchableOpacity>
        </View>
      </View>
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, start: 0, end: 0 },
  bar: {
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors.primary5,
    backgroundColor: colors.whiteAbsolute,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  // It reaches into the space around it.
  post: { minHeight: 68, margin: -12, paddingHorizontal: 12, justifyContent: 'center' },
  // The bar behind it takes the press, and leaves the focus in the field.
  unpressable: { pointerEvents: 'none' },
});
