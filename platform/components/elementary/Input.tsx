import { type ComponentProps, useEffect, useId, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, TextInput, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { MovingText } from '@/platform/device/movingText';
import { useTranslations } from '@/platform/translations/useTranslations';
import { Icon } from './Icon';
import { type FieldMessage, InputMessages } from './InputMessages';
import { keepFocus } from './keepFocus';
import { textSide } from './textSide';
import { TouchableOpacity } from './TouchableOpacity';

export type InputProps = Omit<ComponentProps<typeof TextInput>, 'style'> & {
  label?: string;
  error?: string;
  info?: string;
  /** Rules for the text, each with whether it is kept */
  messages?: readonly FieldMessage[];
  /** Style of the typed text */
  style?: StyleProp<TextStyle>;
  rootStyle?: StyleProp<ViewStyle>;
  inputBorderStyle?: StyleProp<ViewStyle>;
  inputLabelStyle?: StyleProp<TextStyle>;
};

/** Milliseconds that the label takes to rise out of the entry, or to sink back */
export const ANIMATION_SPEED = 250;

const { textStyles } = platformConfigStore;
const { labelTopValue, labelBottomValue } = platformConfigStore.platformConstants.elementary.input;
const { input } = platformConfigStore.platformStyles.elementary;

export function Input({
  value,
  label,
  secureTextEntry,
  error,
  info,
  messages = [],
  style,
  rootStyle,
  inputBorderStyle,
  inputLabelStyle,
  testID,
  onFocus,
  onBlur,
  ...props
}: InputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [isHidden, setIsHidden] = useState(Boolean(secureTextEntry));
  const [labelLines, setLabelLines] = useState(1);
  const { fontScale } = useWindowDimensions();
  const { f } = useTranslations();
  const messagesID = useId();

  const isLabelUp = useNextFrame(isFocused || Boolean(value));
  const labelStyle = textStyles[isLabelUp ? 'body-small' : 'body'];
  const isWrong = Boolean(error) || messages.some(({ status }) => status === 'error');

  return (
    <View {...keepFocus} style={[{ paddingTop: 25 * (labelLines - 1) }, rootStyle]}>
      <MovingText
        aria-hidden
        duration={ANIMATION_SPEED}
        style={[
          styles.label,
          textSide(),
          input.placeholderColor,
          labelStyle,
          { top: isLabelUp ? labelTopValue : labelBottomValue },
          inputLabelStyle,
        ]}
        onLayout={({ nativeEvent }) => {
          const lines = nativeEvent.layout.height / ((labelStyle.lineHeight ?? Infinity) * fontScale);
          setLabelLines(Math.max(1, Math.round(lines)));
        }}
        testID={testID && `${testID}-label`}
      >
        {label}
      </MovingText>
      <TextInput
        keyboardType="ascii-capable"
        value={value}
        secureTextEntry={isHidden}
        accessibilityLabel={label}
        accessibilityHint={error}
        {...(Platform.OS === 'web' && { 'aria-invalid': isWrong, 'aria-describedby': messagesID })}
        testID={testID && `${testID}-input`}
        {...(secureTextEntry && secret)}
        {...props}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[
          Platform.OS === 'web' && webEntry,
          isRightToLeft() && styles.rightAligned,
          styles.entry,
          { height: 32 * Math.max(1, fontScale) },
          textStyles.body,
          isHidden && styles.hidden,
          input.container,
          style,
        ]}
      />
      <View
        style={[
          styles.underline,
          input.borderColor,
          Platform.OS === 'web' && isFocused && styles.focused,
          isWrong && styles.wrong,
          inputBorderStyle,
        ]}
      />
      {secureTextEntry && (
        <TouchableOpacity
          accessibilityRole="switch"
          accessibilityLabel={f('actions.showCharacters')}
          aria-checked={!isHidden}
          hitSlop={13}
          style={styles.eye}
          onPress={() => setIsHidden(!isHidden)}
        >
          <Icon.SVG name={isHidden ? 'EyeOff' : 'EyeOn'} />
        </TouchableOpacity>
      )}
      <InputMessages id={messagesID} error={error} info={info} messages={messages} isFocused={isFocused} testID={testID} />
    </View>
  );
}

/** The value, one frame late: what is animated must have stood still before. */
function useNextFrame(value: boolean): boolean {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setLate(value));
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return late;
}

// A password that shows is still no sentence, and nothing for the keyboard to learn.
const secret = { autoCapitalize: 'none', autoCorrect: false } as const;

// The line below shows the focus, in place of the browser's frame.
const webEntry = { outlineStyle: 'none' } as object;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    start: 0,
    end: 0,
    color: colors.primary3,
  },
  rightAligned: { textAlign: 'right' },
  // Without a padding of its own at the top, Android would give it one, and the text would stand on the line.
  entry: { position: 'relative', paddingTop: 0, paddingBottom: Platform.OS === 'android' ? 8 : 0, color: colors.primaryBlack },
  // The dots of the brand's letters are hardly visible.
  hidden: { paddingEnd: 32, fontFamily: 'sans-serif', ...textStyles['secure-input'] },
  underline: { width: '100%', borderBottomWidth: 2, borderBottomColor: colors.primary3 },
  focused: { borderBottomColor: colors.accent1 },
  wrong: { borderBottomColor: colors.utilityError2 },
  eye: { position: 'absolute', end: 4, top: 6, width: 20, height: 18, justifyContent: 'center' },
});
