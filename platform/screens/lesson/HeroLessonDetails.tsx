import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/platform/components/cards/ProgressBar';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useLessonContext } from './LessonContext';
import { LessonMetadata } from './LessonMetadata';
import { useLessonTheme } from './useLessonTheme';

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const look = platformConfigStore.platformStyles['lesson-details']['hero-lesson-details'];
const { titleFontType } = platformConfigStore.platformFonts['lesson-details'];
const LONG_TITLE = 40;
const { showBrandData } = platformConfigStore.platformConstants['lesson-details'];

/** The lesson in a few words, how far the user is, and the way on */
export function HeroLessonDetails() {
  const { isRetailOperations } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>().params;
  const { lesson, launchButtonLabel, launchButtonDisabled, launchLesson } = useLessonContext();
  const { buttonBackground, buttonText, progressActive, progressBackground, sectionBrandText } = useLessonTheme()?.colors ?? {};
  // The launch button belongs on the first screen, however much an editor has to say.
  const isLong = !IS_TABLET_SCREEN && (lesson.name?.length ?? 0) > LONG_TITLE;
  return (
    <View style={styles.hero}>
      {showBrandData && !isRetailOperations && lesson.brand?.name && (
        <Text type="all-caps" colorValue={sectionBrandText} testID="lesson-path-brand">
          {lesson.brand.name}
        </Text>
      )}
      <Text
        type={isLong ? 'heading-xs' : titleFontType}
        colorValue={sectionBrandText}
        accessibilityRole="header"
        style={look.title}
        testID="lesson-path-title"
      >
        {lesson.name}
      </Text>
      <LessonMetadata />
      <ProgressBar
        progress={lesson.progress}
        containerStyle={styles.progress}
        backgroundStyle={{ backgroundColor: progressBackground }}
        progressStyle={{ backgroundColor: progressActive }}
        testID="lesson-path-progress"
      />
      <ButtonAE
        type="tertiary"
        label={launchButtonLabel.value}
        disabled={launchButtonDisabled}
        onPress={launchLesson}
        style={[styles.button, { backgroundColor: buttonBackground }]}
        labelStyle={[{ color: buttonText }, launchButtonDisabled && look.buttonDisabledLabel]}
        analyticsID="lesson-launch"
        analyticsParams={{ sourceNameKey: launchButtonLabel.key }}
        testID="lesson-path-launch"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { paddingHorizontal: horizontalSpaceValue, marginBottom: 40 },
  progress: { flexGrow: 0, marginTop: 24, borderRadius: 4 },
  button: { marginTop: 24 },
});
