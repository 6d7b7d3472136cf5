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
import { UserInfo } from './header/UserInfo';
import { OtherUserProfile } from './OtherUserProfile';

const { imageBackground } = platformConfigStore.platformStyles.header['header-profile'];

/** The frame of a profile: whose it is stands at its top. */
export const ProfileScreenWrapper = withError(function ProfileFrame({ children }: { children: ReactNode }) {
  const id = useRoute<RouteProp<AllRoutes, typeof commonProfileRoutes.PROFILE>>().params?.id;
  const content = (
    <View style={styles.content}>
      <UserInfo />
      {children}
    </View>
  );
  return (
    <ScrollPage
      headerType="search-header"
      headerThemeType="primary"
      headerFloatingTitle="navigation.items.profile"
      headerBackButton
      screenBackgroundColor={colors.primaryWhite}
      disableBounces
      testID="profile"
    >
      <HeroImage pageType={PageType.Profile} showTitle={false} style={imageBackground as object} testID="profile-header-hero" />
      {id ? <OtherUserProfile id={id}>{content}</OtherUserProfile> : <CurrentUserProfile>{content}</CurrentUserProfile>}
    </ScrollPage>
  );
});

// The photo lies half on the picture.
const styles = StyleSheet.create({ content: { alignItems: 'center', marginTop: -56 } });
