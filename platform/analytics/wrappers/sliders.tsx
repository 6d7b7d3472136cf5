import type { ComponentType } from 'react';
import { AnalyticsContextProvider, type AnalyticsContextValue, useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { beforeHandler } from './beforeHandler';

export type SliderAnalyticsProps = {
  /** Name of the slider as people know it: "Keep Learning" */
  sliderName_AE?: string;
  /** Name of the slider in the analytics: "homekeeplearning" */
  sliderType_AE?: string;
  /** Subtype to report in place of the slider's name; an empty one counts too */
  sliderScreenSubtype_AE?: string;
};

export function withSliderAnalyticsContext<Props extends { onSlide?: (index: number) => void }>(
  Component: ComponentType<Props>,
  kind: 'Slider' | 'Carousel',
) {
  return function SliderWithAnalytics(props: Props & SliderAnalyticsProps) {
    const { sliderName_AE: name, sliderType_AE, sliderScreenSubtype_AE } = props;
    const { sendAE_SliderPaginationUsed } = useAnalyticsInteractionEvents();
    const report = () =>
      sendAE_SliderPaginationUsed({
        screen_subtype: sliderScreenSubtype_AE ?? name,
        slider_name: name && `${name} - ${kind}`,
        slider_type: sliderType_AE,
      });
    return <Component {...props} onSlide={beforeHandler(report, props.onSlide)} />;
  };
}

type Overridable = Pick<AnalyticsContextValue, 'routeName' | 'screenParams' | 'isRelatedContent' | 'sliderName_AE' | 'sliderType_AE'>;

/** Presses on cards inside count as use of the carousel. */
export function withCarouselAnalyticsContext<Props extends object>(Component: ComponentType<Props>) {
  return function CarouselWithAnalytics(props: Props & Overridable) {
    const outer = useAnalyticsContext();
    return (
      <AnalyticsContextProvider
        routeName={props.routeName ?? outer.routeName}
        screenParams={props.screenParams ?? outer.screenParams}
        isRelatedContent={props.isRelatedContent ?? outer.isRelatedContent}
        sliderName_AE={props.sliderName_AE ?? outer.sliderName_AE}
        sliderType_AE={props.sliderType_AE}
        isCarouselContent
      >
        <Component {...props} />
      </AnalyticsContextProvider>
    );
  };
}
