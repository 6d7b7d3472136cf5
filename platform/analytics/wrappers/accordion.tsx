import type { ComponentType } from 'react';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { beforeHandler } from './beforeHandler';

type AccordionProps = {
  sections: readonly { title?: string | null; label?: string | null }[];
  activeSections: readonly number[];
  onChange?: (activeSections: number[]) => void;
};

export function withAccordionAnalyticsContext<Props extends AccordionProps>(Component: ComponentType<Props>) {
  return function AccordionWithAnalytics(props: Props) {
    const { sections, activeSections, onChange } = props;
    const { sendAE_AccordionExpand } = useAnalyticsInteractionEvents();

    function report(nowActive: number[]) {
      const opened = nowActive.find((index) => !activeSections.includes(index));
      if (opened === undefined) return;
      void sendAE_AccordionExpand({ accordion_name: sections[opened]?.title || sections[opened]?.label });
    }
    return <Component {...props} onChange={beforeHandler(report, onChange)} />;
  };
}
