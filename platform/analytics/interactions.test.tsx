import '@/testing/brand';
import { fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { PERIOD_OPTIONS } from '@/platform/constants/filters';
import { analyticsService } from '@/platform/device/analyticsService';
import { openApp, takeEvents } from '@/testing/navigator';
import { AnalyticsContextProvider } from './AnalyticsContext';
import { useAnalyticsFilterEvents } from './filterEvents';
import { useAnalyticsInteractionEvents } from './interactionEvents';
import { withAccordionAnalyticsContext } from './wrappers/accordion';
import { withBookmarkAnalyticsContext } from './wrappers/bookmark';
import { withBackButtonAnalyticsContext } from './wrappers/buttons';
import { withClearAllAnalyticsContext } from './wrappers/listingControls';
import { withCarouselAnalyticsContext, withSliderAnalyticsContext } from './wrappers/sliders';

const press = (label: string) => fireEvent.click(screen.getByText(label));

test.each([
  ['the name of the catalogue', 'Article Details', 'paragraph-link', undefined, 'article_details_paragraph_link'],
  ['the English text of a key', 'Article Details', 'paragraph-link', { sourceNameKey: 'actions.save' }, 'Save'],
  ['a name as it stands', 'Article Details', 'article-tag', { sourceName: 'Care' }, 'Care'],
  ['no name at all', 'Article Details', 'article-tag', undefined, '_empty_'],
  ['the button of the password step', 'LoginPassword', 'password-continue', undefined, 'Log in'],
])('a press reports %s', (_, routeName, analyticsID, analyticsParams, name) => {
  const onPress = jest.fn();
  openApp({
    Home: () => (
      <AnalyticsContextProvider routeName={routeName}>
        <ButtonAE label="go" {...{ analyticsID, analyticsParams, onPress }} />
        <ButtonAE label="unlisted" analyticsID="elsewhere" onPress={onPress} />
      </AnalyticsContextProvider>
    ),
  });
  press('go');
  press('unlisted');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(takeEvents('button_action', 'button_name')).toEqual([['interaction_button', 'new screen', name]]);
});

test('a press goes on at once while the service is busy, and when it fails', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const logEvent = jest.spyOn(analyticsService, 'logEvent');
  const onPress = jest.fn();
  openApp({ SelectDoor: () => <ButtonAE label="go" analyticsID="door-skip" onPress={onPress} /> });

  logEvent.mockReturnValueOnce(new Promise(() => {}));
  press('go');
  expect(onPress).toHaveBeenCalledTimes(1);
  logEvent.mockRejectedValueOnce(new Error('no service'));
  press('go');
  expect(onPress).toHaveBeenCalledTimes(2);
  await Promise.resolve();
  expect(warn).toHaveBeenCalledWith(expect.any(String), 'interaction_button', expect.any(Error));
  logEvent.mockRestore();
});

test('cards report where they stand, and sliders their pages', () => {
  const item = { id: '7', name: `  ${'n'.repeat(40)}`, bundle: 'Product' };
  function Card({ label }: { label: string }) {
    const { sendAE_CarouselUsed, sendAE_RelatedContentUsed } = useAnalyticsInteractionEvents();
    const onClick = () => {
      void sendAE_CarouselUsed('SPP', item);
      void sendAE_RelatedContentUsed('SPP', item);
    };
    return <button onClick={onClick}>{label}</button>;
  }
  const Plain = ({ onSlide, children }: { onSlide?: (index: number) => void; children?: ReactNode }) => (
    <div>
      <button onClick={() => onSlide?.(1)}>slide</button>
      {children}
    </div>
  );
  const Carousel = withSliderAnalyticsContext(withCarouselAnalyticsContext(Plain), 'Slider');
  openApp({
    SPP: () => (
      <AnalyticsContextProvider isRelatedContent screenParams={{ screen_subtype: 'Care' }}>
        <Carousel sliderName_AE="Related Products">
          <Card label="card" />
        </Carousel>
        <AnalyticsContextProvider>
          <Card label="plain card" />
        </AnalyticsContextProvider>
      </AnalyticsContextProvider>
    ),
  });
  press('plain card');
  expect(takeEvents()).toEqual([]);
  press('card');
  press('slide');
  const details = ['screen_subtype', 'obj_name', 'obj_category', 'related_type', 'slider_name'];
  expect(takeEvents(...details)).toEqual([
    ['interaction_carousel', 'Care', 'n'.repeat(36), 'Products', undefined, undefined],
    ['interaction_related', 'Care', undefined, undefined, 'Products', undefined],
    ['interaction_slider', 'Care', undefined, undefined, undefined, 'SPP - Related Products - Slider'],
  ]);
});

