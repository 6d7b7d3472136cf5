/*
 * Runs the notification hook against a mocked backend whose list shrinks while a page is being
 * fetched, and checks that the pages together still show all 40 ids. The mock pages by offset over
 * a live array, so each deletion moves the later ids up by one, which is what the hook has to make
 * up for.
 */
import '@/testing/brand';
import { act, renderHook } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { emptyUser } from '@/testing/user';
import { useNotificationCenterData } from './useNotificationCenterData';

test('no notification is passed over when others are deleted while the next page loads', async () => {
  let ids = Array.from({ length: 40 }, (_, place) => String(place));
  // Takes the id out at once and gives true, the value that followRemoval counts as gone.
  const remove = (id: string) => {
    ids = ids.filter((other) => other !== id);
    return true;
  };
  const { wrapper } = await createTestClient({
    CurrentUser: () => ({ currentUser: emptyUser }),
    // Slices whatever ids are left at the time of the request, so both the places and the total
    // change with a deletion.
    Notifications: ({ page: { offset, limit } }) => ({
      nextPage: {
        items: ids.slice(offset, offset + limit).map((id) => ({ id, status: 'Read', notificationSubject: {} })),
        meta: { offset, limit, total: ids.length },
      },
    }),
  });
  jest.spyOn(console, 'error').mockImplementation();
  const { result } = renderHook(() => useNotificationCenterData(), { wrapper });
  const seen = new Set<string>();
  const see = async (page: ReturnType<typeof result.current.loadNextPage>) => (await page).items.forEach(({ id }) => seen.add(id));

  await act(() => see(result.current.loadFirstPage()));
  // The backend deletes one before it reads the page, and the other after.
  await act(async () => {
    // Not awaited yet: the load stops at its first await, before any request, and the two removals
    // below begin while it is under way.
    const page = see(result.current.loadNextPage());
    void result.current.followRemoval(Promise.resolve(remove('3')));
    await result.current.followRemoval(new Promise((resolve) => setTimeout(() => resolve(remove('5')), 20)));
    await page;
  });
  await act(() => see(result.current.loadNextPage()));
  await act(() => see(result.current.loadNextPage()));
  expect(seen.size).toBe(40);
});
