/*
 * Draws a primary button that can show work in progress. While loading it takes no presses and
 * lays a spinner over its label, which stays in the layout but turns invisible, so the button
 * keeps its width. Screen readers still get the label, along with the busy state.
 */
import { StyleSheet, View } from 'react-native';
import type { ButtonProps } from '@/platform/components/elementary/Button';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';

const { platformStyles, platformFonts } = platformConfigStore;
const { buttonMixins, labelMixins } = platformStyles.elementary.button;
const look = platformStyles.settings['button-loading'];
const { label: font } = platformFonts.settings['button-loading'];

type Props = Pick<ButtonProps, 'label' | 'disabled' | 'onPress' | 'style' | 'testID'> & { loading?: boolean };

/** A button with a spinner in place of its label while its work is under way */
export function ButtonLoading({ label, loading = false, disabled, style, testID, ...props }: Props) {
  // The order in the style list below matters, as later entries win: the caller's style overrides
  // the active look, but the inactive look overrides the caller's style. Loading alone blocks
  // presses without switching to the inactive look; only disabled does that.
  const { active, inactive } = buttonMixins.type.primary;
  return (
    <TouchableOpacity
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={loading}
      disabled={disabled || loading}
      style={[
        styles.button,
        buttonMixins.size?.large,
        look.buttonContainer,
        loading && look.buttonContainerLoading,
        disabled ? [style, inactive, look.inactiveStyle] : [active, style],
      ]}
      testID={testID}
    >
      <Text
        type={font}
        color="primaryWhite"
        style={[labelMixins.type.primary[disabled ? 'inactive' : 'active'], loading && styles.hidden]}
        testID={testID && `${testID}-text`}
      >
        {label}
      </Text>
      {loading && (
        <View style={styles.spinner}>
          <Loading color="light-content" iconStyle={look.loading as object} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The spinner fills the button absolutely, so it adds nothing to the size.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
