/*
 * Lets the user pick all time, a day, a week or a month, and shows the matching events on demand.
 * One calendar state is created from the route's params and shared by the footer's button and the
 * sections, so the button acts on what the sections have set. The sections are an accordion with
 * the options first and the calendar second. When the facets fail to load, an error with a retry
 * takes the place of the sections, and the footer disappears.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { withAccordionAnalyticsContext } from '@/platform/analytics/wrappers/accordion';
import { Button } from '@/platform/components/elementary/Button';
import { RadioOptions } from '@/platform/components/elementary/RadioOptions';
import { Separator } from '@/platform/components/elementary/Separator';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ErrorInfo } from '@/platform/components/listing/ErrorInfo';
import { usePageLoadingContext } from '@/platform/components/page/PageLoadingContext';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { AccordionHeader } from '@/platform/components/sections/AccordionHeader';
import { Collapsible, type CollapsibleProps } from '@/platform/components/sections/Collapsible';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { PERIOD_OPTIONS } from '@/platform/constants/filters';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { Calendar } from './Calendar';
import { type CalendarState, useCalendar } from './useCalendar';

const { platformConstants, platformFonts, platformStyles } = platformConfigStore;
const { accordionTitle } = platformConstants.period;
const testID = 'period';

/** Narrows a list of events to a day, a week or a month. */
function Period() {
  const { f } = useTranslations();
  // The state lives here, above both the footer and the sections. A second call of the hook
  // further down would hold a choice that the button knows nothing about.
  const calendar = useCalendar(useRoute<RouteProp<AllRoutes, typeof routes.PERIOD>>().params);
  const { facetsError, saveActive, handleShowResults } = calendar;
  return (
    <ScrollPage
      headerType="sticky-title-header"
      headerThemeType="secondary"
      headerTitle="common.calendarFilters.drawer.title"
      headerTitleType={platformFonts.period.header.title.type}
      headerTitleStyle={platformStyles.period.headerTitle}
      headerBackButton
      headerBackButtonIconName="Close"
      headerBottomBorder
      screenBackgroundColor={colors.whiteAbsolute}
      disableBounces
      footer={
        !facetsError && (
          <View style={styles.footer}>
            <Button
              label={f('common.filters.showResults')}
              disabled={!saveActive}
              onPress={handleShowResults}
              style={styles.button}
              testID={`${testID}-show-button`}
            />
          </View>
        )
      }
      style={styles.content}
      testID={testID}
    >
      <PeriodSections calendar={calendar} />
    </ScrollPage>
  );
}

export const PeriodScreen = withError(Period);

type Section = { title: string; content: React.ReactNode };

/**
 * Wrapped once, outside the components. Wrapping during a render would give a new component type
 * each time, and React would mount the whole accordion anew.
 */
const Accordion = withAccordionAnalyticsContext<CollapsibleProps<Section>>(Collapsible);

/** The choice of a period, and the calendar for it */
export function PeriodSections({ calendar }: { calendar: CalendarState }) {
  const { f } = useTranslations();
  const { loading, facetsError, countAgain, selectedOption, handleSelectOption } = calendar;
  // The indexes of the open sections, both at first. They go by position, so the 1 may stay here
  // while all time is chosen and there is no second section.
  const [activeSections, setActiveSections] = useState([0, 1]);
  const setPageLoading = usePageLoadingContext();
  // Reports loading to the page through its context. It is done in an effect because a component
  // must not set the state of another one while rendering.
  useEffect(() => setPageLoading(loading), [loading, setPageLoading]);
  // Animates the calendar's coming and going, and the change between the grid and the bare month,
  // when another option is chosen.
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [selectedOption]);
  // Stands after the hooks, as React needs them to be called in the same order on each render,
  // with or without an error.
  if (facetsError) return <ErrorInfo errorCode={getErrorCode(facetsError)} onRetry={countAgain} testID={testID} />;

  const options = (
    <RadioOptions options={Object.values(PERIOD_OPTIONS)} selected={selectedOption} onChange={handleSelectOption} testID={testID} />
  );
  // The order counts: the header of index 0 draws the separator, and the one of index 1 is the
  // only one not shown as checked.
  const sections: Section[] = [{ title: f(accordionTitle), content: options }];
  // All time has no day to pick, so the calendar is left out. For months it stays, but shows only
  // the name and the arrows.
  if (selectedOption !== PERIOD_OPTIONS.ALL_TIME) {
    sections.push({ title: f('common.filters.calendar.title'), content: <Calendar calendar={calendar} /> });
  }
  return (
    <Accordion
      sections={sections}
      activeSections={activeSections}
      onChange={setActiveSections}
      expandMultiple
      renderHeader={({ title }, index, isActive) => (
        <AccordionHeader
          title={title}
          index={index}
          isActive={isActive}
          isAnyChecked={index !== 1}
          renderSeparator={index === 0}
          testID={testID}
        />
      )}
      renderContent={({ content }) => <View style={styles.section}>{content}</View>}
      renderFooter={() => <Separator />}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  section: { paddingBottom: 24 },
  footer: { alignItems: 'center', paddingHorizontal: 24 },
  button: { minWidth: 210 },
});
