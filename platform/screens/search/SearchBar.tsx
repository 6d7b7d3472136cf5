/*
 * Takes the text to search for and reports it while it is typed, and again with `force` when it is
 * sent off. The bar holds its own copy of the text, so emptying it takes a round trip: the clear
 * button calls `onClear`, and the caller answers through the ref, which empties the field and
 * focuses it. Deleting the last letter goes the same way.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { keepFocus } from '@/platform/components/elementary/keepFocus';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { SendOnEnter } from '@/platform/components/form-fields/SendOnEnter';
import { BackButtonAE } from '@/platform/components/headers/BackButton';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useTranslations } from '@/platform/translations/useTranslations';

const look = platformConfigStore.platformStyles.search['search-bar'];
const color = platformConfigStore.platformConstants.search.bar?.inputTextColor;

/**
 * Lets a parent empty the field, which it can't do by passing another `value`.
 */
export type SearchBarHandle = { clear: () => void };

type Props = {
  value: string;
  /** Called with every change of the text, and with `force` once the user sends it off */
  onSearch: (text: string, force: boolean) => void;
  /**
   * Called by the clear button and when the last letter is deleted. The caller has to empty the
   * field through the handle, as the button doesn't do so itself.
   */
  onClear: () => void;
  /** Whether the input has the focus */
  isFocused: boolean;
  ref?: Ref<SearchBarHandle>;
  testID?: string;
};

export function SearchBar({ value, onSearch, onClear, isFocused, ref, testID = '' }: Props) {
  const { f } = useTranslations();
  const input = useRef<TextInputInstance>(null);
  // `value` counts for the first render alone. The search screen stores the text after
  // `safeQuery`, so feeding it back could change the field while the user types.
  const [text, setText] = useState(value);
  // Follows the real focus of the field for its border colour, whereas `isFocused` is the caller's
  // request to have it.
  const [hasFocus, setHasFocus] = useState(false);

  // Runs when `isFocused` changes, as on coming back to the screen with nothing typed. Turning
  // false doesn't take the focus away.
  useEffect(() => {
    if (isFocused) input.current?.focus();
  }, [isFocused]);
  useImperativeHandle(ref, () => ({
    // Sets the text directly and not through `change`, which would call `onClear` for the empty
    // text and so end up here again without end.
    clear() {
      setText('');
      input.current?.focus();
    },
  }));

  // An empty field means clearing, not searching: typing `r` reports it without `force`, and
  // deleting it calls `onClear`.
  const change = (typed: string) => {
    setText(typed);
    if (typed) onSearch(typed, false);
    else onClear();
  };
  // Unlike `change`, this doesn't look whether the text is empty, so `onSearch` has to cope with
  // that.
  const send = () => onSearch(text, true);
  // Icon and hint are hidden from screen readers, as the input has a label of its own.
  return (
    <View style={styles.bar} testID={testID}>
      <BackButtonAE containerStyle={styles.button} testID={`${testID}-back-button`} />
      <View style={[styles.field, { borderColor: look?.['border-color'](hasFocus) ?? colors.primary3 }]}>
        {/* Whoever finds nothing can go on typing. */}
        <SendOnEnter onSend={send}>
          <TextInput
            ref={input}
            // A phone's keyboard comes up only once the field is on the screen.
            autoFocus
            value={text}
            onChangeText={change}
            onSubmitEditing={send}
            onFocus={() => setHasFocus(true)}
            onBlur={() => setHasFocus(false)}
            accessibilityLabel={f('navigation.items.search')}
            returnKeyType="search"
            // Brands and ingredients are in no dictionary.
            autoCorrect={false}
            autoCapitalize="none"
            style={[
              Platform.OS === 'web' && webEntry,
              isRightToLeft() && styles.rightAligned,
              styles.entry,
              look?.['text-input'],
              { color },
            ]}
            testID={`${testID}-input`}
          />
        </SendOnEnter>
        <View aria-hidden style={styles.hint}>
          <Icon.SVG name="Search" style={{ width: ICON, height: ICON, stroke: look?.['search-icon-color'] }} />
          {/* Browsers cut a field's own hint off while it has the focus. */}
          {text === '' && (
            <Text type="body-small" color="primary3" numberOfLines={1} style={styles.hintText}>
              {f('search.placeholder')}
            </Text>
          )}
        </View>
        {text !== '' && (
          <TouchableOpacity
            {...keepFocus}
            onPress={onClear}
            accessibilityLabel={f('common.filters.clearAllButton')}
            hitSlop={4}
            style={styles.button}
            testID={`${testID}-clear-button`}
          >
            <Icon.SVG name="Delete" />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * The hint lies over the entry, so the entry's start padding is the sum of these three: 12 + 20 +
 * 8 = 40, which is also where the hint's text begins. Typed text thus starts exactly where the
 * hint stood.
 */
const START = 12;
const ICON = 20;
const GAP = 8;

// The field shows the focus, in place of the browser's frame.
const webEntry = { outlineStyle: 'none' } as object;

/**
 * `minWidth: 0` lets the entry shrink in a browser, where an input otherwise keeps its own width
 * and could push the clear button out of the field.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingStart: 8, paddingEnd: 16, paddingVertical: 8 },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, height: 48, flexDirection: 'row', alignItems: 'center', gap: GAP, borderWidth: 1, borderRadius: 4 },
  entry: { flex: 1, minWidth: 0, height: '100%', paddingVertical: 0, paddingStart: START + ICON + GAP },
  // It lies on the entry, which takes its presses.
  hint: { position: 'absolute', start: START, end: START, flexDirection: 'row', alignItems: 'center', gap: GAP, pointerEvents: 'none' },
  hintText: { flexShrink: 1 },
  rightAligned: { textAlign: 'right' },
});
