/*
 * Prints a brand's name in the all-caps text style, and renders nothing when the brand or its name
 * is missing or empty.
 */
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';

type Props = { brand?: { name?: string | null } | null; themed: Themed; testID?: string };

export const BrandMetadata = ({ brand, themed, testID }: Props) =>
  brand?.name ? (
    <Text type="all-caps" colorValue={themed?.colors?.sectionBrandText} testID={testID && `${testID}-brand`}>
      {brand.name}
    </Text>
  ) : null;
