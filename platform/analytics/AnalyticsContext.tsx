import { createContext, type ReactNode, use, useState } from 'react';
import type { ScreenAnalyticsParams } from '@/platform/config/types/analytics';

type Place = {
  /** Name of the screen in the catalogue, where it isn't the route's own */
  routeName?: string;
  screenParams?: ScreenAnalyticsParams;
  isRelatedContent?: boolean;
  isCarouselContent?: boolean;
  sliderName_AE?: string;
  sliderType_AE?: string;
};

type InnerState = {
  ignoreNextScreenView: { current: boolean };
  /** Sets the flag after what is happening now, which may still need its old value. */
  setIgnoreNextScreenView: (value: boolean) => void;
};

export type AnalyticsContextValue = Place & {
  innerState: InnerState;
  /** Replaces the parameters that were added to the screen's own before. */
  updateScreenParams: (extra: ScreenAnalyticsParams) => void;
};

export const AnalyticsContext = createContext<AnalyticsContextValue>({
  innerState: { ignoreNextScreenView: { current: false }, setIgnoreNextScreenView: () => undefined },
  updateScreenParams: () => undefined,
});

export const useAnalyticsContext = (): AnalyticsContextValue => use(AnalyticsContext);

function createInnerState(): InnerState {
  const ignoreNextScreenView = { current: false };
  const setIgnoreNextScreenView = (value: boolean) =>
    void setTimeout(() => {
      ignoreNextScreenView.current = value;
    });
  return { ignoreNextScreenView, setIgnoreNextScreenView };
}

/** Tells the events below where they happen. It hides the context above: whoever wants its values hands them in. */
export function AnalyticsContextProvider(props: Place & { children: ReactNode }) {
  // The rest of the properties would be a new object each time, and draw all cards of a list anew with each change of it.
  const { children, screenParams, routeName, isRelatedContent, isCarouselContent, sliderName_AE, sliderType_AE } = props;
  const place = { routeName, isRelatedContent, isCarouselContent, sliderName_AE, sliderType_AE };
  const [innerState] = useState(createInnerState);
  const [extra, updateScreenParams] = useState<ScreenAnalyticsParams>({});
  return (
    <AnalyticsContext value={{ ...place, screenParams: { ...screenParams, ...extra }, innerState, updateScreenParams }}>
      {children}
    </AnalyticsContext>
  );
}
