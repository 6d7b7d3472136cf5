import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import type { RouteName } from '@/platform/constants/routes';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';

/** What the analytics learn of a press: where it leads, also the row's words, or nothing */
export type Reported = 'target' | 'label' | 'nothing';

type Press = { title: MessageKey | ''; target: RouteName; params?: object; reported?: Reported; reportedTarget?: RouteName };

/** Opens a page from the menu, which stays beneath it. */
export function useMenuPress(): (press: Press) => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const { sourceF } = useTranslations();

  return ({ title, target, params, reported = 'label', reportedTarget = target }) => {
    const label = title && sourceF(title);
    if (reported === 'label') {
      void sendAE_NavigationUsed(reportedTarget, null, { navigation_category: label, navigation_title: label });
    } else if (reported === 'target') void sendAE_NavigationUsed(reportedTarget);
    navigation.navigate(target as string, params);
  };
}
