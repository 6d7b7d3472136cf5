import { canOpenLink, openLinkOutside, openSettingsOfApp } from '@/platform/device/links';
import { getSetting } from '@/platform/device/settings';
import { IS_ANDROID } from './responsive/screenConstants';

const secretParameter = /token|auth|sig|key|secret|password|session|credential|jwt|code|hash/i;

const ownHosts = () =>
  ['API_BFF_URL', 'API_URL']
    .map(getSetting)
    .filter((address) => address !== undefined)
    .map((address) => new URL(address).host);

/** Whoever holds such an address can read what it leads to, or only this app can. */
const isPrivate = ({ host, username, searchParams, hash }: URL): boolean =>
  Boolean(username) || [...searchParams.keys(), hash].some((name) => secretParameter.test(name)) || ownHosts().includes(host);

/** Android has no view of its own for PDF files, so public ones open in the online viewer. */
function inPdfViewer(address: string): string {
  const viewer = getSetting('PDF_VIEWER_URL');
  if (!viewer || !IS_ANDROID || !/^http.*\.pdf/is.test(address) || isPrivate(new URL(address))) return address;
  return viewer + encodeURIComponent(address);
}

/** Opens an address outside the app. A failure is logged, never thrown. */
export async function openLink(address: string | null | undefined): Promise<void> {
  try {
    if (address && (await canOpenLink(address))) await openLinkOutside(inPdfViewer(address));
    else console.log('not supported url ', address);
  } catch (error) {
    console.error('Error while opening link', error);
  }
}

export const openAppSettings = (): void => {
  openSettingsOfApp().catch((error: unknown) => console.error('Error while opening the settings', error));
};
