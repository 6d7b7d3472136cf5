import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Separator } from '@/platform/components/elementary/Separator';
import { FAQAccordion } from '@/platform/components/faq/FAQAccordion';
import { AboutSection } from '@/platform/components/sections/AboutSection';
import { HighlightsSection } from '@/platform/components/sections/HighlightsSection';
import { TagsSection } from '@/platform/components/subnavigation/TagsSection';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { EventBanner } from './EventBanner';
import { EventDescription } from './EventDescription';
import type { EventActions, EventDetailsItem } from './eventDetailsItem';
import { EventHosts } from './EventHosts';
import { EventRelated } from './EventRelated';

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const { aboutSectionTitle } = platformConfigStore.platformConstants['event-details']['event-details-content'];
const look = platformConfigStore.platformStyles['event-details'];
const topicTheme = { colors: { tagsBackground: colors.tag3, tagsLabel: colors.primary3 } };

/** All that is known of an event */
export function EventContent({ event, ...actions }: EventActions & { event: EventDetailsItem }) {
  const { f } = useTranslations();
  const { isLandscape, screenWidth } = useOrientationContext();
  const { screenParams } = useAnalyticsContext();
  useAE_ScreenViewed(screenParams, Boolean(event.sourceName && event.brands));
  const { description, highlights, hosts, resources, topics } = event;
  const isWide = IS_TABLET_SCREEN && isLandscape;
  return (
    <>
      <View style={isWide && styles.row}>
        <EventBanner event={event} />
        <View style={isWide ? [styles.wideColumn, { width: screenWidth / 2 - 48 }] : IS_TABLET_SCREEN && styles.tabletColumn}>
          <EventDescription event={event} {...actions} />
          {Boolean(description) && (
            <AboutSection title={f(aboutSectionTitle)} description={description!} themed={undefined} testID="event-details-about" />
          )}
          {Boolean(highlights?.length) && (
            <HighlightsSection
              title={f('pages.eventDetails.sections.whatYouWillLearn')}
              highlights={highlights!}
              themed={undefined}
              testID="event-details-highlights"
            />
          )}
          {Boolean(hosts?.length) && <EventHosts hosts={hosts!} />}
          {Boolean(resources?.length) && <EventResources resources={resources!} />}
          {Boolean(topics?.length) && (
            <>
              <Separator style={[styles.separator, look['event-details-content'].separator]} />
              <TagsSection
                tags={topics}
                themed={topicTheme}
                analyticsID="live-event-tag"
                style={look['event-details-content'].tags}
                testID="event-details-topics"
              />
            </>
          )}
        </View>
      </View>
      <EventRelated event={event} />
    </>
  );
}

function EventResources({ resources }: { resources: NonNullable<EventDetailsItem['resources']> }) {
  const { f } = useTranslations();
  const [activeSection, setActiveSection] = useState<number>();
  return (
    <FAQAccordion
      sections={[
        {
          title: f('pages.productDetails.sections.howToDemo.accordion.additionalResources.title'),
          content: { type: 'resources', resources },
        },
      ]}
      activeSection={activeSection}
      onActiveSectionChange={setActiveSection}
      hideFooterSeparator
      style={styles.resources}
      sectionHeaderStyle={look.faq.sectionHeaderStyle}
      testID="event-details-resources"
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wideColumn: { paddingTop: 48 },
  // In line with the picture, which has a wider margin there
  tabletColumn: { paddingHorizontal: 16 },
  separator: { marginHorizontal: horizontalSpaceValue, marginBottom: 32 },
  resources: { paddingHorizontal: horizontalSpaceValue, paddingTop: 0, paddingBottom: 8 },
});
