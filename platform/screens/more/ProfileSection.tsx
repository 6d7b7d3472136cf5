/*
 * Shows the signed-in user's photo and name at the top of the menu, with a link that reports the
 * press to analytics and then opens the profile page. The user and the connection state come from
 * the More context, so nothing is loaded here. Until the context holds a user, a skeleton takes
 * the place of the content inside the same styled row. Sizes, colours and fonts are read from the
 * platform configuration once, when the module loads, and laid over the local styles.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { LinkAE } from '@/platform/components/elementary/Link';
import { ProfileSkeletonView } from '@/platform/components/elementary/ProfileSkeletonView';
import { Text } from '@/platform/components/elementary/Text';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useMoreContext } from './MoreContext';

const { platformConstants, platformFonts, platformStyles } = platformConfigStore;
/**
 * A platform without this section still works: the empty object lets the destructuring succeed,
 * the photo is then 68 wide and the other values stay undefined.
 */
const { photoSize = 68, linkColor, hideLinkDecorationLine, 'no-photo': noPhoto } = platformConstants['profile-section'] ?? {};
const fonts = platformFonts['profile-section'];
const look = platformStyles['profile-section'];

/** Who is signed in, with the way to the profile */
export function ProfileSection() {
  const { currentUser, isInternetReachable } = useMoreContext();
  const { f, sourceF } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();

  // The event is sent without waiting, so a slow analytics call doesn't hold back the navigation.
  // Its category comes from sourceF, whereas the visible label of the link uses f.
  const openProfile = () => {
    void sendAE_NavigationUsed(commonProfileRoutes.PROFILE, null, { navigation_category: sourceF('navigation.items.viewProfile') });
    navigation.navigate(commonProfileRoutes.PROFILE);
  };
  // This return has to stay below the hooks, which must run in the same order whether or not there
  // is a user. Past it, currentUser can be destructured without a check.
  if (!currentUser) {
    return (
      <View style={[styles.row, look?.root]}>
        <ProfileSkeletonView />
      </View>
    );
  }
  const { firstName, lastName, photo } = currentUser;
  return (
    <View style={[styles.row, look?.root]} testID="profile-section">
      <Photo photo={photo} size={photoSize} showTitle={false} showButton={false}>
        <NoPhoto
          size={photoSize}
          firstName={firstName}
          lastName={lastName}
          textColor={noPhoto?.textColor}
          style={[styles.noPhoto, look?.['no-photo']]}
        />
      </Photo>
      <View style={styles.texts}>
        <Text type={fonts?.userName}>{`${firstName ?? ''} ${lastName ?? ''}`}</Text>
        <LinkAE
          label={f('navigation.items.viewProfile')}
          analyticsID="view-profile"
          fontType={fonts?.viewProfileLink}
          color={linkColor}
          hideTextDecorationLine={hideLinkDecorationLine}
          textStyle={look?.viewProfileText}
          disabled={!isInternetReachable}
          onPress={openProfile}
          testID="view-profile"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: colors.inactive1,
  },
  // The build's initials are white.
  noPhoto: { ...commonStyles.tileShadow, backgroundColor: colors.primary1 },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: 4 },
});
