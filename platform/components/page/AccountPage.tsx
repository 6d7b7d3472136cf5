import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '@/platform/device/keyboard';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { LangHelpSection } from '@/platform/components/language/LangHelpSection';
import { colors } from '@/platform/config/assets';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { ScrollPage } from './ScrollPage';

type Props = { onInit: () => Promise<void>; withBackButton?: boolean; testID: string; children?: ReactNode };

/** The frame of forms for people who are not signed in */
export function AccountPage({ onInit, withBackButton = false, testID, children }: Props) {
  const navigation = useNavigation();
  useFocusedAE_ScreenViewed();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ScrollPage
        onInit={onInit}
        headerType="logo-header"
        headerThemeType="secondary"
        headerBackButton={withBackButton}
        headerBackButtonHandler={() => navigation.goBack()}
        screenBackgroundColor={colors.primaryWhite}
        style={styles.page}
        testID={testID}
      >
        <View style={styles.column}>{children}</View>
        <View style={styles.section}>
          <LangHelpSection stickToBottom={false} testID={testID} />
        </View>
      </ScrollPage>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { alignItems: 'center', paddingHorizontal: screenSized({ small: 24, tablet: 0, default: 32 }), paddingBottom: 32 },
  column: { width: '100%', maxWidth: screenSized({ tablet: 327 }) },
  section: { width: '100%', maxWidth: screenSized({ tablet: 558 }) },
});
