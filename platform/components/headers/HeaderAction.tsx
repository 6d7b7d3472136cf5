/*
 * Fills the floating bar with up to two buttons, or with a spinner while something loads, followed
 * by a thin line before the search side. What it doesn't use itself goes on to
 * `HeaderBaseFloating`, which draws the back and search buttons around it. The brand's look
 * supplies defaults that a caller can replace.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ButtonAnalyticsProps } from '@/platform/analytics/wrappers/buttons';
import { Button, ButtonAE } from '@/platform/components/elementary/Button';
import { Loading } from '@/platform/components/elementary/Loading';
import { platformConfigStore } from '@/platform/config/store';
import type { ButtonType } from '@/platform/config/types/kitStyles';
import { HeaderBaseFloating, type HeaderBaseFloatingProps } from './HeaderBaseFloating';
import { VerticalLine } from './VerticalLine';

const look = platformConfigStore.platformStyles.header['header-action'];

/**
 * The analytics settings go to the first button only. `children` are accepted through the base
 * type, but the buttons and the line take their place.
 */
type Props = HeaderBaseFloatingProps &
  ButtonAnalyticsProps & {
    title?: string;
    onAction?: () => void;
    showButton?: boolean;
    buttonType?: ButtonType;
    /**
     * Also adds the brand's style for disabled labels, on top of `labelStyle`; the second button
     * gets no such addition.
     */
    isButtonDisabled?: boolean;
    /**
     * Without a title the second button is left out, even though `showSecondButton` is true by
     * default.
     */
    secondTitle?: string;
    onSecondAction?: () => void;
    showSecondButton?: boolean;
    secondButtonType?: ButtonType;
    isSecondButtonDisabled?: boolean;
    /**
     * Applies to both buttons and replaces the brand's button style instead of adding to it, so a
     * caller who wants to change one value must repeat the others.
     */
    buttonStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
    /** Whether a spinner takes the place of the buttons */
    loading?: boolean;
  };

/** A floating bar with what can be done on the screen */
export function HeaderAction({
  title,
  onAction,
  showButton = true,
  buttonType = look.buttonType,
  isButtonDisabled,
  analyticsID,
  analyticsParams,
  secondTitle,
  onSecondAction,
  showSecondButton = true,
  secondButtonType = 'secondary',
  isSecondButtonDisabled,
  buttonStyle = look.buttonStyle,
  labelStyle = look.labelStyle,
  loading,
  ...props
}: Props) {
  // Falls back to an empty string so that the ids built from it don't begin with "undefined". The
  // original value still reaches the base bar through `props`.
  const testID = props.testID ?? '';
  return (
    <HeaderBaseFloating {...props}>
      <View style={styles.actions}>
        {loading && <Loading style={styles.loading} color="light-content" testID={`${testID}-loading`} />}
        {!loading && showButton && (
          <ButtonAE
            size="small"
            type={buttonType}
            label={title}
            onPress={onAction}
            disabled={isButtonDisabled}
            style={[styles.button, buttonStyle]}
            labelStyle={[labelStyle, isButtonDisabled && look.disabledLabelStyle]}
            analyticsID={analyticsID}
            analyticsParams={analyticsParams}
            testID={`${testID}-action-touchable`}
          />
        )}
        {!loading && showSecondButton && Boolean(secondTitle) && (
          <Button
            size="small"
            type={secondButtonType}
            label={secondTitle}
            onPress={onSecondAction}
            disabled={isSecondButtonDisabled}
            style={[styles.button, buttonStyle]}
            labelStyle={labelStyle}
            testID={`${testID}-action-touchable`}
          />
        )}
      </View>
      <VerticalLine height={20} style={[styles.line, look.separator]} />
    </HeaderBaseFloating>
  );
}

/**
 * The group takes the free width and lines its buttons up at the end. They may shrink, so long
 * labels share the room.
 */
const styles = StyleSheet.create({
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 16, marginStart: 16 },
  button: { flexShrink: 1 },
  // In browsers, a `flex` of 0 takes the width away as well.
  loading: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  line: { marginHorizontal: 20 },
});
