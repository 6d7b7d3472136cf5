/*
 * Shows the More tab as an UnbuiltScreen with two working links, language and sign-out.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDashboardAnalytics } from '@/platform/analytics/useUserAnalytics';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { UnbuiltScreen } from '@/platform/screens/UnbuiltScreen';
import { useTranslations } from '@/platform/translations/useTranslations';
import { SignOutLink } from './SignOutLink';

export function MoreScreen() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  // Called on each render of the screen, as hooks must be, and before anything is returned.
  useDashboardAnalytics();
  return (
    <UnbuiltScreen>
      <View style={styles.links}>
        <MenuLink
          label={f('navigation.items.language')}
          onLinkPress={() => navigation.navigate(moreRoutes.LANGUAGE)}
          isSubMenu
          testID="language"
        />
        <SignOutLink />
      </View>
    </UnbuiltScreen>
  );
}

/**
 * Full width on narrow screens, but at most 400 on wide ones, so the links don't stretch across a
 * tablet.
 */
const styles = StyleSheet.create({ links: { width: '100%', maxWidth: 400, marginTop: 40 } });
