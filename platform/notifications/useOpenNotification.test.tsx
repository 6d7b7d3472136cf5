import '@/testing/brand';
import { useNavigation } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import { Bundle, type NotificationType } from '@/platform/api/generated/schema';
import { setFeatureToggle } from '@/platform/config/store';
import { openLink } from '@/platform/links/openLink';
import { useOpenNotification } from './useOpenNotification';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useNavigation: jest.fn() }));
jest.mock('@/platform/links/openLink', () => ({ openLink: jest.fn() }));

const subject = { subjectId: '7', uuid: 'u7', firstName: 'Grace', bundle: Bundle.Video, redirectionEmail: 'gifts@zaq.example' };

const routeNames = ['Lesson details', 'Article Details', 'Event details', 'Certificates', 'Profile'];

function press(type: NotificationType) {
  const navigate = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ navigate, getState: () => ({ routeNames }), getParent: () => undefined });
  renderHook(() => useOpenNotification('n1', type, subject)).result.current();
  return navigate.mock.calls.map(([route, params]) => [route, params]);
}

test.each<[NotificationType, ...target: unknown[]]>([
  ['LearningPathCreated', 'Lesson details', { lessonId: '7', bundle: 'LearningPath' }],
  ['UserCertificateAssigned', 'Certificates', undefined],
  ['EventCancel', 'Event details', { eventId: '7' }],
  // This build shows posts in profiles only.
  ['PostLiked', 'Profile', undefined],
  ['ContentCommentReplied', 'Article Details', { articleId: '7', bundle: 'Video', scrollToComments: true }],
  ['ActivityStatusChanged'],
])('a row of the type %s opens %s', (type, ...target) => {
  globalThis.analyticsLog = [];
  expect(press(type)).toEqual(target.length > 0 ? [target] : []);
  expect(globalThis.analyticsLog).toMatchObject([
    { name: 'app_notification', params: { notification_id: 'n1', notification_action: 'clicked', notification_name: type } },
  ]);
});

test('a gift is asked for by mail, and a follower has a profile only where the build shows profiles', () => {
  expect(press('GiftAchieved')).toEqual([]);
  expect(openLink).toHaveBeenCalledWith('mailto:gifts@zaq.example');
  expect(press('UserFollowed')).toEqual([]);
  setFeatureToggle({ abilityToViewOtherPeoplesProfiles: true });
  expect(press('UserFollowed')).toEqual([['Profile', { id: 'u7' }]]);
});
