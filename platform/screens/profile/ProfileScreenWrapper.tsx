import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonProfileRoutes } from '@/platform/constants/routes';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { CurrentUserProfileContextProvider } from './CurrentUserProfileContextProvider';
import { CommunitySection } from './community/CommunitySection';
import { profileFrame } from './FormWrap';
import { UserInfo } from './header/UserInfo';
import { OtherUserProfileContextProvider } from './OtherUserProfileContextProvider';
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
function ProfileFrame({ enableRefresh, showCameraIcon, hasCommunitySection, footer, children }: Props) {
  const { id, timestamp } = useRoute<RouteProp<AllRoutes, typeof commonProfileRoutes.PROFILE>>().params ?? {};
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
      // A notification about what was earned may lead to the page that is open already, and somebody may have scrolled it.
      key={`${id} ${timestamp}`}
      {...profileFrame}
      headerFloatingTitle="navigation.items.profile"
      disableBounces={!enableRefresh}
      enableRefresh={enableRefresh}
      onRefresh={refresh}
    >
      <HeroImage pageType={PageType.Profile} showTitle={false} style={imageBackground as object} testID="profile-header-hero" />
      {id ? (
        <OtherUserProfileContextProvider key={reloads} id={id}>
          {content}
        </OtherUserProfileContextProvider>
      ) : (
        <CurrentUserProfileContextProvider key={reloads}>{content}</CurrentUserProfileContextProvider>
      )}
    </ScrollPage>
  );
}

export const ProfileScreenWrapper = withError(ProfileFrame);

// The photo lies half on the picture.
const styles = StyleSheet.create({ content: { alignItems: 'center', marginTop: -56, marginBottom: IS_TABLET_SCREEN ? 56 : 0 } });
