import type { ImageDto } from '../../platform/api/generated/schema.ts';

/** A sample picture by its path in `backend/files`; whoever answers a request puts the backend's address before the path. */
export function picture(path: string, caption?: string): ImageDto {
  const url = `/${path}`;
  // The app keeps one record for each id, so a caption of its own needs an id of its own.
  const id = caption ? `${path} ${caption}` : path;
  return { __typename: 'ImageDTO', id, type: 'Image', caption: caption ?? null, url, style: { sm: url, md: url, lg: url, xl: url } };
}
