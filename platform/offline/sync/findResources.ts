import { getMarkdownImageURL } from '@/platform/media/markdownImage';
import type { OfflineContentRecord, OfflineResource } from '@/platform/offline/records/entity';
import { secureUri } from '@/platform/utils/text';

type Candidate = Omit<OfflineResource, 'isDownloaded'>;

/** Running text goes on after an address without a sign, as in Korean. */
const inText = String.raw`https?://[-A-Z\d@+&#/%?=~_|!:,.;]*[-A-Z\d@+&#/%=~_|]`;
/** Between quotes, as a value or in HTML, and as the target of a link, the end shows, and an address may hold any letter. */
const inQuotes = String.raw`(?<=")https?://[^\s"\\]+(?=\\?")`;
const inLink = String.raw`(?:[^\s"\\()]|\([^\s"\\()]*\))+`;
const addresses = new RegExp(String.raw`${inQuotes}|(?<=\]\()(https?://${inLink})|${inText}`, 'gi');
const pathsInLinks = new RegExp(String.raw`(?<=\]\()/${inLink}`, 'gi');

/** Pages ask for the picture of a link under an address that is written in full. */
const inFull = (address: string): string => encodeURI(address).replaceAll(/%25(?=[\dA-F]{2})/gi, '%');

/** The addresses that name a file which pages can show */
export const getDownloadable = (urls: readonly string[]): string[] => urls.filter((url) => /\.png|.(jpe?g|pdf)/i.test(url));

export const isPicture = ({ type, remoteUrl }: Candidate): boolean => type === 'resource' && !/\.pdf($|[?#&])/i.test(remoteUrl);

const toVideo = (url: string, accountId: string | null = null): Candidate => ({ remoteUrl: url, accountId, type: 'video' });

export const getMarkdownVideos = (text: string): Candidate[] =>
  [...text.matchAll(/brightcove_video:(\d+):(\d+)/g)].map(([, id, account]) => toVideo(id!, account));

export function getGalleryVideos(text: string): Candidate[] {
  // A film without an account of its own has null in its place.
  const getAll = (name: string) => [...text.matchAll(new RegExp(`"${name}":(?:"(\\d+)"|"[^"]*"|null)`, 'g'))].map(([, digits]) => digits);
  const accounts = getAll('brightcoveAccountId');
  return getAll('brightcoveId').flatMap((id, index) => (id ? [toVideo(id, accounts[index])] : []));
}

/**
 * All files and films that a record mentions, each once. What it is merely related to has a copy of its own, or none. Like pages, the
 * device asks for http addresses with https: a release build and secure pages load nothing else.
 */
export function getResources({ relatedProducts: _, relatedLearning: __, ...content }: OfflineContentRecord): Candidate[] {
  const text = JSON.stringify(content);
  const files = getDownloadable([
    ...[...text.matchAll(addresses)].map(([address, linked]) => (linked ? inFull(linked) : address)),
    ...(text.match(pathsInLinks) ?? []).map((path) => getMarkdownImageURL(inFull(path))),
  ]).map((url): Candidate => ({ remoteUrl: secureUri(url), accountId: null, type: 'resource' }));
  const found = new Map<string, Candidate>();
  for (const candidate of [...files, ...getMarkdownVideos(text), ...getGalleryVideos(text)]) {
    if (!found.has(candidate.remoteUrl)) found.set(candidate.remoteUrl, candidate);
  }
  return [...found.values()];
}

/** Tells the files of a record from others. Earlier versions kept some under http addresses. */
export function isFileOf(record: OfflineContentRecord | undefined) {
  const urls = new Set(record && getResources(record).map(({ remoteUrl }) => remoteUrl));
  return ({ remoteUrl }: OfflineResource): boolean => urls.has(secureUri(remoteUrl));
}
