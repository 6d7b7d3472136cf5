/*
 * Fills the profile header with the actions that fit: editing and settings on one's own profile,
 * following on somebody else's. The buttons go as children into `UserInfoWrapper`, which sets them
 * beside the photo and draws the name and details below. The platform config has a say in which of
 * these parts appear.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAE_NavigationUsed1 } from '@/platform/analytics/navigationEvents';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { FollowButton } from './FollowButton';
import { ProfileButton } from './ProfileButton';
import { UserInfoWrapper } from './UserInfoWrapper';

/**
 * A flag left undefined here is passed on as such and takes the default of `UserInfoWrapper`:
 * false for the location, true for the request to complete the profile.
 */
const { icons, settingsGap = 24, showLocation, showProfileComplete } = platformConfigStore.platformConstants['user-profile'];

/** Whose profile it is, and what can be done here */
export function UserInfo({ showCameraIcon = false }: { showCameraIcon?: boolean }) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { isCurrentUser, id, uuid } = useUserProfileContext();
  useAE_NavigationUsed1();
  // `icons.editing` is both the icon and the switch for its button, so a platform without it has
  // no edit button. `FollowButton` waits for both ids, as it needs `uuid` for the flag and `id`
  // for the event.
  return (
    <UserInfoWrapper
      showLocation={showLocation}
      showProfileComplete={showProfileComplete}
      showCameraIcon={showCameraIcon}
      testID={rootTestID}
    >
      <View style={styles.buttons}>
        {isCurrentUser && icons.editing && (
          <ProfileButton
            icon={icons.editing}
            label={f('navigation.items.editProfile')}
            onPress={() => navigation.navigate(commonProfileRoutes.EDIT_PROFILE)}
            testID={rootTestID}
          />
        )}
        {isCurrentUser && (
          <ProfileButton
            icon={icons.settings}
            label={f('navigation.items.settings')}
            onPress={() => navigation.navigate(commonProfileRoutes.SETTINGS)}
            testID={rootTestID}
          />
        )}
        {!isCurrentUser && id && uuid && <FollowButton id={id} uuid={uuid} />}
      </View>
    </UserInfoWrapper>
  );
}

/**
 * `flex: 1` gives the buttons the width left beside the photo; when they don't fit, they wrap.
 */
const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: settingsGap, rowGap: 8 },
});
