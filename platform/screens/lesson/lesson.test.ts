/*
 * Checks the rules that pick the next part, then the two hooks that record a beginning and open a
 * module. The rules run on plain objects built from letter strings; the hooks run against a mocked
 * tracker and navigation. Those mocks are shared by the whole file, so what one test sets on them
 * is still there in the next.
 */
import { renderHook } from '@testing-library/react';
import type { Lesson } from './LessonContext';
import { getModuleForLaunch, getNextIndex, getPartState } from './lessonState';
import { useLaunchModule } from './useLaunchModule';
import { useStartLesson } from './useStartLesson';

/**
 * The `mock` prefix lets the hoisted jest.mock factories refer to these objects. Starting
 * uninitialized matters to the test of a path begun elsewhere, which flips the flag itself.
 */
const mockTracker = { isInitialized: false, launchLesson: jest.fn(), trackProgress: jest.fn() };
jest.mock('@/platform/tracker/TrackerContext', () => ({ useTracker: () => mockTracker }));
// An empty object is enough of a user to get past the guard in launchModule.
jest.mock('@/platform/profile/currentUser', () => ({ useCurrentUser: () => ({ currentUser: {} }) }));
const mockNavigation = { navigate: jest.fn(), isFocused: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

/** C, I and N: completed, in progress and not started; a dot has no status */
const statuses = { C: 'Completed', I: 'InProgress', N: 'NotStarted', '.': null };
/**
 * The id is the position in the string, so an expected id of 1 for 'C.N' means the part without a
 * status.
 */
const parts = (letters: string) => [...letters].map((letter, id) => ({ id, status: statuses[letter as keyof typeof statuses] }));
/**
 * Keeps null and '' apart: null stays a missing list, while '' becomes an empty one.
 */
const toLesson = (modules: string | null, units: string | null) =>
  ({ modules: modules === null ? null : parts(modules), units: units === null ? null : parts(units) }) as unknown as Lesson;

// For 'CC' with 'CN' no module is left to do and one unit is, so there is nothing to open. For
// 'CC' with 'CC' all is done, and the first module opens again.
test.each([
  ['CIN', null, 1],
  ['C.N', '', 1],
  ['CCC', null, 0],
  ['CC', 'CC', 0],
  ['CC', 'CN', undefined],
  ['', 'CN', undefined],
  [null, 'CC', undefined],
])('with modules %s and units %s a launch opens module %s', (modules, units, id) =>
  expect(getModuleForLaunch(toLesson(modules, units))?.id).toBe(id),
);

// In 'CC' findIndex gives -1, which is raised to 0.
test.each([
  ['CCIN', 2],
  ['CC', 0],
])('of %s the next is %i', (letters, index) => expect(getNextIndex(parts(letters))).toBe(index));

test.each([
  ['Completed', true, 'completed'],
  ['InProgress', true, 'locked'],
  ['InProgress', false, 'inProgress'],
  [null, null, 'open'],
])('a part with status %s and lock %s shows as %s', (status, isLocked, state) => expect(getPartState({ status, isLocked })).toBe(state));

test('a path whose unit was completed elsewhere is recorded as begun, once and as soon as it can be', () => {
  const path = { ...toLesson(null, 'CN'), uuid: 'path', status: 'NotStarted', platform: 'multi', brand: { id: '1' } } as Lesson;
  const { rerender, result } = renderHook(() => useStartLesson('learningPath', path));
  expect(mockTracker.launchLesson).not.toHaveBeenCalled();
  mockTracker.isInitialized = true;
  rerender();
  // A second render with equal dependencies must not run the effect again.
  rerender();
  // A direct call meets the uuid kept in the ref and returns before it reaches the tracker.
  void result.current();
  expect(mockTracker.launchLesson.mock.calls).toEqual([['learningPath', 'path', '1', 'multi']]);
});

test.each([
  [1, true],
  [0, false],
])('%s modules open once the device has kept the beginning, where the lesson is in front: %s', async (count, isInFront) => {
  // Both rows share this mock, so calls of the first would count in the second.
  mockNavigation.navigate.mockClear();
  mockNavigation.isFocused.mockReturnValue(isInFront);
  // The promise's executor runs at once and replaces this placeholder, so the test decides when
  // recording ends.
  let keep = () => undefined as void;
  mockTracker.trackProgress.mockReturnValue(new Promise<void>((resolve) => (keep = resolve)));
  const { result } = renderHook(() => useLaunchModule({} as Lesson, {} as never, async () => undefined));
  const launched = result.current.launchModule({ id: '1', uuid: 'module', url: 'https://modules.example/1' } as never);
  // Gives waiting promise callbacks a turn, so that a navigation which did not wait for the
  // recording would show up below.
  await Promise.resolve();
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  keep();
  await launched;
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(count);
});
