/*
 * Plays the end of a lesson against a fake backend and fake timers: first an answer that comes
 * late, then one that is missing until the user retries. The resolver reads the answer variable on
 * each request, so assigning to it changes what the next request gets.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { MicrolearningLastSlide } from './MicrolearningLastSlide';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

/**
 * The async variant also lets promises settle between timers, which the requests need in order to
 * arrive.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the end of a short lesson waits until the backend has counted it, and not for ever', async () => {
  jest.useFakeTimers();
  const progress = (status: string, score?: number) => ({ id: '1', status, score: score ?? null });
  let answer: object | null = progress('InProgress');
  const { wrapper } = await createTestClient({ MicrolearningProgress: () => ({ microlearningProgress: answer }) });
  const arrive = () =>
    render(<MicrolearningLastSlide microlearning={{ id: '1', uuid: 'a', label: 'Lips' }} isActive onComplete={() => undefined} />, {
      wrapper,
    });
  const { unmount } = arrive();
  await pass(1000);
  screen.getByTestId('microlearning-outcome-loading-spinner');
  await pass(3000);
  screen.getByText(/nearly there/);
  // 200 / 3 is 66.67, which the slide rounds to the 67% expected below.
  answer = progress('Completed', 200 / 3);
  // What is on show stays meanwhile.
  await act(() => jest.advanceTimersByTime(6000));
  screen.getByText(/nearly there/);
  await pass(100);
  screen.getByText('67%');
  unmount();

  // A null answer leads to the failure view, whose button asks again.
  answer = null;
  arrive();
  await pass(4000);
  // Completed without a score: the message appears all the same.
  answer = progress('Completed');
  fireEvent.click(screen.getByTestId('microlearning-outcome-failure-button'));
  await pass(100);
  screen.getByText(/completed “Lips”/);
  jest.useRealTimers();
});
