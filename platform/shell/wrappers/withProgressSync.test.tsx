import '@/testing/brand';
import { act, screen } from '@testing-library/react';
import { CommentEventNames, commentEvents } from '@/platform/community/comments/commentEvents';
import { openApp } from '@/testing/navigator';
import { withProgressSync } from './withProgressSync';

jest.mock('@/platform/utils/InternetContext', () => ({ useInternetContext: () => ({ isInternetReachable: true }) }));
jest.mock('@/platform/tracker/TrackerContext', () => ({ useTracker: () => ({ isOnlineTracker: true }) }));
jest.mock('@/platform/tracker/offlineProgress', () => ({ hasUntriedRecords: async () => true }));
jest.mock('@/platform/storage/owner', () => ({ useOwner: () => 'mia@example.com' }));

test('what was learned offline is sent once nobody writes a comment any more', async () => {
  const write = (isOpen: boolean) => act(async () => commentEvents.emit(CommentEventNames.CommentInputVisibleStatus, isOpen));
  await write(true);
  openApp({ Home: withProgressSync(() => <p>Comments</p>), 'Progress sync': () => <p>Syncing</p> });
  await act(async () => undefined);
  expect(screen.queryByText('Syncing')).toBeNull();
  await write(false);
  expect(screen.getByText('Syncing')).toBeTruthy();
});
