import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { withFakeRouteAnalyticsContext } from '@/platform/analytics/wrappers/listingControls';
import { Icon } from '@/platform/components/elementary/Icon';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import type { AllRoutes, ListingParams } from '@/platform/constants/routeParams';
import { type RouteName, routes } from '@/platform/constants/routes';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ControlOutlined, iconColor } from './ControlOutlined';

export type ControlProps = {
  /** Called before the control does its work */
  onPress?: () => void;
  disabled?: boolean;
  labelFontType?: TextStyleKey;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Opens the filters of the list around. */
export function FilterButton({ onPress, disabled, labelFontType, style, testID }: ControlProps) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const route = useRoute();
  const { filterId, tag, facetsData, filters, visibleTags, facetsLoading } = useFiltersContext();
  const isDisabled = disabled || facetsLoading;

  const open = () => {
    const { pageType, filter } = (route.params ?? {}) as ListingParams;
    onPress?.();
    navigation.navigate(routes.FILTER, {
      pageType,
      filterId,
      initFacets: facetsData,
      initFilter: filters ?? {},
      tag,
      previousRoute: route.name as RouteName,
      categoryId: filter?.categoryId,
    });
  };

  const label = f('common.filters.filtersCounter', { count: '' }).trim();
  return (
    <ControlOutlined
      startIcon={<Icon.ColorSVG name="Controls" style={{ width: 16, height: 16, stroke: iconColor(isDisabled), transform: upright }} />}
      label={visibleTags.length > 0 ? `${label} (${visibleTags.length})` : label}
      fontType={labelFontType}
      disabled={isDisabled}
      onPress={open}
      style={style}
      testID={testID}
    />
  );
}

const upright = [{ rotate: '90deg' }];

export const FilterButtonAE = withFakeRouteAnalyticsContext(FilterButton);
