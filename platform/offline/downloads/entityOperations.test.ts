import '@/testing/brand';
import type { DownloadFailure } from '@/platform/device/downloadError';
import type { OfflineResource } from '@/platform/offline/records/entity';
import { isAwaited } from './entityOperations';

const [picture, document, film] = ['https://a.test/a.jpg', 'https://a.test/a.pdf', '12'] as const;
const toFile = (remoteUrl: string, isDownloaded: boolean): OfflineResource => ({
  remoteUrl,
  accountId: null,
  type: remoteUrl === film ? 'video' : 'resource',
  isDownloaded,
});
const oldDocument = toFile('https://a.test/old.pdf', true);

test.each<[verdict: 'take' | 'wait', missing: string, days: number, failure?: DownloadFailure, kept?: OfflineResource]>([
  ['wait', picture, 9, undefined],
  ['take', picture, 0, 'refused'],
  ['wait', picture, 0, 'network'],
  ['take', picture, 2, 'network', oldDocument],
  ['wait', document, 0, 'refused'],
  ['take', document, 2, 'refused', oldDocument],
  ['wait', document, 0, 'network'],
  ['take', document, 2, 'network'],
  ['wait', document, 9, 'network', oldDocument],
  ['take', document, 2, 'network', { ...oldDocument, isDownloaded: false }],
  ['take', document, 0, 'noSpace', oldDocument],
  ['take', film, 0, 'absent'],
  ['wait', film, 0, 'other'],
])('a newer record: %s, where %s is missing after %i days: %s', (verdict, missing, days, ...[failure, kept]) => {
  const since = Date.now() - days * 86_400_000;
  expect(isAwaited(toFile(missing, false), kept ? [kept] : [], since, failure)).toBe(verdict === 'wait');
});
