import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/platform/config/assets';
import { Button, Text } from '@/platform/components';

/** Stands at the place of a screen that is still to come. */
export function UnbuiltScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top + 24 }]}>
      <Text type="heading-xs" color="primaryBlack" accessibilityRole="header">
        {name}
      </Text>
      {navigation.canGoBack() && <Button label="Back" onPress={() => navigation.goBack()} testID="back" />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, gap: 24, padding: 24, backgroundColor: colors.whiteAbsolute } });
