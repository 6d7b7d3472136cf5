/*
 * Checks that four landing sections recover from a failed query. Each section goes through three
 * rounds, one for each way back: a press on Refresh, the return of the app, and the return to the
 * page. A round starts with a failing operation, waits for the failure, repairs the operation and
 * expects the content in its place.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { comeBack } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { LessonsSection } from './LessonsSection';
import { ProductSection } from './ProductSection';
import { ResourcesSection } from './ResourcesSection';
import { VideosSection } from './VideosSection';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test.each([
  ['lessons', LessonsSection, 'Lessons'],
  ['resources', ResourcesSection, 'PageResources'],
  ['videos', VideosSection, 'CategoryVideos'],
  ['products', ProductSection, 'PageProducts'],
])(
  'a category of %s that fails says so, and comes with a press, and for whoever comes back to the app or the page',
  async (_, Section, operation) => {
    for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
    const { navigation, TestScreen } = testScreen();
    const leaveAndReturn = () => {
      act(() => navigation.navigate('Above'));
      act(() => navigation.goBack());
    };
    for (const tryAgain of [() => fireEvent.click(screen.getByText('Refresh')), () => act(comeBack), leaveAndReturn]) {
      // The resolver below reads this flag at call time, so flipping it later repairs the same
      // client without a new render.
      let isDown = true;
      // Handed out under both nextPage and blogBFF, because the sections read their items from
      // different fields.
      const page = {
        items: [{ __typename: 'ExtendedEntityTeaser', id: '1', uuid: '1', name: 'First Steps' }],
        meta: { total: 1, offset: 0, limit: 6 },
      };
      const { wrapper: Wrapper } = await createTestClient({ [operation]: () => (isDown ? null : { nextPage: page, blogBFF: page }) });
      const { unmount } = render(
        <TestScreen>
          <Wrapper>
            <Section category={{ id: '7', name: 'Skin' }} title="Skin" viewMode="type" isLast testID="skin" />
          </Wrapper>
        </TestScreen>,
      );
      // The failure has to be on show before the flag flips, or the first load could succeed and
      // nothing would be retried.
      await screen.findByTestId('skin-failure');
      screen.getByText('Skin');
      isDown = false;
      tryAgain();
      await screen.findByText('First Steps');
      expect(screen.queryByTestId('skin-failure')).toBeNull();
      unmount();
    }
  },
);
