import '@/testing/brand';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Bundle, FlagType } from '@/platform/api/generated/schema';
import { expectMarks } from '@/platform/marks/marks';
import { createOfflineStub } from '@/platform/offline/createOfflineStub';
import { OfflineContext } from '@/platform/offline/OfflineContext';
import { createRecordingScreen } from '@/testing/recordingScreen';
import { Card } from './Card';
import type { CardItem } from './cardItem';
import type { CardProps } from './cardProps';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const item = (id: string, more: Partial<CardItem> = {}): CardItem => ({
  id,
  uuid: `uuid-${id}`,
  bundle: Bundle.Article,
  name: `Item ${id}`,
  ...more,
});
const card = (data: CardItem, more: Partial<CardProps> = {}) => <Card type="secondary" data={data} testID="card" {...more} />;
const press = () => act(async () => void fireEvent.click(screen.getByTestId('card')));

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

const brand = { id: '7', uuid: 'brand-7', name: 'Solvane' };
const found = { bySearchQuery: 'oil' };

test.each([
  [Bundle.Product, 'SPP', { productId: '1', brandUUID: 'brand-7', ...found }],
  [Bundle.Rsm, 'Resource details', { resourceId: '1', bundle: 'RSM', isRetailOperations: true, ...found }],
  [Bundle.Video, 'Video', { articleId: '1', bundle: 'Video', brandUUID: 'brand-7', isRetailOperations: true, ...found }],
  [Bundle.Course, 'Lesson details', { lessonId: '1', bundle: 'Course', brandUUID: 'brand-7', isRetailOperations: true, ...found }],
  [Bundle.ZoomWebinar, 'Event details', { eventId: '1', bundle: 'ZoomWebinar' }],
  [Bundle.ClientelingAsset, undefined, undefined],
  [Bundle.Badge, undefined, undefined],
])('a %s opens the page %s', async (bundle, name, params) => {
  const { wrapper, opened } = await createRecordingScreen({}, { name: 'Retail Operations', params: { query: 'oil' } });
  const onPress = jest.fn();
  render(card(item('1', { bundle, brand }), { onPress }), { wrapper });
  await press();
  expect(opened).toEqual(name ? [{ name, params }] : []);
  expect(onPress).toHaveBeenCalledWith('1');
});

test('a reused card opens the item that it shows now, and a double press opens it once', async () => {
  const { wrapper, opened } = await createRecordingScreen();
  const { rerender } = render(card(item('1')), { wrapper });
  rerender(card(item('40')));
  jest.useFakeTimers();
  await press();
  await press();
  expect(opened.map(({ params }) => params)).toEqual([expect.objectContaining({ articleId: '40' })]);

  jest.advanceTimersByTime(2500);
  jest.useRealTimers();
  rerender(card(item('2')));
  await press();
  expect(opened).toHaveLength(2);
  expect(opened[1]?.params).toMatchObject({ articleId: '2' });
});

test('a mark that cannot be changed now keeps its press from the card', async () => {
  const { wrapper, opened } = await createRecordingScreen();
  render(card(item('unknown')), { wrapper });
  const like = screen.getByTestId(/like-button$/);
  expect(like.getAttribute('aria-disabled')).toBe('true');
  await act(async () => void fireEvent.click(like.lastElementChild!));
  expect(opened).toEqual([]);
});

test('a card’s link says of an event whether it is live, and when it is', async () => {
  const { wrapper } = await createRecordingScreen();
  const date = { start: '2026-05-02T10:00:00Z', end: '2026-05-02T11:30:00Z' };
  render(card(item('1', { bundle: Bundle.ZoomWebinar, date, label: 'Live' }), { type: 'event-preview' }), { wrapper });
  const when = screen.getAllByTestId('card-time-date').map(({ textContent }) => textContent);
  expect(screen.getByTestId('card').getAttribute('aria-label')).toBe(
    ['Live', 'Item 1', 'Virtual Events', ...when, '1 hr 30 min'].join(', '),
  );
});

const document = { __typename: 'DocumentDTO', id: 'd', type: null, name: 'Guide', size: 1, url: '/guide.pdf' };
const unitVideo = { id: 'v', brightcoveId: '12', brightcoveAccountId: null };
const unit = (more: object) => () => ({
  resourceUnit: {
    uuid: 'unit',
    bundle: 'Resource',
    sourceName: 'Guide',
    platform: null,
    brand: null,
    category: null,
    materials: null,
    ...more,
  },
});