test('bookmarks, accordions and the back button report what was done with them', () => {
  const Bookmark = withBookmarkAnalyticsContext((props: { entity: object; handleToggle?: (isAdded: boolean) => void }) => (
    <button onClick={() => props.handleToggle?.(false)}>bookmark</button>
  ));
  type Sections = { sections: { title: string }[]; activeSections: number[]; onChange?: (active: number[]) => void };
  const Accordion = withAccordionAnalyticsContext(({ onChange }: Sections) => (
    <>
      <button onClick={() => onChange?.([0, 1])}>open second</button>
      <button onClick={() => onChange?.([])}>close all</button>
    </>
  ));
  const Back = withBackButtonAnalyticsContext(({ onPress }: { onPress?: () => void }) => <button onClick={onPress}>back</button>);
  const categories = ['a', 'b', 'c'].map((letter) => ({ name: letter.repeat(20) }));
  const app = openApp({
    Events: () => <p>events</p>,
    SPP: () => (
      <AnalyticsContextProvider screenParams={{ screen_subtype: 'Care' }}>
        <Bookmark entity={{ id: '7', bundle: 'Course', categories }} />
        <Accordion sections={[{ title: 'First' }, { title: 'actions.save' }]} activeSections={[0]} />
        <Back />
      </AnalyticsContextProvider>
    ),
  });
  app.open('SPP');
  ['bookmark', 'open second', 'close all', 'back'].forEach(press);
  expect(takeEvents('bookmark_action', 'bookmark_subtype2', 'accordion_name', 'screen_subtype')).toEqual([
    ['content_bookmark', -1, 'c'.repeat(20), undefined, '_empty_'],
    ['interaction_accordion', undefined, undefined, 'Save', 'Care'],
    ['back_button', undefined, undefined, undefined, '_empty_'],
  ]);
  expect(screen.queryByText('back')).toBeNull();
});

test('the filter screen speaks for the listing behind it', () => {
  const ClearAll = withClearAllAnalyticsContext(({ onPress }: { onPress?: () => void }) => <button onClick={onPress}>clear</button>);
  function Filter() {
    const { sendAE_FilterUsed } = useAnalyticsFilterEvents();
    return (
      <>
        <button onClick={() => void sendAE_FilterUsed({ filter_name01: 'Brand' })}>results</button>
        <ClearAll />
      </>
    );
  }
  openApp({ Filter }, { params: { previousRoute: 'Collection listing', pageType: 'VideoListing' } });
  press('results');
  press('clear');
  expect(takeEvents('screen_id', 'screen_type', 'content_category', 'filter_name01')).toEqual([
    ['filter_used', '210434', 'Video Listing', 'Videos', 'Brand'],
    ['filter_cleared', '210434', 'Filters', 'Filters', undefined],
  ]);
});

test('changes of order and period report their English names', () => {
  function Controls() {
    const { sendAE_SortTypeChanged, sendAE_LiveEventDateSortChanged } = useAnalyticsFilterEvents();
    const week = { dateMin: '2024-03-04T00:00:00', dateMax: '2024-03-10T23:59:59' };
    const sort = () => {
      void sendAE_SortTypeChanged('common.sortingBy.alphabetical');
      void sendAE_SortTypeChanged();
      void sendAE_LiveEventDateSortChanged(week, PERIOD_OPTIONS.WEEK);
      void sendAE_LiveEventDateSortChanged(week, PERIOD_OPTIONS.DAY);
      void sendAE_LiveEventDateSortChanged({ dateMin: null, dateMax: null }, PERIOD_OPTIONS.ALL_TIME);
    };
    return <button onClick={sort}>sort</button>;
  }
  openApp({ Events: Controls });
  press('sort');
  expect(takeEvents('sort_type', 'sort_period', 'screen_id')).toEqual([
    ['sort_changed', 'A to Z', undefined, '208750'],
    ['sort_changed', '_empty_', undefined, '208750'],
    ['sort_datelive', 'Week', '03/04/24 — 03/10/24', undefined],
    ['sort_datelive', 'Day', '03/04/24', undefined],
    ['sort_datelive', 'All time', '_empty_', undefined],
  ]);
});
