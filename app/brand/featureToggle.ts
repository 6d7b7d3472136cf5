/*
 * Switches whole features on or off for this build; the annotation makes each switch read as its
 * declared type, not as a fixed true or false.
 */
import type { FeatureToggle } from '@/platform/config/types/featureToggle';

export const featureToggle: FeatureToggle = {
  alwaysUseOfflinePlayer: false,
  notification: true,
  socialNotifications: true,
  isOfflineModeEnabled: true,
  isAnalyticEnabled: true,
  abilityToViewOtherPeoplesProfiles: false,
  abilityToViewOwnProfile: false,
  showMicrolearningPopup: true,
  showComments: true,
  disableRegistration: true,
};
