/*
 * Draws the top block of a lesson page: brand line, title, facts, progress bar and launch button.
 * It holds no state and starts nothing by itself; lesson, button label, disabled flag and press
 * handler come in as props, so the owner of the lesson decides what a launch does. Sizes and fonts
 * come from the platform config, colours from the theme, and a colour the theme lacks leaves the
 * component's own in place.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/platform/components/cards/ProgressBar';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BrandMetadata } from './BrandMetadata';
import type { Lesson, LessonContextValue } from './LessonContext';
import { LessonMetadata } from './LessonMetadata';

type Props = {
  data: Lesson;
  launchButtonLabel: LessonContextValue['launchButtonLabel'];
  launchDisabled: boolean;
  onLaunchPress: () => void;
  themed: Themed;
  testID: string;
};

/**
 * Read once, when the module is evaluated, so the config store must already hold its styles, fonts
 * and constants by the time of this import.
 */
const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const look = platformConfigStore.platformStyles['lesson-details']['hero-lesson-details'];
const { titleFontType } = platformConfigStore.platformFonts['lesson-details'];
/**
 * Counted in string length, and the comparison is strict: a title of 40 keeps the configured font,
 * one of 41 gets the smaller heading. Tablets keep the configured font at any length.
 */
const LONG_TITLE = 40;
const { showBrandData } = platformConfigStore.platformConstants['lesson-details'];

/** The lesson in a few words, how far the user is, and the way on */
export function HeroLessonDetails({ data, launchButtonLabel, launchDisabled, onLaunchPress, themed, testID }: Props) {
  // Comes with the route and not with the lesson: the same lesson hides its brand line when opened
  // with this flag.
  const { isRetailOperations } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>().params;
  const { bundleLocale } = useTranslations();
  const { name, brand, bundle, duration, modules, units, progress } = data;
  // Without a theme all five are undefined, which the style checks below turn into false, an entry
  // that React Native skips.
  const { buttonBackground, buttonText, progressActive, progressBackground, sectionBrandText } = themed?.colors ?? {};
  // The launch button belongs on the first screen, however much an editor has to say.
  const isLong = !IS_TABLET_SCREEN && (name?.length ?? 0) > LONG_TITLE;
  // The part count uses || and not ??, so an empty module list falls through to the units: no
  // modules and 5 units give 5. In the button's label style the disabled look stands last, so it
  // wins over the theme's text colour.
  return (
    <View style={styles.hero}>
      {showBrandData && !isRetailOperations && <BrandMetadata brand={brand} themed={themed} testID={testID} />}
      <Text
        type={isLong ? 'heading-xs' : titleFontType}
        colorValue={sectionBrandText}
        accessibilityRole="header"
        style={look.title}
        testID={`${testID}-title`}
      >
        {name}
      </Text>
      <LessonMetadata
        bundle={bundle}
        bundleName={bundle && bundleLocale({ bundle })}
        duration={duration}
        modulesCount={modules?.length || units?.length}
        themed={themed}
        testID={testID}
      />
      <ProgressBar
        progress={progress}
        containerStyle={styles.progress}
        backgroundStyle={progressBackground !== undefined && { backgroundColor: progressBackground }}
        progressStyle={progressActive !== undefined && { backgroundColor: progressActive }}
        testID={`${testID}-progress`}
      />
      <ButtonAE
        type="tertiary"
        label={launchButtonLabel.value}
        disabled={launchDisabled}
        onPress={onLaunchPress}
        style={[styles.button, buttonBackground !== undefined && { backgroundColor: buttonBackground }]}
        labelStyle={[buttonText !== undefined && { color: buttonText }, launchDisabled && look.buttonDisabledLabel]}
        analyticsID="lesson-launch"
        analyticsParams={{ sourceNameKey: launchButtonLabel.key }}
        testID={`${testID}-launch`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { paddingHorizontal: horizontalSpaceValue, marginBottom: 40 },
  progress: { flexGrow: 0, marginTop: 24, borderRadius: 4 },
  button: { marginTop: 24 },
});
