/*
 * Shows the steps of a demonstration as a carousel with a step label above and arrows below, or as
 * plain text when there is one step. The active step belongs to the parent. An arrow press scrolls
 * the carousel and sets the step, while a scroll reported by the carousel sets it the other way
 * round. Steps count from 1 and carousel indexes from 0, and the change between them happens in
 * the inner carousel component.
 */
import { type ReactElement, useRef } from 'react';
import { withCarouselAnalyticsContext, withSliderAnalyticsContext } from '@/platform/analytics/wrappers/sliders';
import { type CarouselHandle, CustomCarousel } from '@/platform/components/carousels/CustomCarousel';
import { Text } from '@/platform/components/elementary/Text';
import { useProductTheme } from '@/platform/screens/product/ProductContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { ArrowsPagination } from './ArrowsPagination';
import { MAX_WIDTH, SIDE_PADDING } from './sizes';

type StepProps = {
  steps: readonly string[];
  /** Number of the step, counted from 1 */
  activeStep: number;
  /**
   * Takes a number from 1. Arrow presses and scroll reports both call it, so it has to bear the
   * step that is already active.
   */
  setActiveStep: (step: number) => void;
  testID: string;
};

/** The steps of a demonstration, one at a time; a single one stands alone */
export function StepsCarousel({ steps, ...props }: StepProps) {
  const { screenWidth } = useOrientationContext();
  const color = useProductTheme()?.colors?.howToDemoHeaderText;
  // The room between the side paddings: 672 - 112 = 560 on a tablet, 390 - 48 = 342 on a phone 390
  // wide.
  const itemWidth = (IS_TABLET_SCREEN ? MAX_WIDTH : screenWidth) - 2 * SIDE_PADDING;
  const renderItem = ({ item, index }: { item: Step; index: number }) => (
    <Text type="body" colorValue={color} style={{ width: itemWidth }} testID={`${props.testID}-item-${index}`}>
      {item.text}
    </Text>
  );
  // The position serves as the id because two steps may have the same text.
  const items = steps.map((text, index) => ({ id: String(index), text }));
  const [only, ...others] = items;
  // A single step needs no label, arrows or slider analytics. An empty list does not stop here and
  // goes on to the carousel.
  if (only && others.length === 0) return renderItem({ item: only, index: 0 });
  return (
    <ArrowTextCarouselAE
      {...props}
      data={items}
      itemWidth={itemWidth}
      renderItem={renderItem}
      sliderName_AE="How To"
      sliderType_AE="spphowto"
    />
  );
}

type Step = { id: string; text: string };

type CarouselProps = Omit<StepProps, 'steps'> & {
  data: readonly Step[];
  itemWidth: number;
  renderItem: (info: { item: Step; index: number }) => ReactElement;
  /** Called for each step that is reached */
  onSlide?: (index: number) => void;
};

function ArrowsTextCarousel({ data, itemWidth, renderItem, activeStep, setActiveStep, onSlide, testID }: CarouselProps) {
  const carousel = useRef<CarouselHandle>(null);
  const { f } = useTranslations();
  const color = useProductTheme()?.colors?.howToDemoHeaderTextAccent;
  // Sets the step at once, without waiting for the carousel to report the scroll. Nothing is
  // clamped here: the arrows are disabled at both ends, which keeps the step within 1 and
  // data.length.
  const go = (step: number) => {
    carousel.current?.scrollToIndex(step - 1);
    setActiveStep(step);
  };
  return (
    <>
      <Text type="all-caps" colorValue={color} style={{ marginBottom: 8 }} testID={`${testID}-step-count`}>
        {f('pages.productDetails.sections.howToDemo.slider.step', { stepIndex: activeStep })}
      </Text>
      <CustomCarousel
        ref={carousel}
        data={data}
        itemWidth={itemWidth}
        renderItem={renderItem}
        onScrollToItem={(index) => {
          // The way back from scrolling: index 0 is step 1.
          setActiveStep(index + 1);
          onSlide?.(index);
        }}
      />
      <ArrowsPagination
        stepsCount={data.length}
        currentStep={activeStep}
        onPreviousPress={() => go(activeStep - 1)}
        onNextPress={() => go(activeStep + 1)}
        testID={`${testID}-pagination`}
      />
    </>
  );
}

/**
 * Wrapped once, outside the render. Wrapping inside a component would make a new type on each
 * render and mount the carousel anew, losing its position.
 */
const ArrowTextCarouselAE = withSliderAnalyticsContext(withCarouselAnalyticsContext(ArrowsTextCarousel), 'Slider');
