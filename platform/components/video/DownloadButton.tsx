/*
 * A download icon that acts at once when there is a single option and otherwise opens a popup with
 * one row per option. In both cases the caller gets the index into `options` and does the
 * downloading itself; this component keeps just the open state of the popup. While `loading` is
 * set, the icon is greyed and can't be pressed.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Popup } from '@/platform/components/dialogs/Popup';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';

export type DownloadOptions = {
  loading?: boolean;
  /** Labels of what can be downloaded */
  options: readonly string[];
  /** Called with the index of the chosen option */
  onPress: (index: number) => void;
  /**
   * Applied last, so a background colour given here also replaces the grey of the loading state.
   */
  iconStyle?: ViewStyle;
};

/** Downloads the only option at once, and asks where there are several. */
export function DownloadButton({ loading, options, onPress, iconStyle, testID = '' }: DownloadOptions & { testID?: string }) {
  const { f } = useTranslations();
  // Limits the popup's card to the screen: at a width of 390 it may grow to 390 - 82 = 308, and
  // longer labels shrink inside their row.
  const { screenWidth } = useOrientationContext();
  const [isOpen, open, close] = useStateSwitcher(false);

  // The label serves as the React key, so labels must differ from one another. The order of the
  // rows matters as well, since the index is what the caller receives.
  const list = options.map((label, index) => (
    <TouchableOpacity
      key={label}
      onPress={() => {
        // The popup closes right after the call, without waiting for the download; progress comes
        // back through `loading`.
        onPress(index);
        close();
      }}
      style={styles.option}
      testID={`${testID}-downloadOptions-${index}`}
    >
      <Icon.SVG name="Download" />
      <Text type="body" style={styles.label}>
        {label}
      </Text>
    </TouchableOpacity>
  ));
  return (
    <View style={styles.place}>
      <Popup
        isVisible={isOpen}
        onClose={close}
        label={f('actions.download')}
        content={list}
        contentStyle={{ ...styles.card, maxWidth: screenWidth - 82 }}
      >
        <TouchableOpacity
          accessibilityLabel={f('actions.download')}
          disabled={loading}
          onPress={() => (options.length === 1 ? onPress(0) : open())}
          style={[styles.box, loading && styles.loading, iconStyle]}
          testID={`${testID}-download-icon`}
        >
          <Icon.SVG name="Download" />
        </TouchableOpacity>
      </Popup>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end' },
  box: { margin: 16, padding: 8, borderRadius: 4, backgroundColor: colors.whiteAbsolute },
  loading: { backgroundColor: colors.inactive1 },
  card: { width: 'auto', height: 'auto' },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  label: { flexShrink: 1 },
});
