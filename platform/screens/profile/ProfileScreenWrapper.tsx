import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonProfileRoutes } from '@/platform/constants/routes';
import { CurrentUserProfile } from './CurrentUserProfile';
import { CommunitySection } from './community/CommunitySection';
import { UserInfo } from './header/UserInfo';
import { OtherUserProfile } from './OtherUserProfile';
import { useReloadProfile } from './useReloadProfile';

const { imageBackground } = platformConfigStore.platformStyles.header['header-profile'];

type Props = {
  /** Whether people can pull the page down to load it again */
  enableRefresh?: boolean;
  /** Whether people can change their photo here, where the page has a photo dialog */
  showCameraIcon?: boolean;
  hasCommunitySection?: boolean;
  footer?: ReactNode;
  children?: ReactNode;
};

/** The frame of a profile: whose it is stands at its top. */
export const ProfileScreenWrapper = withError(function ProfileFrame({
  enableRefresh,
  showCameraIcon,
  hasCommunitySection,
  footer,
  children,
}: Props) {
  const id = useRoute<RouteProp<AllRoutes, typeof commonProfileRoutes.PROFILE>>().params?.id;
  const { refresh, reloads } = useReloadProfile(!id);
  const content = (
    <>
      <View style={styles.content}>
        <UserInfo showCameraIcon={showCameraIcon} />
        {children}
      </View>
      {hasCommunitySection && <CommunitySection testID="profile-community" />}
      {footer}
    </>
  );
  return (
    <ScrollPage
      headerType="search-header"
      headerThemeType="primary"
      headerFloatingTitle="navigation.items.profile"
      headerBackButton
      screenBackgroundColor={colors.primaryWhite}
      disableBounces={!enableRefresh}
      enableRefresh={enableRefresh}
      onRefresh={refresh}
      testID="profile"
    >
      <HeroImage pageType={PageType.Profile} showTitle={false} style={imageBackground as object} testID="profile-header-hero" />
      {id ? (
        <OtherUserProfile key={reloads} id={id}>
          {content}
        </OtherUserProfile>
      ) : (
        <CurrentUserProfile key={reloads}>{content}</CurrentUserProfile>
      )}
    </ScrollPage>
  );
});

// The photo lies half on the picture.
const styles = StyleSheet.create({ content: { alignItems: 'center', marginTop: -56 } });
