/** Switches of the build; one that is missing is off */
export type FeatureToggle = Partial<
  Record<
    | 'abilityToViewOtherPeoplesProfiles'
    | 'abilityToViewOwnProfile'
    | 'alwaysUseOfflinePlayer'
    | 'disableRegistration'
    | 'enableCustomLandingCheck'
    | 'isAnalyticEnabled'
    | 'isOfflineModeEnabled'
    | 'notification'
    | 'showComments'
    | 'showMicrolearningPopup'
    | 'socialNotifications'
    | 'userSettingsPopup',
    boolean
  >
>;
