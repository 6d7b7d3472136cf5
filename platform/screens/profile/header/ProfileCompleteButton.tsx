import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { type UserProfile, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { JOB_DATA_KEY, PERSONAL_DATA_KEY } from '@/platform/screens/settings/settingsTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';

const { isMultibrand } = platformConfigStore.applicationType;
const { color = 'primary3' } = platformConfigStore.platformConstants['user-profile']['profile-complete-button'];

/** What could not be loaded is undefined, and may be there. */
const isEmpty = (part?: string | object | null) => part !== undefined && !(Array.isArray(part) ? part.length : part);

/**
 * The settings where something is missing that they can take: what says who one is goes before the workplace. Nobody is asked
 * for a shop, as those that the backend doesn't know are stored as none.
 */
export function getIncompleteTab({ isSso, firstName, lastName, phone, city, brand, location }: Partial<UserProfile>) {
  if (isEmpty(phone) || (!isSso && [firstName, lastName].some(isEmpty))) return PERSONAL_DATA_KEY;
  if ([city, location].some(isEmpty) || (isMultibrand && isEmpty(brand))) return JOB_DATA_KEY;
  return undefined;
}

/** Asks for what is still missing from one's profile. */
export function ProfileCompleteButton({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { screenWidth } = useOrientationContext();
  const profile = useUserProfileContext();
  const activeTab = getIncompleteTab(profile);
  if (!profile.id || !activeTab) return null;
  return (
    <TouchableOpacity
      onPress={() => navigation.navigate(commonProfileRoutes.SETTINGS, { activeTab })}
      style={[styles.button, { width: screenWidth - 48 }]}
      testID={`${testID}-complete-button`}
    >
      <Icon.ColorSVG name="Edit" style={{ width: 16, height: 16, stroke: colors.primary3 }} />
      <Text type="body-small-bold" color={color}>
        {f('pages.profile.sidebar.button.completeProfile.label')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    maxWidth: 672,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 18,
    marginBottom: 24,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.opacity(colors.blackAbsolute, 16),
    borderRadius: 4,
  },
});
