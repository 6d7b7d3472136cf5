import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import { of, Subject } from 'rxjs';
import { LessonCreatedDocument } from '@/platform/api/operations';
import { deleteTargetingAttrs, setTargetingAttrs } from '@/platform/api/targeting';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { AuthTokens } from '@/platform/storage/types';
import { createTestClient } from '@/testing/client';
import { comeBack } from '@/testing/connectivity';
import { notificationEvents, type NotificationToast } from './events';
import { subscribeOnEvents } from './subscribeOnEvents';
import { useNotifications } from './useNotifications';
import { useNotificationSource } from './useNotificationSource';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const fieldsOfUser =
  'uuid firstName lastName mail phone telephone isSso notification language lastAccess roles brand location city state photo heroImage description accept eDemoId withZAQ certificates';
const userWorkingAt = (door: string) => ({
  currentUser: {
    __typename: 'UserBFF',
    ...Object.fromEntries(fieldsOfUser.split(' ').map((name) => [name, null])),
    id: `user of ${door}`,
    door: { __typename: 'DoorDTO', id: door, uuid: null, name: null, addressTitle: null },
    retailer: null,
  },
});

const tokens: AuthTokens = { access_token: 'secret', refresh_token: 'r', expires_in: 1, expires_at: '', token_type: 'Bearer' };

async function signIn(owner: string) {
  sessionStorage.setItem('tokens', { ...tokens, owner });
  await setTargetingAttrs({});
}

async function signOut() {
  sessionStorage.removeItem('tokens');
  await deleteTargetingAttrs();
}

beforeEach(signOut);

test('the count belongs to whoever is signed in, and late answers to nobody', async () => {
  let door = '1';
  const { client, sent, wrapper } = await createTestClient({ CurrentUser: () => userWorkingAt(door) });
  const { result } = renderHook(() => useNotifications(), { wrapper });
  const answers: Subject<ApolloLink.Result>[] = [];
  const others = client.link;
  client.setLink(
    new ApolloLink((operation, forward) => {
      if (operation.operationName !== 'UnreadNotificationsCount') return others.request(operation, forward);
      sent.push({ name: 'UnreadNotificationsCount', variables: operation.variables });
      answers.push(new Subject());
      return answers.at(-1)!;
    }),
  );
  const answer = (place: number, unreadNotificationsCount: number) =>
    act(async () => {
      answers[place]!.next({ data: { unreadNotificationsCount } });
      answers[place]!.complete();
    });

  await act(() => signIn('mia@example.com'));
  await waitFor(() => expect(answers).toHaveLength(1));
  await answer(0, 4);
  await waitFor(() => expect(result.current).toMatchObject({ unreadCount: 4, loadingUnreadCount: false }));

  act(() => comeBack());
  await waitFor(() => expect(answers).toHaveLength(2));
  await answer(1, 5);
  await waitFor(() => expect(result.current.unreadCount).toBe(5));

  act(() => notificationEvents.emit('show', { uid: 1, desc: 'News' }));
  await waitFor(() => expect(answers).toHaveLength(3));
  act(() => notificationEvents.emit('Clear'));
  await answer(2, 6);
  expect(result.current).toMatchObject({ unreadCount: 0, loadingUnreadCount: false });

  await client.clearStore();
  await act(signOut);
  door = '2';
  await act(() => signIn('june@example.com'));
  await waitFor(() => expect(answers).toHaveLength(4));
  expect(sent.at(-1)!.variables.userData).toEqual({ door: '2' });
});

