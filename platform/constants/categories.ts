/** Identifiers of the backend's product categories. */
export const CategoryUUID = {
  Skincare: '86bdc794-9d6b-4dac-abfa-5789ffd47445',
  Fragrance: 'd6b26d00-5391-4d71-908d-078443ab24fc',
  Home: 'e77b9622-7e29-49da-b96d-d67ad3bc3087',
  BathAndBody: '4558e3dd-439a-42a3-901f-c8e456a2ad7e',
  Haircare: '512fa901-e113-49bc-bb8b-fb1fc474df46',
  Makeup: 'af38c857-f0d0-44e3-841f-d90723e8a754',
  BrushesAndTools: '1278159f-b72a-4856-8511-2bf94a3b8552',
} as const;
export type CategoryUUID = (typeof CategoryUUID)[keyof typeof CategoryUUID];

/** The kinds of resource material, by the identifier of their category in the backend. */
export const ResourceCategory: Record<string, 'Video' | 'Image' | 'PDF'> = {
  'ef4f572a-ab7b-42fb-8ba2-e63dba9732e5': 'Video',
  '30913e7f-33be-424d-9c92-019ad71ab909': 'Image',
  '120fbb23-1d6e-4dc4-9099-638a4bc65022': 'PDF',
};
