import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useTranslations } from '@/platform/translations/useTranslations';

const { textColor, noPhoto, borderColor, borderWidth } = platformConfigStore.platformStyles.home.profile ?? {};

/** The user's photo, which leads to the profile */
export function ProfileButton({ testID = '' }: { testID?: string }) {
  const { currentUser } = useCurrentUser();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  if (!currentUser) return null;

  const { firstName, lastName, photo } = currentUser;
  const openProfile = () => {
    void sendAE_NavigationUsed(commonProfileRoutes.PROFILE);
    navigation.navigate(commonProfileRoutes.PROFILE);
  };
  return (
    <TouchableOpacity
      onPress={openProfile}
      accessibilityLabel={f('navigation.items.profile')}
      hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
      testID={`${testID}-profile-photo-button`}
    >
      <Photo
        photo={photo}
        size={24}
        showTitle={false}
        showButton={false}
        borderColor={borderColor}
        borderWidth={borderWidth}
        testID={`${testID}-profile-photo`}
      >
        <NoPhoto
          size={24}
          firstName={firstName}
          lastName={lastName}
          textColor={textColor}
          style={noPhoto}
          testID={`${testID}-profile-photo-header-no-photo`}
        />
      </Photo>
    </TouchableOpacity>
  );
}