test('a subscription opens again after errors and after its end, and no log holds the token', async () => {
  jest.useFakeTimers();
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { client } = await createTestClient({});
  const lesson = {
    __typename: 'LessonTeaserBFF',
    name: 'Glow',
    id: '7',
    uuid: null,
    bundle: 'Course',
    brand: null,
    categories: null,
    preview: null,
  };
  const results: ApolloLink.Result[] = [
    { errors: [{ message: 'Variable "$userParams" got invalid value { authToken: "Bearer secret" }' }] },
    { data: { lessonCreated: lesson } },
    { data: { lessonCreated: lesson } },
  ];
  let opened = 0;
  client.setLink(new ApolloLink(() => of(results[opened++] ?? { data: null, errors: [{ message: 'No more' }] })));
  const heard = jest.fn();
  const subscription = subscribeOnEvents(client, { tokens, language: 'en' }, LessonCreatedDocument).subscribe(heard);
  expect(opened).toBe(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toHaveBeenCalledTimes(2);

  // Then it asks ever less often.
  await jest.advanceTimersByTimeAsync(600_000);
  expect(opened).toBeGreaterThan(10);
  expect(opened).toBeLessThan(35);
  subscription.unsubscribe();
  const last = opened;
  await jest.advanceTimersByTimeAsync(600_000);
  expect(opened).toBe(last);
  expect(JSON.stringify([warn.mock.calls, client.extract()])).not.toContain('secret');
  jest.useRealTimers();
});

const grace = { __typename: 'UserTeaserDTO', id: '9', firstName: 'Grace', lastName: 'Whitlock', photo: null };
const thing = { __typename: 'Thing', id: '7', uuid: 'u7', name: 'Glow', brand: null, image: null, preview: null, categories: null };
const comment = {
  commentId: '1',
  replyId: null,
  commentedEntityType: 'Node',
  commentedEntityId: '7',
  notificationType: 'ContentCommentLiked',
};

test.each<[string, object, Partial<NotificationToast> | undefined]>([
  [
    'rankAchieved',
    { userRankInfo: null },
    { header: 'New rank', desc: '', link: { route: 'Profile', params: { timestamp: expect.any(Number) } } },
  ],
  [
    'giftAchieved',
    { __typename: 'GiftNotificationDTO', rankId: '4271', redirectionEmail: 'a@b.example' },
    { svgName: 'Gift', openUrl: 'mailto:a@b.example', linkLabel: 'Email' },
  ],
  [
    'badgesReceived',
    thing,
    { desc: 'Congratulations! You have earned a new badge.', link: { route: 'My badges', params: { timestamp: expect.any(Number) } } },
  ],
  ['certificateReceived', thing, { header: 'New certificate', link: { route: 'Profile', params: { timestamp: expect.any(Number) } } }],
  [
    'lessonCreated',
    { ...thing, bundle: 'Course' },
    {
      header: 'New lesson',
      desc: 'Glow is now available.',
      link: { route: 'Lesson details', params: { lessonId: '7', bundle: 'Course' } },
    },
  ],
  [
    'eventNotification',
    { notificationType: 'LiveEventReminder', event: { ...thing, status: null, date: null, liveLocation: null } },
    { header: 'Event reminder', desc: 'Glow is taking place tomorrow.', link: { route: 'Event details', params: { eventId: '7' } } },
  ],
  ['postNotification', { postId: '3', author: grace, notificationType: 'UserFollowed' }, undefined],
  [
    'postNotification',
    { postId: '3', author: grace, notificationType: 'PostLiked' },
    {
      desc: 'Grace Whitlock liked your post.',
      link: { route: 'Post details', params: { id: '3', author: 'Grace', refresh: true, scrollToComments: false } },
    },
  ],
  [
    'commentNotification',
    { ...comment, author: grace, commentedEntityBundle: 'Video' },
    { link: { route: 'Article Details', params: { articleId: '7', bundle: 'Video', scrollToComments: true } } },
  ],
  ['commentNotification', { ...comment, author: null, commentedEntityBundle: 'Badge' }, { desc: 'liked your comment.', link: undefined }],
  [
    'followerNotification',
    { author: grace, notificationType: 'UserFollowed' },
    { desc: 'Grace Whitlock now follows you.', link: { route: 'Profile', params: { id: '9' } } },
  ],
])('%s becomes a toast', async (field, message, expected) => {
  // The test client gives each message to all subscriptions, which miss their own fields in it.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { sent, wrapper, emit } = await createTestClient({ CurrentUser: () => userWorkingAt('1') });
  await signIn('mia@example.com');
  const shown: NotificationToast[] = [];
  const stop = notificationEvents.addListener('show', (toast) => shown.push(toast));
  const { unmount } = renderHook(() => useNotificationSource(), { wrapper });
  await waitFor(() => expect(sent.findLast(({ name }) => name === 'OnEventNotification')?.variables.userParams.targeting.door).toBe(1));
  act(() => emit({ [field]: { __typename: 'Message', ...message } }));
  expect(shown).toEqual(expected ? [expect.objectContaining(expected)] : []);
  unmount();
  stop();
});
