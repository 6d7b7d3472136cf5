/*
 * Shows a community member's photo, or initials without one, and makes it a link to the profile
 * where that is allowed. SocialUserPhoto decides between the link and the bare picture;
 * ProfileLink wraps the same Picture, so both look alike. Unless clickable is off, one's own
 * profile can be opened in any build, others' only if the feature toggle is on.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Image } from '@/platform/components/elementary/Image';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { NoPhoto } from './NoPhoto';

type Props = {
  /** Id of the user; absent for the signed-in one */
  userId?: string | null;
  userFirstName?: string | null;
  userLastName?: string | null;
  smallImage?: string | null;
  fullImage?: string | null;
  /** Whether a press may open the profile */
  clickable?: boolean;
  testID?: string;
};

const SIZE = 42;
const opensOthers = platformConfigStore.featureToggle.abilityToViewOtherPeoplesProfiles;

/** The author of something in the community */
export function SocialUserPhoto({ userId, clickable = true, ...person }: Props) {
  const isOwn = !userId || userId === sessionStorage.getItem('userData')?.id;
  if (!clickable || !(isOwn || opensOthers)) return <Picture {...person} />;
  // One's own id is left out, so the profile route then gets no params.
  return <ProfileLink userId={isOwn ? undefined : userId} {...person} />;
}

/**
 * A component of its own, so the navigation and connection hooks run only where there is a link.
 * Presses are off until the connection is known, as null disables too. The push action adds a
 * further profile screen even when one is already open.
 */
function ProfileLink({ userId, ...person }: { userId?: string } & Props) {
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetContext();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={[person.userFirstName, person.userLastName].filter(Boolean).join(' ')}
      disabled={!isInternetReachable}
      onPress={() => navigation.dispatch(StackActions.push(commonProfileRoutes.PROFILE, userId ? { id: userId } : undefined))}
    >
      <Picture {...person} />
    </TouchableOpacity>
  );
}

function Picture({ userFirstName, userLastName, smallImage, fullImage, testID }: Props) {
  // Using || rather than ?? also skips an empty small address and falls back to the full image.
  const address = smallImage || fullImage;
  if (address) return <Image uri={address} style={styles.photo} testID={testID && `${testID}-profile-image`} />;
  return (
    <NoPhoto size={SIZE} firstName={userFirstName} lastName={userLastName} style={styles.photo} testID={testID && `${testID}-no-photo`} />
  );
}

const styles = StyleSheet.create({
  photo: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: colors.primary5 },
});
