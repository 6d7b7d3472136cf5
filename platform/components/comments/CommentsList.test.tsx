import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { NEVER, of, throwError } from 'rxjs';
import { comeBack, setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { CommentsList } from './CommentsList';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const comment = (id: number) => ({
  __typename: 'Comment',
  ...{ id: String(id), uuid: `uuid ${id}`, thread: `${id}/`, body: `Comment ${id}`, created: 0, changed: null, isChanged: false },
  ...{ replyCount: Number(id === 1), replies: [], author: null },
});

async function openComments() {
  const ids = [2, 1];
  const faults = { areRepliesDown: false };
  const backend = new ApolloLink(({ operationName, variables: { page, thread } }) => {
    if (operationName !== 'PageComments') return NEVER;
    if (thread) {
      if (faults.areRepliesDown) return throwError(() => new TypeError('Failed to fetch'));
      const items = [{ ...comment(9), thread: `${thread}.9/` }];
      return of({ data: { nextPage: { __typename: 'Page', items, meta: { __typename: 'Meta', ...page, total: 2 } } } });
    }
    const meta = { __typename: 'Meta', ...page, total: ids.length };
    return of({ data: { nextPage: { __typename: 'Page', items: ids.map(comment), meta } } });
  });
  const { TestScreen, navigation } = testScreen(backend);
  render(
    <InternetContextProvider>
      <CommentsList entityId={7} onReloadCount={async () => ids.length} testID="comments" />
    </InternetContextProvider>,
    { wrapper: TestScreen },
  );
  await screen.findByText('Comment 2');
  return { ids, faults, navigation };
}

test('whoever follows a notification to a page that is open already finds the new comment there', async () => {
  const { ids, navigation } = await openComments();
  ids.unshift(3);
  act(() => navigation.navigate('Shown', { scrollToComments: true }));
  await screen.findByText('Comment 3');
});

test('comments stay on show while the internet is gone', async () => {
  await openComments();
  act(() => setOnline(false));
  expect(screen.queryByText('Comment 2')).not.toBeNull();
  act(() => setOnline(true));
});

test('replies that did not load come once somebody is back, without another press', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const { faults } = await openComments();
  faults.areRepliesDown = true;
  await act(async () => void fireEvent.click(screen.getByTestId('comments-item-1-show-replies')));
  expect(screen.queryByText('Comment 9')).toBeNull();
  expect(screen.queryByTestId('comments-item-1-loading')).toBeNull();
  faults.areRepliesDown = false;
  act(comeBack);
  await screen.findByText('Comment 9');
});
