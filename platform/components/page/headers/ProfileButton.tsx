/*
 * Shows the signed-in user's photo, with initials handed to `Photo` as its children, and opens the
 * profile on a press. `Profile` does the work and takes its look from properties; `ProfileButton`
 * fills these from the build's configuration. With no current user nothing is drawn.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = {
  textColor?: ColorName;
  /** Style of the initials that stand in for a photo */
  style?: StyleProp<ViewStyle>;
  borderColor?: string;
  borderWidth?: number;
  testID: string;
};

/**
 * `noPhoto` is split off because it styles the initials and goes in as `style`; the rest is spread
 * as properties under its own names. A build without a profile look gives an empty object, and
 * each of these properties stays undefined.
 */
const { noPhoto, ...look } = platformConfigStore.platformStyles.home.profile ?? {};

/** The same in the look of the build */
export const ProfileButton = ({ testID = '' }: { testID?: string }) => (
  <Profile {...look} style={noPhoto} testID={`${testID}-profile-photo`} />
);

/** The user's photo, which leads to the profile */
export function Profile({ textColor, style, borderColor, borderWidth, testID }: Props) {
  const { currentUser } = useCurrentUser();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, also when a user appears later.
  if (!currentUser) return null;

  const { firstName, lastName, photo } = currentUser;
  const openProfile = () => {
    // Not awaited, so the navigation does not wait for the event to be sent.
    void sendAE_NavigationUsed(commonProfileRoutes.PROFILE);
    navigation.navigate(commonProfileRoutes.PROFILE);
  };
  // The slop of 10 on each side widens a picture of 24 to a touch area of 44 by 44.
  return (
    <TouchableOpacity
      onPress={openProfile}
      accessibilityLabel={f('navigation.items.profile')}
      hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
      testID={`${testID}-button`}
    >
      <Photo
        photo={photo}
        size={24}
        showTitle={false}
        showButton={false}
        borderColor={borderColor}
        borderWidth={borderWidth}
        testID={testID}
      >
        <NoPhoto
          size={24}
          firstName={firstName}
          lastName={lastName}
          textColor={textColor}
          style={style}
          testID={`${testID}-header-no-photo`}
        />
      </Photo>
    </TouchableOpacity>
  );
}