test.each([
  ['its document', unit({ resource: [{ video: unitVideo, document }] }), 'PDF simple view', { uuid: 'unit', bundle: 'resource' }],
  ['its video', unit({ resource: [{ video: unitVideo, document: null }] }), 'Video player', { uuid: 'unit', bundle: 'resource' }],
  ['its page when there is neither', unit({ resource: [] }), 'Resource details', undefined],
  ['its page when the lookup fails', () => null, 'Resource details', undefined],
])('a part of a lesson opens %s', async (_, answer, name, trackingParams) => {
  const { wrapper, opened } = await createRecordingScreen({ ResourceUnit: answer });
  render(card(item('1', { bundle: Bundle.Resource, searchExclude: true })), { wrapper });
  await press();
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({ name, params: trackingParams ? { trackingParams } : { resourceId: '1' } });
  if (name === 'PDF simple view') expect(opened[0]).toMatchObject({ params: { document: { url: '/guide.pdf' } } });
});

test('a slow lookup opens nothing over a screen that was opened meanwhile', async () => {
  const { wrapper, opened, sent, leave } = await createRecordingScreen({ ResourceUnit: unit({ resource: [{ video: null, document }] }) });
  render(card(item('1', { bundle: Bundle.Resource, searchExclude: true })), { wrapper });
  fireEvent.click(screen.getByTestId('card'));
  leave();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(sent).toContainEqual({ name: 'ResourceUnit', variables: { id: '1' } });
  expect(opened).toEqual([]);
});

test.each<[CardProps['type'], number | null, boolean, string[]]>([
  ['primary', 40, false, ['below']],
  ['primary', 0, false, ['below']],
  ['primary', null, false, []],
  ['secondary', 40, true, []],
  ['tertiary', 40, true, ['poster']],
  ['quaternary', null, false, ['poster']],
  ['article-preview', 40, false, []],
])('a course on a %s card with progress %s, hidden %s, shows it %j', async (type, progress, hideProgress, places) => {
  const { wrapper } = await createRecordingScreen();
  render(card(item('1', { bundle: Bundle.Course, progress }), { type, hideProgress }), { wrapper });
  const shown = { poster: screen.queryByTestId('card-progress-bar'), below: screen.queryByTestId('card-description-progress-bar') };
  expect(Object.entries(shown).flatMap(([place, bar]) => (bar ? [place] : []))).toEqual(places);
});

test('a kept item shows its copy: an error resumes, a finished copy is removed when that is confirmed', async () => {
  const { wrapper } = await createRecordingScreen();
  const manager = { ...createOfflineStub(), resumeItemDownloading: jest.fn(), ignoreOfflineItem: jest.fn() };
  const status = jest.spyOn(manager, 'getItemDownloadingStatus').mockResolvedValue('error_network');
  const inOfflineMode = (id: string) => (
    <OfflineContext value={{ offlineManager: manager }}>{card(item(id, { bundle: Bundle.Course }), { offlineMode: true })}</OfflineContext>
  );
  const { rerender } = render(inOfflineMode('1'), { wrapper });
  expect((await screen.findByTestId('card-offline-error')).textContent).toContain('no connection');
  const base = 'card-description-download-status';
  expect(screen.queryByTestId(`${base}-error_network`)).toBeNull();

  act(() => expectMarks(FlagType.Bookmark)(['uuid-1', 'uuid-2'].map((uuid) => [uuid, { flagged: true }])));
  fireEvent.click(screen.getByTestId(`${base}-error_network`));
  expect(manager.resumeItemDownloading).toHaveBeenCalledWith(expect.objectContaining({ id: '1' }));

  status.mockResolvedValue('success');
  rerender(inOfflineMode('2'));
  fireEvent.click(await screen.findByTestId(`${base}-success`));
  expect(manager.ignoreOfflineItem).not.toHaveBeenCalled();
  await act(async () => void fireEvent.click(screen.getByTestId(`${base}-remove-dialog-leave-button`)));
  expect(manager.ignoreOfflineItem).toHaveBeenCalledWith(expect.objectContaining({ id: '2' }));
});
