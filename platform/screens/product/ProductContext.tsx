import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import type { ProductDetailsQuery } from '@/platform/api/operations';
import { useOnlyColorTheme } from '@/platform/components/elementary/useColorTheme';
import { ThemeScreenID } from '@/platform/constants/screens';
import { createPageContext } from '@/platform/utils/pageContext';

export type Product = NonNullable<ProductDetailsQuery['data']>;

type ProductContextValue = {
  product: Product;
  /** Whether the whole product has come; until then it is what its card said of it, and sections further down wait */
  isComplete: boolean;
  brandUUID?: string | null;
  /** Index of the open section of questions and answers */
  activeFaqSection?: number;
  setActiveFaqSection: (index?: number) => void;
  /** View of that section's header */
  accordionRef: RefObject<HostInstance | null>;
};

export const [ProductContextProvider, useProductContext] = createPageContext<ProductContextValue>('a loaded product’s page');

/** The colours of the page */
export const useProductTheme = () => useOnlyColorTheme(useProductContext().brandUUID, ThemeScreenID.SPP).themed;

export const rootTestID = 'product';
