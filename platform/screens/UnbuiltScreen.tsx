import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/platform/components/elementary/Button';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/** Stands at the place of a screen that is still to come; `children` are what already works there. */
export function UnbuiltScreen({ children }: { children?: ReactNode }) {
  const navigation = useNavigation();
  const { f } = useTranslations();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
      <Icon.PNG name="FallBackImage" style={styles.picture} />
      <Text
        type={screenSized({ small: 'heading-xxs', default: 'heading-xs' })}
        color="primaryBlack"
        accessibilityRole="header"
        style={styles.title}
      >
        {f('common.unbuilt.title')}
      </Text>
      <Text type="body" color="primaryBlack" style={styles.text}>
        {f('common.unbuilt.subtitle')}
      </Text>
      {navigation.canGoBack() && (
        <Button label={f('navigation.back')} onPress={() => navigation.goBack()} style={styles.button} testID="back" />
      )}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.whiteAbsolute },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  picture: { width: 240, height: 180, borderRadius: 4 },
  title: { marginTop: 32, textAlign: 'center' },
  text: { marginTop: 8, maxWidth: 400, textAlign: 'center' },
  button: { marginTop: 32, minWidth: 210 },
});
