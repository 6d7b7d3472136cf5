/*
 * Checks that the menu's onInit settles when no request is ever answered.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { NEVER } from 'rxjs';
import type { PageHandlers } from '@/platform/components/page/useScrollPageHandlersRef';
import { testScreen } from '@/testing/screen';
import { MoreScreenWrapper } from './MoreScreenWrapper';

test('the menu opens though the backend keeps silent', async () => {
  jest.useFakeTimers();
  // NEVER neither emits nor completes, so refetch stays pending and only the wrapper's own timer
  // can end the wait.
  const { TestScreen } = testScreen(new ApolloLink(() => NEVER));
  const menu = createRef<PageHandlers>();
  render(
    <TestScreen>
      <MoreScreenWrapper ref={menu}>Rows</MoreScreenWrapper>
    </TestScreen>,
  );
  const opened = jest.fn();
  await act(async () => {
    Promise.resolve(menu.current?.onInit?.()).then(opened, () => undefined);
    // Five seconds exceed the wrapper's patience of three, so the race must be over by then.
    await jest.advanceTimersByTimeAsync(5000);
  });
  expect(opened).toHaveBeenCalled();
});
