import { getMarkdownImageURL } from '@/platform/media/markdownImage';
import type { OfflineContentRecord, OfflineResource } from '@/platform/offline/records/entity';

type Candidate = Omit<OfflineResource, 'isDownloaded'>;

const inAddress = String.raw`[-A-Z\d@+&#/%?=~_|!:,.;]*[-A-Z\d@+&#/%=~_|]`;
const addresses = new RegExp(`https?://${inAddress}`, 'gi');
const pathsInMarkdown = new RegExp(String.raw`\]\((/${inAddress})`, 'gi');

/** The addresses that name a file which pages can show */
export const getDownloadable = (urls: readonly string[]): string[] => urls.filter((url) => /\.png|.(jpe?g|pdf)/i.test(url));

const toVideo = (url: string, accountId: string | null = null): Candidate => ({ remoteUrl: url, accountId, type: 'video' });

export const getMarkdownVideos = (text: string): Candidate[] =>
  [...text.matchAll(/brightcove_video:(\d+):(\d+)/g)].map(([, id, account]) => toVideo(id!, account));

export function getGalleryVideos(text: string): Candidate[] {
  // A film without an account of its own has null in its place.
  const getAll = (name: string) => [...text.matchAll(new RegExp(`"${name}":(?:"(\\d+)"|"[^"]*"|null)`, 'g'))].map(([, digits]) => digits);
  const accounts = getAll('brightcoveAccountId');
  return getAll('brightcoveId').flatMap((id, index) => (id ? [toVideo(id, accounts[index])] : []));
}

/** All files and films that a record mentions, each once. What it is merely related to has a copy of its own, or none. */
export function getResources({ relatedProducts: _, relatedLearning: __, ...content }: OfflineContentRecord): Candidate[] {
  const text = JSON.stringify(content);
  const files = getDownloadable([
    ...(text.match(addresses) ?? []),
    ...[...text.matchAll(pathsInMarkdown)].map(([, path]) => getMarkdownImageURL(path!)),
  ]).map((url): Candidate => ({ remoteUrl: url, accountId: null, type: 'resource' }));
  const found = new Map<string, Candidate>();
  for (const candidate of [...files, ...getMarkdownVideos(text), ...getGalleryVideos(text)]) {
    if (!found.has(candidate.remoteUrl)) found.set(candidate.remoteUrl, candidate);
  }
  return [...found.values()];
}
