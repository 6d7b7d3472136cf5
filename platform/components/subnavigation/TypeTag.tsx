/*
 * Small label chips in two forms: TypeTag can be pressed and is disabled while offline, and
 * NotClickableTags is a plain view that doesn't depend on the connection. Both share the chip
 * style and TagLabel, so they look the same. Font, colour and container style are read from the
 * platform config when the module loads.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { withButtonAnalyticsContext } from '@/platform/analytics/wrappers/buttons';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useInternetContext } from '@/platform/utils/InternetContext';

type LookProps = { label: string; style?: StyleProp<ViewStyle>; labelStyle?: StyleProp<TextStyle>; testID?: string };
type Props = LookProps & Pick<TouchableOpacityProps, 'onPress'>;

const font = platformConfigStore.platformFonts['type-tag'].text;
/**
 * Sits between the chip's base style and the caller's `style`, so it overrides the first and is
 * overridden by the second.
 */
const { container } = platformConfigStore.platformStyles['type-tag'];
const { textColor = 'primary3' } = platformConfigStore.platformConstants['type-tag'];

/** A tag that opens what is only online */
export function TypeTag({ label, onPress, style, labelStyle, testID }: Props) {
  const { isInternetReachable } = useInternetContext();
  return (
    <TouchableOpacity onPress={onPress} disabled={!isInternetReachable} style={[styles.chip, container, style]} testID={testID}>
      <TagLabel label={label} style={labelStyle} testID={testID} />
    </TouchableOpacity>
  );
}

/**
 * Wrapped once at module level: wrapping inside a render would create a new component type each
 * time and remount the chip.
 */
export const TypeTagAE = withButtonAnalyticsContext(TypeTag);

export const NotClickableTags = ({ label, style, labelStyle, testID }: LookProps) => (
  <View style={[styles.chip, container, style]} testID={testID}>
    <TagLabel label={label} style={labelStyle} testID={testID} />
  </View>
);

/**
 * Defined below its users, which works because they run at render time, after the whole module has
 * been evaluated.
 */
const TagLabel = ({ label, style, testID }: { label: string; style?: StyleProp<TextStyle>; testID?: string }) => (
  <Text type={font} color={textColor} style={style} testID={testID && `${testID}-text`}>
    {label}
  </Text>
);

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 4, backgroundColor: colors.tag2 },
});
