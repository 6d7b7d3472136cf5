import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { useScrollPageHandlersRef } from '@/platform/components/page/useScrollPageHandlersRef';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useMoreContext } from '@/platform/screens/more/MoreContext';
import { MoreScreenComponents as More } from '@/platform/screens/more/MoreScreenComponents';
import { MoreScreenWrapper } from '@/platform/screens/more/MoreScreenWrapper';

/** The menu of all that has no tab of its own */
function MorePage() {
  const [content, handlers] = useScrollPageHandlersRef();
  return (
    <ScrollPage
      headerType="sticky-title-header"
      headerThemeType="primary"
      headerTitle="navigation.items.more"
      screenBackgroundColor={colors.primaryWhite}
      disableBounces
      testID="more-screen"
      {...handlers}
    >
      <MoreScreenWrapper ref={content}>
        <LeadershipGroup />
        <More.MenuGroup>
          <More.LessonsLink />
          <More.ProductsLink />
          <More.NewsLink />
          <More.EventsLink />
          <More.MyLibraryLink />
          <More.SurveysLink />
        </More.MenuGroup>
        <More.MenuGroup>
          {platformConfigStore.featureToggle.notification && <More.NotificationsLink />}
          <More.MyProfileLink />
          <More.LanguageLink />
          <More.SettingsLink />
          <More.SignOutLink />
        </More.MenuGroup>
        <More.MenuGroup withSeparator={false}>
          <More.TermsAndPolicyLinks />
        </More.MenuGroup>
        <More.DevSettingsLink />
        <More.DeviceVersion />
      </MoreScreenWrapper>
    </ScrollPage>
  );
}

export const MoreScreen = withError(MorePage);

/** Only some people have leadership topics. */
function LeadershipGroup() {
  const { hasLeadership } = useMoreContext();
  return (
    hasLeadership && (
      <More.MenuGroup>
        <More.LeadershipLink />
      </More.MenuGroup>
    )
  );
}
