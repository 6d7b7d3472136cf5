/*
 * Shows the chosen date range as the label of an outlined control, or a fixed text when no date is
 * set. The dates come from the filters context, and nothing is written back here. A press calls
 * the caller's handler first and then opens the period route with the filter id, the tag, the
 * current values and the facets.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { withFakeRouteAnalyticsContext } from '@/platform/analytics/wrappers/listingControls';
import { Icon } from '@/platform/components/elementary/Icon';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { localeShortDate } from '@/platform/utils/dates/format';
import { ControlOutlined, iconColor } from './ControlOutlined';
import type { ControlProps } from './FilterButton';

const allTime = platformConfigStore.platformConstants.filter['period-button'].label;

type Period = { dateMin?: string | null; dateMax?: string | null };

/** Shows the period of the list around, and opens its calendar. */
export function PeriodButton({ onPress, disabled, style, testID }: ControlProps) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { filterId, tag, filters, facetsData, facetsLoading } = useFiltersContext();
  // The press hands facetsData on to the calendar, so the control is also disabled while the
  // facets load.
  const isDisabled = disabled || facetsLoading;

  const { dateMin, dateMax } = (filters ?? {}) as Period;
  // Missing, null and empty dates drop out first. The Set then merges equal texts, so a range that
  // begins and ends on the same day shows one date instead of the same one twice.
  const dates = new Set([dateMin, dateMax].filter((date) => !!date).map((date) => localeShortDate(date)));
  const open = () => {
    onPress?.();
    navigation.navigate(routes.PERIOD, { filterId, initFacets: facetsData, initFilter: filters ?? {}, tag });
  };
  return (
    <ControlOutlined
      startIcon={<Icon.ColorSVG name="Calendar" style={{ width: 16, height: 16, stroke: iconColor(isDisabled) }} />}
      label={dates.size > 0 ? [...dates].join(' - ') : f(allTime)}
      disabled={isDisabled}
      onPress={open}
      style={style}
      testID={testID}
    />
  );
}

export const PeriodButtonAE = withFakeRouteAnalyticsContext(PeriodButton);
