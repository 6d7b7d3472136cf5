import { gql } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Bundle, LessonStatus } from '@/platform/api/generated/schema';
import { PartialExtendedEntityTeaserFragmentDoc } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { progressListener } from '@/platform/utils/appEvents';
import { createTestClient } from '@/testing/client';
import { useLessonDetails } from './lessonDetails';
import { useLessonProgressSub } from './lessonProgress';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const nothing = (names: string) => Object.fromEntries(names.split(' ').map((name) => [name, null]));
const toModule = (uuid: string, progress: number, isLocked: boolean) => ({
  __typename: 'ArticulateFileBFF',
  ...nothing('bundle name language tincanId url slidesCount'),
  ...{ id: uuid, uuid, progress, status: LessonStatus.InProgress, isLocked },
});
const course = {
  __typename: 'LessonDetailsBFF',
  ...nothing('name description duration highlights platform isModuleOrderLocked prerequisites brand preview relatedLearning importance'),
  ...nothing('units badges sourceName categories collection commentCount points'),
  id: '5',
  uuid: 'course',
  bundle: Bundle.Course,
  progress: 0,
  status: LessonStatus.NotStarted,
  isLocked: false,
  modules: [toModule('a', 40, false), toModule('b', 20, false), toModule('never mentioned', 10, true)],
};
const clientConfig = { __typename: 'ClientConfig', hasNotEnoughTranslations: false, lrsConfig: null };

async function setUp(lesson: object = course) {
  const { client, sent, wrapper, emit } = await createTestClient({ LessonDetails: () => ({ data: lesson, clientConfig }) });
  const teaser = { id: 'ExtendedEntityTeaser:5', fragment: PartialExtendedEntityTeaserFragmentDoc };
  // Most cards ask for no status.
  const card = gql`
    fragment Card on ExtendedEntityTeaser {
      progress
    }
  `;
  client.writeFragment({ id: teaser.id, fragment: card, data: { __typename: 'ExtendedEntityTeaser', progress: 0 } });
  const heard = jest.fn();
  progressListener.add(heard);
  const { result } = renderHook(
    () => {
      const details = useLessonDetails('5', Bundle.Course);
      useLessonProgressSub('5', Bundle.Course, details.data);
      return details;
    },
    { wrapper },
  );
  await act(() => result.current.load());
  const subscriptions = () => sent.filter(({ name }) => name === 'CourseProgressChanged');
  return { result, heard, subscriptions, emit, readTeaser: () => client.readFragment(teaser) };
}

const message = (progress: number, status: LessonStatus, modules: object[]) => ({
  lessonsProgress: { __typename: 'LessonsProgress', uuid: 'course', progress, status, units: null, modules },
});

test('live progress reaches the lesson, its card and the listings', async () => {
  const tokens = { access_token: 'a', refresh_token: 'r', expires_in: 1, expires_at: '', token_type: 'Bearer' };
  sessionStorage.setItem('tokens', tokens);
  const { result, heard, subscriptions, emit, readTeaser } = await setUp();
  expect(readTeaser()).toMatchObject({ progress: 0, status: 'NotStarted' });
  expect(heard).not.toHaveBeenCalled();
  expect(subscriptions()[0]!.variables).toMatchObject({
    uuid: 'course',
    modules: [{ uuid: 'a' }, { uuid: 'b' }, { uuid: 'never mentioned' }],
    userParams: { authToken: 'Bearer a' },
  });

  // Two messages may come before anything is drawn again.
  act(() => {
    emit(message(50, LessonStatus.InProgress, [{ uuid: 'a', progress: 100, status: LessonStatus.Completed, isLocked: false }]));
    emit(message(60, LessonStatus.InProgress, [{ uuid: 'b', progress: 30, status: LessonStatus.InProgress, isLocked: true }]));
  });
  await waitFor(() => expect(result.current.data?.progress).toBe(60));
  expect(result.current.data?.modules?.map(({ progress, isLocked }) => [progress, isLocked])).toEqual([
    [100, false],
    [30, true],
    [10, true],
  ]);
  expect(result.current.clientConfig).toEqual(clientConfig);
  expect(readTeaser()).toMatchObject({ progress: 60, status: 'InProgress' });
  expect(heard).toHaveBeenLastCalledWith({ uuid: 'course', progress: 60, status: 'InProgress' });
  expect(subscriptions()).toHaveLength(1);

  act(() => sessionStorage.setItem('tokens', { ...tokens, access_token: 'renewed' }));
  expect(subscriptions().slice(1)).toMatchObject([{ variables: { userParams: { authToken: 'Bearer renewed' } } }]);
});

test.each([{ isLocked: true }, { status: LessonStatus.Completed }])('a lesson with %j has no live progress', async (state) => {
  expect((await setUp({ ...course, ...state })).subscriptions()).toEqual([]);
});
