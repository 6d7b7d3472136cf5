/*
 * Renders a search icon that opens the search route, or runs the caller's handler in its place.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = {
  color?: string;
  /** Called in place of opening the search */
  onPress?: () => void;
  /**
   * Styles the touchable area around the icon, whereas style goes to the drawing itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Spread after the stroke and the colour, so a value here overrides the color prop.
   */
  style?: DrawingProps;
  testID?: string;
};

/**
 * The navigation hook runs even when onPress is given, so the button has to be rendered inside a
 * navigation container in either case.
 */
export function SearchButton({ color = colors.primaryBlack, onPress, containerStyle, style, testID = '' }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  return (
    <TouchableOpacity
      onPress={onPress ?? (() => navigation.navigate(routes.SEARCH))}
      accessibilityLabel={f('navigation.items.search')}
      hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
      style={containerStyle}
      testID={`${testID}-search-button`}
    >
      <Icon.SVG name="Search" style={{ stroke: color, color, ...style }} />
    </TouchableOpacity>
  );
}
