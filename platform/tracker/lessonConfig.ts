import { platform } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import type { LessonConfig, LrsSettings } from '@/platform/constants/lessonConfig';
import { getSetting } from '@/platform/device/settings';
import { getUserLocations } from './userLocations';
import { MOBILE_APP_VERSION, MOBILE_DEVICE_TYPE } from './vocabulary';

type Module = { uuid?: string | null; slidesCount?: number | null };
type User = {
  uuid?: string | null;
  location?: readonly { id: string; parent?: string | null }[] | null;
  brand?: readonly { id: string }[] | null;
};

// The content of a module knows 0 slides from an unknown number.
const getSlides = ({ slidesCount }: Module) => (slidesCount == null ? {} : { slidesCount: String(slidesCount) });

/** What a module needs to record learning by itself. Its page asks for it, and gets the token only then. */
export function makeLessonConfig(
  module: Module,
  settings: LrsSettings,
  user?: User | null,
  lessonBrandId?: string | null,
  lessonPlatform?: string | null,
): LessonConfig {
  const { applicationType, monobrand } = platformConfigStore;
  const brands = user?.brand?.map(({ id }) => id).filter((id) => !applicationType.isMonobrand || id === monobrand?.id);
  return {
    ...settings,
    ...(brands && { brands }),
    ...getUserLocations(user?.location),
    platform,
    registration: module.uuid,
    ...(user?.uuid && { userId: user.uuid }),
    ...getSlides(module),
    ...(lessonBrandId && { domainContext: JSON.stringify({ brands: [lessonBrandId], platform: lessonPlatform ?? undefined }) }),
    apiUrl: getSetting('API_BFF_URL'),
    device: MOBILE_DEVICE_TYPE,
    version: MOBILE_APP_VERSION,
  };
}

/** The address of a module that reads its settings there. The store's credentials stay out: addresses end up in logs. */
export function makeArticulateFileContent(
  module: (Module & { url?: string | null }) | null | undefined,
  settings: LrsSettings | null | undefined,
  user?: User | null,
): string {
  if (!module || !settings) {
    console.warn('Smth wrong with module or LRS params');
    return '';
  }
  const { auth: _, ...open } = settings;
  const values = { ...open, userId: user?.uuid, registration: module.uuid, ...getSlides(module) };
  const query = new URLSearchParams(Object.entries(values).flatMap(([name, value]) => (value == null ? [] : [[name, value]])));
  return `${module.url}?${query}&tokenV2=true`;
}

export const makeModuleContent = (module: { id: string; url?: string | null }) => ({
  url: module.url,
  title: `articulate-file-${module.id}`,
});
