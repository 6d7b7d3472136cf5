import { setApplicationType, setMonobrandData } from '@/platform/config/store';
import { makeArticulateFileContent, makeLessonConfig } from './lessonConfig';
import { LRSTracker } from './LRSTracker';
import { entityTypes, extensions, TrackerVerbIds } from './vocabulary';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const settings = { auth: 'secret', endpoint: 'http://store.test', actor: '{"mbox_sha1sum":"ab"}', language: 'en', registration: 'own' };
const targeting = { brands: ['7'], countries: [], regions: [], platform: 'multi' };
const tracker = new LRSTracker(settings, 'mia', targeting, () => ({ access_token: 'token' }));
const { trackView, trackProgress, trackPass, launchLesson, trackEvent, trackVisit } = tracker;

type Sent = [input: string, init: { headers: Record<string, string>; body: string }];
const store = jest.fn(async (..._: Sent) => new Response('["1"]'));
beforeEach(() => {
  store.mockClear();
  global.fetch = store as unknown as typeof fetch;
});
const sent = () => JSON.parse(store.mock.lastCall![1].body);

const progressed = { [extensions.progress]: 0, [extensions.context]: { brands: ['1,2'] } };
test.each([
  ['a view', () => trackView('article', 'c'), TrackerVerbIds.ViewedId, entityTypes.article, 'http://c', undefined],
  ['a watched event', () => trackView('event', 'c'), TrackerVerbIds.Watched, entityTypes.event, 'http://c', undefined],
  [
    'no progress yet',
    () => trackProgress('course', 'c', 0, '1,2'),
    TrackerVerbIds.ProgressedId,
    entityTypes.course,
    'http://c',
    progressed,
  ],
  ['a pass', () => trackPass('course', 'c'), TrackerVerbIds.PassedId, entityTypes.course, 'http://c', undefined],
  ['a launch', () => launchLesson('learningPath', 'c'), TrackerVerbIds.LaunchedId, entityTypes.learningPath, 'http://c', undefined],
  [
    'a joined event',
    () => trackEvent('event', 'c'),
    TrackerVerbIds.Watched,
    entityTypes.event,
    /^https:.*\/events\/c$/,
    { [extensions.userId]: 'mia' },
  ],
] as const)('%s becomes a statement', async (_, track, verb, type, objectId, result) => {
  await track();
  expect(store.mock.lastCall![0]).toBe('http://store.test/statements');
  expect(store.mock.lastCall![1].headers).toMatchObject({ Authorization: 'Bearer token', 'X-Experience-API-Version': '1.0.3' });
  const { object, ...statement } = sent();
  expect(statement).toMatchObject({ verb: { id: verb }, actor: { mbox_sha1sum: 'ab' }, context: { registration: 'c', language: 'en' } });
  expect(statement.context.extensions).toMatchObject({ [extensions.brands]: ['7'], [extensions.platform]: 'multi' });
  expect(object).toEqual({ objectType: 'Activity', id: expect.stringMatching(objectId), definition: { type } });
  expect(statement.result?.extensions).toEqual(result);
});

test('each visit is one of its own', async () => {
  await trackVisit('7', ['multi']);
  const first = sent();
  await trackVisit('7', ['multi']);
  expect(first.context.extensions[extensions.context]).toEqual({ brands: ['7'], platform: ['multi'] });
  expect(sent().context.registration).not.toBe(first.context.registration);
});

test('only what the store has taken counts as sent', async () => {
  const answers: [Response, boolean][] = [
    [new Response('["1"]'), true],
    [new Response('{}', { status: 400 }), false],
    [new Response('<html>Not here</html>', { status: 400 }), false],
    [new Response('{}', { status: 503 }), false],
    [new Response('<html>Welcome to our network</html>'), false],
    // The store has a statement of this id.
    [new Response('{}', { status: 409 }), true],
  ];
  for (const [answer, isSent] of answers) {
    store.mockResolvedValueOnce(answer);
    const outcome = await trackPass('course', 'c').then(
      () => true,
      () => false,
    );
    expect([answer.status, outcome]).toEqual([answer.status, isSent]);
  }
  store.mockClear();
  await expect(trackView('toString' as never, 'c')).rejects.toThrow('Unsupported type in trackView');
  expect(store).not.toHaveBeenCalled();
});

describe('a launched module', () => {
  const user = {
    uuid: 'mia',
    location: [
      { id: '1', parent: '0' },
      { id: '2', parent: '1' },
    ],
    brand: [{ id: '7' }, { id: '8' }],
  };
  afterEach(() => {
    setApplicationType({ isMonobrand: false, isMultibrand: true });
    setMonobrandData(null);
  });

  test('learns who takes it, and from which lesson', () => {
    const config = makeLessonConfig({ uuid: 'module', slidesCount: 0 }, settings, user, '7');
    expect(config).toMatchObject({ registration: 'module', userId: 'mia', brands: ['7', '8'], countries: ['2'], regions: ['1'] });
    expect(config).toMatchObject({ slidesCount: '0', domainContext: '{"brands":["7"]}', actor: settings.actor });
    const plain = makeLessonConfig({ uuid: 'module' }, settings);
    for (const name of ['slidesCount', 'domainContext', 'userId', 'brands']) expect(plain).not.toHaveProperty(name);

    setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
    setMonobrandData({ id: '9', uuid: 'nine' });
    expect(makeLessonConfig({ uuid: 'module' }, settings, user).brands).toEqual([]);
  });

  test('has no credentials in its address', () => {
    const address = new URL(makeArticulateFileContent({ uuid: 'module', url: 'https://content.test/1' }, settings, user));
    expect(address.searchParams.get('registration')).toBe('module');
    expect(address.search).toMatch(/&tokenV2=true$/);
    expect(address.href).not.toContain('secret');
  });
});
