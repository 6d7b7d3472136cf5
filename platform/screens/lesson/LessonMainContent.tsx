/*
 * Lays out the main part of a lesson page: picture and hero texts on top, then the list of modules
 * or units. All of it comes from the lesson context, and the launch functions are passed down to
 * the hero and the lists. A hook in the same file ties the context's launch to the unit list: it
 * hands over a function that scrolls to the next unit and highlights it, and runs the same
 * function when the user comes back from a unit.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { ThemedBackdrop } from '@/platform/components/elementary/ThemedBackdrop';
import { useScrollIntoView } from '@/platform/components/page/ScrollIntoView';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { HeroLessonDetails } from './HeroLessonDetails';
import { rootTestID, useLessonContext } from './LessonContext';
import { LessonDetailsHeroImage } from './LessonDetailsHeroImage';
import { LessonTexts } from './LessonTexts';
import { LockedLessonBlock } from './LockedLessonBlock';
import { ModulesSection } from './ModulesSection';
import { UnitsSection } from './UnitsSection';
import { useLessonTheme } from './useLessonTheme';

const { hideMainGradient } = platformConfigStore.platformConstants['lesson-details'];
const look = platformConfigStore.platformStyles['lesson-details']['lesson-main-content'];

/**
 * In milliseconds, counted from the latest call to show.
 */
const HIGHLIGHT_TIME = 2000;

/** Brings the next unit into view and lights it for a moment, at a launch without a module to open and on the way back from a unit. */
function useNextUnitHelper() {
  const { updateUnitsHelpers } = useLessonContext();
  const scrollIntoView = useScrollIntoView();
  // Filled by UnitsSection through its ref; it stays null while there are no units, and show then
  // does nothing.
  const nextUnit = useRef<HostInstance>(null);
  const [isHighlighted, setHighlighted] = useState(false);
  // Kept in a ref, as a change of timer needs no render.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The old timer must go before a new one is set, or it would end the new highlight early: with
  // calls at 0 and 1500 ms the light goes out at 3500 and not at 2000.
  const show = () => {
    if (!nextUnit.current) return;
    scrollIntoView(nextUnit.current);
    setHighlighted(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setHighlighted(false), HIGHLIGHT_TIME);
  };
  // An effect event can be left out of the dependencies, so the function is handed over once on
  // mount and not again at each new context value.
  const register = useEffectEvent(() => updateUnitsHelpers(show));
  useEffect(() => {
    register();
    // Stops a pending timer when the page goes away, so it can't set state afterwards.
    return () => clearTimeout(timer.current);
  }, []);

  // Tells a return from a unit apart from other ways of gaining focus, such as the first opening
  // or a return from a module. It is cleared on each focus, so one opened unit leads to one
  // highlight.
  const isUnitOpen = useRef(false);
  useFocusedScreen(() => {
    if (isUnitOpen.current) show();
    isUnitOpen.current = false;
  });
  // Only sets the mark; the scroll waits until the screen has focus again.
  const showOnReturn = () => {
    isUnitOpen.current = true;
  };
  return { nextUnit, isHighlighted, showOnReturn };
}

/** What the lesson is, and its modules or units */
export function LessonMainContent() {
  const { lesson, bundle, launchButtonLabel, launchButtonDisabled, launchLesson, launchModule, startLesson } = useLessonContext();
  const themed = useLessonTheme();
  const { isLandscape } = useOrientationContext();
  const { isInternetReachable } = useInternetContext();
  const { f } = useTranslations();
  const { nextUnit, isHighlighted, showOnReturn } = useNextUnitHelper();
  const { modules, units, isLocked, prerequisites } = lesson;
  // Opening a unit counts as beginning the lesson, so the start is recorded here as well as the
  // mark for the return.
  const beginUnit = () => {
    startLesson();
    showOnReturn();
  };
  // Must match the condition in LessonDetailsHeroImage, which halves the picture under the same
  // one; otherwise the row would be too wide or half empty.
  const isWide = IS_TABLET_SCREEN && isLandscape;
  // A single module gets no list, as the hero's button already leads to it, while a single unit is
  // still listed. Modules are disabled without internet; units get no such flag. The text column
  // takes the wide style on a landscape tablet, the tablet style on an upright one and the
  // configured style on a phone.
  return (
    <View style={{ backgroundColor: themed?.colors?.brandStatementBackground }}>
      {!hideMainGradient && <LinearGradient colors={[colors.transparent, colors.tag3]} style={StyleSheet.absoluteFill} />}
      <ThemedBackdrop name={themed?.images?.brandStatementBackground} />
      <View style={[styles.hero, isWide && styles.wideHero]}>
        <LessonDetailsHeroImage data={lesson} testID={rootTestID} />
        <View style={[isWide && styles.wideColumn, IS_TABLET_SCREEN ? !isWide && styles.tabletColumn : look?.contentWrapperStyle]}>
          <HeroLessonDetails
            data={lesson}
            launchButtonLabel={launchButtonLabel}
            launchDisabled={launchButtonDisabled}
            onLaunchPress={launchLesson}
            themed={themed}
            testID={rootTestID}
          />
          {isLocked && <LockedLessonBlock prerequisites={prerequisites ?? []} contentType={bundle} themed={themed} testID={rootTestID} />}
          <LessonTexts />
        </View>
      </View>
      {modules && modules.length > 1 && (
        <ModulesSection
          title={f('pages.courseDetails.sections.modules')}
          modules={modules}
          onLaunchModule={launchModule}
          disabled={!isInternetReachable}
          themed={themed}
          testID={rootTestID}
        />
      )}
      {units && units.length > 0 && (
        <UnitsSection
          ref={nextUnit}
          items={units}
          isHighlightedUnit={isHighlighted}
          onLaunchUnit={beginUnit}
          themed={themed}
          testID={rootTestID}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { paddingBottom: 32 },
  wideHero: { flexDirection: 'row' },
  // In line with the picture, which has a wider margin there
  tabletColumn: { paddingTop: 32, paddingHorizontal: 16 },
  wideColumn: { flex: 1, paddingTop: 48 },
});
