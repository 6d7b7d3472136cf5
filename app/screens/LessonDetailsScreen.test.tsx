import '@/testing/brand';
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Bundle } from '@/platform/api/generated/schema';
import { backendWith } from '@/platform/gallery/backendWith';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { LessonDetailsScreen } from './LessonDetailsScreen';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const course = {
  __typename: 'LessonDetailsBFF',
  id: '7',
  uuid: 'c7',
  bundle: Bundle.Course,
  name: 'First Steps',
  status: 'InProgress',
  modules: [{ __typename: 'ArticulateFileBFF', id: '1', uuid: 'm1', name: 'Hello', status: 'NotStarted' }],
};

async function open(answer: object) {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const answers = jest.fn(() => answer);
  const { navigation, TestScreen } = testScreen(backendWith({ LessonDetails: answers }).link);
  const Page = () => useRoute().params && <LessonDetailsScreen />;
  render(
    <InternetContextProvider>
      <Page />
    </InternetContextProvider>,
    { wrapper: TestScreen },
  );
  act(() => navigation.navigate('Shown', { lessonId: '7', bundle: Bundle.Course }));
  return { answers, navigation };
}

/** Brings the floating header in. */
async function readOnAndBack(text: HTMLElement) {
  const page = text.closest<HTMLElement>('[class*="overflowY"]')!;
  for (const offset of [900, 800]) {
    page.scrollTop = offset;
    await act(async () => void fireEvent.scroll(page));
    await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
  }
}

test('the headers around a lesson speak of the record that the page has asked for, and launch it', async () => {
  const { answers } = await open({ data: course });
  await readOnAndBack(await screen.findByText('First Steps'));
  screen.getByTestId('lesson-details-top-bookmark-icon');
  const launch = screen.getByTestId('lesson-details-floating-launch');
  expect(launch.textContent).toBe('Resume course');
  expect(answers).toHaveBeenCalledTimes(1);

  // A module without settings can't record anything.
  await act(async () => void fireEvent.click(launch));
  screen.getByTestId('lesson-path-refusal-title');
});

test('an error takes the place of the whole page', async () => {
  await open({ data: null });
  await screen.findByTestId('error-text');
  expect(screen.queryByTestId('lesson-details')).toBeNull();
});

test('whoever comes back without internet sees what a module has recorded once the internet is there', async () => {
  const { answers, navigation } = await open({ data: course });
  await screen.findByText('First Steps');
  act(() => navigation.navigate('Above'));
  act(() => setOnline(false));
  act(() => navigation.goBack());
  expect(answers).toHaveBeenCalledTimes(1);
  await act(async () => setOnline(true));
  expect(answers).toHaveBeenCalledTimes(2);

  // A lesson below a module waits until somebody comes back to it.
  act(() => navigation.navigate('Above'));
  act(() => setOnline(false));
  await act(async () => setOnline(true));
  expect(answers).toHaveBeenCalledTimes(2);
});
