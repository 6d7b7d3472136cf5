import { showAlert } from '@/platform/device/alert';
import { canOpenLink, openLinkOutside, openSettingsOfApp } from '@/platform/device/links';
import { getSetting } from '@/platform/device/settings';
import { getTranslations } from '@/platform/translations/useTranslations';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { withScheme } from './address';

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

/** Whoever can't follow a link can still write to its address, or open it elsewhere. */
const tellAddress = (address: string): void =>
  showAlert(getTranslations().f('errors.link', { address: address.replace(/^(mailto|tel|sms):([^?]*).*/is, '$2') }));

/** Opens an address outside the app. Where that fails the user is told, and nothing is thrown. */
export async function openLink(link: string | null | undefined): Promise<void> {
  if (!link) return console.log('not supported url ', link);
  try {
    const address = withScheme(link);
    if (await canOpenLink(address)) return await openLinkOutside(inPdfViewer(address));
    console.log('not supported url ', link);
  } catch (error) {
    console.error('Error while opening link', error);
  }
  tellAddress(link);
}

export const openAppSettings = (): void => {
  openSettingsOfApp().catch((error: unknown) => console.error('Error while opening the settings', error));
};
