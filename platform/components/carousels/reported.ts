import type { ReactElement } from 'react';
import { type SliderAnalyticsProps, withCarouselAnalyticsContext, withSliderAnalyticsContext } from '@/platform/analytics/wrappers/sliders';
import { CardSwiper, type CardSwiperProps } from './CardSwiper';
import { Carousel, type CarouselProps } from './Carousel';

type Reported<Props> = Props & SliderAnalyticsProps;

// Their analytics know when the user slides, and that a card inside was pressed. The wrappers lose the type of the items.
export const CarouselAE = withSliderAnalyticsContext(withCarouselAnalyticsContext(Carousel), 'Slider') as <
  Item extends { id?: string | null },
>(
  props: Reported<CarouselProps<Item>>,
) => ReactElement;

export const CardSwiperAE = withSliderAnalyticsContext(withCarouselAnalyticsContext(CardSwiper), 'Carousel') as <
  Item extends { uuid?: string | null },
>(
  props: Reported<CardSwiperProps<Item>>,
) => ReactElement;
