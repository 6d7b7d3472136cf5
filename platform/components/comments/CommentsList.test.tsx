import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render, screen } from '@testing-library/react';
import { NEVER, of } from 'rxjs';
import { setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { CommentsList } from './CommentsList';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const comment = (id: number) => ({
  __typename: 'Comment',
  ...{ id: String(id), uuid: `uuid ${id}`, thread: `${id}/`, body: `Comment ${id}`, created: 0, changed: null, isChanged: false },
  ...{ replyCount: 0, replies: [], author: null },
});

async function openComments() {
  const ids = [2, 1];
  const backend = new ApolloLink(({ operationName, variables: { page } }) => {
    if (operationName !== 'PageComments') return NEVER;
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
  return { ids, navigation };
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
