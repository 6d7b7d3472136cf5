import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

export const BANNER_HEIGHT = 32;

const { root } = platformConfigStore.platformStyles['no-internet'];

export function NoInternet({ style, testID = '' }: { style?: StyleProp<ViewStyle>; testID?: string }) {
  const { isInternetReachable } = useInternetContext();
  const { f } = useTranslations();
  if (isInternetReachable) return null;
  return (
    <View style={[styles.banner, root, style]} accessibilityLiveRegion="polite" testID={`${testID}-container`}>
      <Icon.SVG name="AlertTriangle" style={{ color: colors.blackAbsolute }} />
      <Text type="body-small" color="blackAbsolute" numberOfLines={1} style={styles.label} testID={`${testID}-no-internet-label`}>
        {f('common.info.noInternet')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', height: BANNER_HEIGHT, gap: 8, paddingHorizontal: 24, opacity: 0.95 },
  label: { flexShrink: 1 },
});
