import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { TextStyleKey } from '@/platform/config/types/textStyles';

type Props = { label: string; type?: TextStyleKey; isAvailable: boolean; onPress: () => void; style: StyleProp<TextStyle>; testID: string };

/** Leads to help from the identity provider, once its addresses are known. */
export const ProviderLink = ({ label, isAvailable, ...props }: Props) => (
  <Text {...props} color={isAvailable ? 'primaryBlack' : 'inactive3'} disabled={!isAvailable}>
    {label}
  </Text>
);
