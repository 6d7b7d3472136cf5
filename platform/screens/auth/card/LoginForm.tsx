import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingView } from '@/platform/device/keyboard';
import { PageType } from '@/platform/api/generated/schema';
import { Icon } from '@/platform/components/elementary/Icon';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { ScreenFrame } from '@/platform/components/page/ScreenFrame';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = {
  /** Heading that only screen readers know */
  title?: string;
  children?: ReactNode;
  showTitleLogo?: boolean;
  secondaryLogoStyles?: DrawingProps;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const { showHeaderContainer, 'login-form': logos } = platformConfigStore.platformConstants.login;
const { form, secondaryIconStyle } = platformConfigStore.platformStyles.login['login-form'];

/** The card over the brand's picture on which people sign in */
export function LoginForm({ title, children, showTitleLogo = true, secondaryLogoStyles, containerStyle, testID = '' }: Props) {
  // The card is measured from the top of its screen, which begins below the status bar, and the keyboard from the phone's.
  const { top } = useSafeAreaInsets();
  return (
    <ScreenFrame testID={testID}>
      <HeroImage pageType={PageType.Login} showTitle={false} style={styles.hero} testID={testID}>
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.screen}>
          <ScrollView contentContainerStyle={styles.scrolled} keyboardShouldPersistTaps="handled" bounces={false}>
            <View style={[styles.card, containerStyle]}>
              <View style={styles.ground} />
              {showHeaderContainer && (
                <View style={styles.strip}>
                  <Icon.ColorSVG
                    name={logos.primaryIconName}
                    style={{ fill: colors.primary2, height: screenSized({ default: 11, tablet: 13 }) }}
                    testID={`${testID}-header--logo`}
                  />
                </View>
              )}
              <View style={[styles.column, form]}>
                {showTitleLogo && (
                  <View {...(title && { accessible: true, accessibilityRole: 'header', accessibilityLabel: title })}>
                    <Icon.ColorSVG
                      name={logos.secondaryIconName}
                      style={{ fill: colors.primary2, ...(secondaryIconStyle as DrawingProps), ...secondaryLogoStyles }}
                      testID={`${testID}-logo`}
                    />
                  </View>
                )}
                {children}
              </View>
            </View>
          </ScrollView>
        </KeyboardAvoidingView>
      </HeroImage>
    </ScreenFrame>
  );
}

const CORNER = 4;

const styles = StyleSheet.create({
  hero: { width: '100%', height: '100%' },
  screen: { flex: 1 },
  scrolled: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  card: { width: '100%', maxWidth: screenSized({ tablet: 476 }), minHeight: screenSized({ default: 500, tablet: 576 }) },
  ground: { ...StyleSheet.absoluteFill, borderRadius: CORNER, backgroundColor: colors.primaryWhite, opacity: 0.9 },
  strip: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: colors.primaryWhite,
  },
  // Room for the language and help, which stand at the foot of the card
  column: { flexGrow: 1, alignItems: 'center', paddingBottom: 68 },
});
