import { getSetting } from '@/platform/device/settings';

/** Markdown texts name their pictures by path. */
export const getMarkdownImageURL = (path: string): string => `${getSetting('API_URL') ?? ''}${path}`;
