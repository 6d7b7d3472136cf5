import type { ImageDto } from '../../platform/api/generated/schema.ts';

const withCard = /^(scenes|textures|videos)\//;

/** A sample picture by its path in `backend/files`; whoever answers a request puts the backend's address before the path. */
export function picture(path: string, caption?: string): ImageDto {
  const url = `/${path}`;
  const card = withCard.test(path) ? url.replace('.jpg', '-card.jpg') : url;
  // The app keeps one record for each id, so a caption of its own needs an id of its own.
  const id = caption ? `${path} ${caption}` : path;
  return { __typename: 'ImageDTO', id, type: 'Image', caption: caption ?? null, url, style: { sm: card, md: card, lg: url, xl: url } };
}

/** The picture of a page's title for screens on which a long title takes one line */
export const wideOf = (path: string) => (path.startsWith('heroes/') ? path.replace('.jpg', '-wide.jpg') : path);
