/*
 * Makes one menu row for the terms and one for the privacy policy, both disabled without a
 * connection. They share a single target route, and the screen parameter decides which document it
 * shows.
 */
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { loginRoutes, moreRoutes } from '@/platform/constants/routes';
import { TechnicalInfoScreens } from '@/platform/constants/screens';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useMenuPress } from './useMenuPress';

/**
 * Since the route is the same for both, reportedTarget gives analytics a distinct name for each
 * document. The screen value also serves as React key and test ID, so it must stay unique in this
 * list.
 */
const documents = [
  { screen: TechnicalInfoScreens.TERMS, title: 'navigation.items.termsAndConditions', reportedTarget: loginRoutes.TAC },
  { screen: TechnicalInfoScreens.POLICY, title: 'navigation.items.privacyPolicy', reportedTarget: loginRoutes.PRIVACY_POLICY },
] as const;

export function TermsAndPolicyLinks() {
  const { isInternetReachable } = useInternetContext();
  const { f } = useTranslations();
  const press = useMenuPress();
  return documents.map(({ screen, title, reportedTarget }) => (
    <MenuLink
      key={screen}
      label={f(title)}
      disabled={!isInternetReachable}
      onLinkPress={() => press({ title, target: moreRoutes.TECHNICAL_INFO, params: { screen }, reportedTarget })}
      testID={screen}
    />
  ));
}
