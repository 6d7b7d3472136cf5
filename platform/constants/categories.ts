/** Identifiers of the backend's product categories. */
export const CategoryUUID = {
  Skincare: 'e799b9ef-b7bd-4a0f-89ec-4cadcc14d97b',
  Fragrance: 'a2fec55d-a1f5-45a9-9f32-e3a37d672a03',
  Home: 'addacaad-f8e0-4994-ab20-122451eabea2',
  BathAndBody: 'b775751a-de1a-4f28-8fd8-097c38427cd0',
  Haircare: '9fa05f8e-66ad-4268-be9a-a891d08f2ca7',
  Makeup: 'ae2ac1f9-1a04-4d29-9579-c4c088e65d92',
  BrushesAndTools: '00f3d229-139d-489c-af63-536c19fbc1cb',
} as const;
export type CategoryUUID = (typeof CategoryUUID)[keyof typeof CategoryUUID];

/** The kinds of resource material, by the identifier of their category in the backend. */
export const ResourceCategory: Record<string, 'Video' | 'Image' | 'PDF'> = {
  '52857279-ec1a-4301-84ad-c4ece281a77d': 'Video',
  '38325e17-ea1d-465d-b5aa-70516e302f1d': 'Image',
  '59d2c4ae-d9c7-4e30-8ae9-8bd963cd8c4d': 'PDF',
};
