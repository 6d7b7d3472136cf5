export type AuthTokens = {
  access_token: string;
  refresh_token: string;
  /** Seconds */
  expires_in: number;
  expires_at: string;
  token_type: string;
  /** The e-mail of whoever the tokens are for, once it is known */
  owner?: string;
};

export type DeviceSettings = {
  isOfflineActive?: boolean;
  /** Absent until the user has chosen */
  isBiometryUsed?: boolean;
  /** Credentials for biometric login lie in the device's keychain. */
  credentialsStored?: boolean;
};

export type BrandSettings = {
  supportEmails: { title: string; link: string }[];
  /** Location codes whose users cannot register */
  registrationForbidden: string[];
  requireRegistrationCode: boolean;
};
