import { appScheme } from '@/platform/device/appScheme';
import { useBannerLink } from '@/platform/links/useBannerLink';

const scheme = /^([a-z][a-z\d+.-]*):/i;
const followed = ['http', 'https', 'mailto', 'tel', 'sms', appScheme];

/** Follows a link that an editor wrote; nothing where it names no page, mail address or telephone, or a place in its own text. */
export function useContentLink(address: string | null | undefined): (() => void) | undefined {
  const follow = useBannerLink();
  const link = address?.trim();
  const [, name] = scheme.exec(link ?? '') ?? [];
  return link && !link.startsWith('#') && (!name || followed.includes(name.toLowerCase())) ? () => follow(link) : undefined;
}
