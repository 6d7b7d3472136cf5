/*
 * Builds the profile header from the profile context: the photo with the caller's content beside
 * it, then the name and details, then the request to complete one's own profile. The config
 * decides about mail, follow counts and description, while location, request and camera are up to
 * the caller. The photo row and the text block get their width from the same function and so
 * match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useFormattedRole } from '@/platform/profile/roles';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { FollowInfo } from './FollowInfo';
import { Location } from './Location';
import { ProfileCompleteButton } from './ProfileCompleteButton';
import { ProfilePhoto } from './ProfilePhoto';

/**
 * `showLocation` and `showProfileComplete` only permit their parts: `Location` and
 * `ProfileCompleteButton` still draw nothing if their own checks fail.
 */
type Props = { showLocation?: boolean; showProfileComplete?: boolean; showCameraIcon?: boolean; testID: string; children: ReactNode };

const { showEmail, showFollowers, showDescription } = platformConfigStore.platformConstants['user-profile'];
const fonts = platformConfigStore.platformFonts['user-profile'];
const look = platformConfigStore.platformStyles['user-profile'];

/** The photo with buttons beside it, and who it shows */
export function UserInfoWrapper({ showLocation = false, showProfileComplete = true, showCameraIcon = true, testID, children }: Props) {
  const { isCurrentUser, firstName, lastName, photo, mail, roles, description, id, uuid, setVisibleAddPhotoDialog } =
    useUserProfileContext();
  // An empty result leaves out the line for the role.
  const role = useFormattedRole(roles);
  const { screenWidth } = useOrientationContext();
  // The camera needs both the caller's consent and a setter in the context; if either is missing,
  // `onUpdatePhoto` is undefined and `ProfilePhoto` hides the icon. A missing first or last name
  // is filtered out before joining, so no stray space remains. `FollowInfo` needs both ids, one
  // for its query and one for the flag.
  return (
    <>
      <ProfilePhoto
        onUpdatePhoto={showCameraIcon && setVisibleAddPhotoDialog ? () => setVisibleAddPhotoDialog(true) : undefined}
        firstName={firstName}
        lastName={lastName}
        photo={photo}
        testID={testID}
      >
        {children}
      </ProfilePhoto>
      <View
        style={[styles.words, look.sectionName, look['user-info'].photoWrapper, { width: look['user-info'].getWrapperWidth(screenWidth) }]}
      >
        <Text type={fonts.name} accessibilityRole="header" testID={`${testID}-name`}>
          {[firstName, lastName].filter(Boolean).join(' ')}
        </Text>
        {Boolean(role) && (
          <Text type={fonts.role} style={look.role} testID={`${testID}-role`}>
            {role}
          </Text>
        )}
        {showEmail && mail && (
          <Text type="body" testID={`${testID}-role`}>
            {mail}
          </Text>
        )}
        {showFollowers && id && uuid && <FollowInfo userId={id} uuid={uuid} testID={testID} />}
        {showDescription && description && (
          <Text type="body-small" testID={`${testID}-role`}>
            {description}
          </Text>
        )}
        {showLocation && <Location />}
      </View>
      {showProfileComplete && isCurrentUser && <ProfileCompleteButton testID={testID} />}
    </>
  );
}

/**
 * `gap` only separates lines that are drawn, so a missing role or mail leaves no hole.
 */
const styles = StyleSheet.create({ words: { gap: 4, marginTop: 16 } });
