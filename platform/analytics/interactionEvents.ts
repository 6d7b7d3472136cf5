import { Bundle } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import type { RouteName } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { readEventTime } from '@/platform/utils/dates/eventTimes';
import { CALENDAR_DATE_FORMAT, formatDate } from '@/platform/utils/dates/format';
import { useAnalyticsContext } from './AnalyticsContext';
import { analyticsStaticData } from './catalogue';
import { type ContentItem, getEventBrands, getRelatedType } from './contentValues';
import { EVENT_LIVE, EVENT_VIRTUAL } from './eventTypes';
import { useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';
import { ANALYTIC_VALUE_LIMIT, splitEventValues } from './valueRules';

type LiveEvent = {
  uuid?: string | null;
  name?: string | null;
  brands?: readonly { name?: string | null }[] | null;
  date?: { start?: string | null } | null;
  status?: string | null;
};

const getCategory = (route: string | undefined) => analyticsStaticData[route ?? '']?.screenParams.content_category || EmptyValue_AE;

/** Reports what people do with content and controls. The parameters given here are laid over those of the screen. */
export function useAnalyticsInteractionEvents(screenParams?: AnalyticsParams) {
  const { getEventParams } = useScreenBaseParams();
  const { sourceF } = useTranslations();
  const context = useAnalyticsContext();
  const { platformAnalytics: build, applicationType } = platformConfigStore;
  const getBase = () => getEventParams(screenParams);

  return {
    sendAE_PDFViewed(pdf: AnalyticsParams) {
      const base = getBase();
      return sendAnalyticsEvent('interaction_pdf', {
        ...base,
        ...pdf,
        pdf_brand: pdf.pdf_brand || base.content_brand || EmptyValue_AE,
        pdf_category: pdf.pdf_category || base.content_category || EmptyValue_AE,
        pdf_language: pdf.pdf_language || base.content_language || EmptyValue_AE,
        pdf_name: pdf.pdf_name || base.screen_title || EmptyValue_AE,
        pdf_id: pdf.pdf_id || EmptyValue_AE,
      });
    },

    sendAE_SocialButton: (params: AnalyticsParams) => sendAnalyticsEvent('interaction_social', build.socialButton(params, getBase())),

    /** Reports a press on a card; sent only inside related content. */
    sendAE_RelatedContentUsed(target: RouteName | undefined, item: ContentItem): Promise<void> {
      if (!context.isRelatedContent) return Promise.resolve();
      const base = getBase();
      return sendAnalyticsEvent('interaction_related', {
        ...base,
        related_id: item.id || EmptyValue_AE,
        related_name: item.name || EmptyValue_AE,
        ...(applicationType.isMultibrand && getEventBrands('related_brand', item)),
        related_subcategory: item.category?.sourceName || EmptyValue_AE,
        related_category: getCategory(target),
        related_language: base.content_language || EmptyValue_AE,
        ...(applicationType.isMonobrand && { related_type: getRelatedType(item.bundle, item.displayOptions) }),
        ...build.relatedContentUsed(context),
      });
    },

    /** Reports a press on a card; sent only inside a carousel. */
    sendAE_CarouselUsed(target: RouteName | undefined, item: ContentItem): Promise<void> {
      if (!context.isCarouselContent) return Promise.resolve();
      const base = getBase();
      return sendAnalyticsEvent(build.carouselUsedEventName, {
        ...base,
        obj_id: item.id || EmptyValue_AE,
        obj_name: item.name?.trim().slice(0, ANALYTIC_VALUE_LIMIT) || EmptyValue_AE,
        ...(applicationType.isMultibrand && getEventBrands('obj_brand', item)),
        obj_category: getCategory(target),
        obj_language: base.content_language || EmptyValue_AE,
        ...build.carouselUsed(target, item, base, context),
      });
    },

    sendAE_SliderPaginationUsed(slider: AnalyticsParams) {
      const base = getBase();
      return sendAnalyticsEvent('interaction_slider', {
        ...base,
        screen_subtype: base.screen_subtype || EmptyValue_AE,
        slider_name: slider.slider_name ? `${base.screen_type} - ${slider.slider_name}` : EmptyValue_AE,
        ...build.sliderPaginationUsed(slider, base),
      });
    },

    sendAE_AccordionExpand: (params: { accordion_name?: string | null }) =>
      sendAnalyticsEvent('interaction_accordion', {
        ...getBase(),
        ...params,
        accordion_name: sourceF(params.accordion_name) || EmptyValue_AE,
      }),

    sendAE_LiveEventInteraction: (action: { live_action: 'link' | 'register' | 'exclude'; bundle?: string | null }, event: LiveEvent) =>
      sendAnalyticsEvent('interaction_live', {
        ...getBase(),
        live_action: action.live_action,
        live_type: action.bundle === Bundle.LiveEvent ? EVENT_LIVE : EVENT_VIRTUAL,
        live_id: event.uuid,
        live_name: event.name,
        ...splitEventValues(
          'live_brand',
          event.brands?.map(({ name }) => name),
        ),
        live_date: event.date?.start ? formatDate(readEventTime(event.date.start), CALENDAR_DATE_FORMAT) : EmptyValue_AE,
        live_status: event.status?.toLowerCase(),
      }),

    sendAE_ButtonPressed: (button: AnalyticsParams) =>
      sendAnalyticsEvent('interaction_button', { ...getBase(), ...button, button_name: button.button_name || EmptyValue_AE }),

    sendAE_CommentInteraction: (comment: AnalyticsParams) => sendAnalyticsEvent('comment_interaction', { ...getBase(), ...comment }),

    sendAE_SocialSurveyPressed: (survey: AnalyticsParams) => sendAnalyticsEvent('social_survey', { ...getBase(), ...survey }),
  };
}
