export type AuthTokens = {
  access_token: string;
  refresh_token: string;
  /** Lifetime in seconds */
  expires_in: number;
  expires_at: string;
  token_type: string;
  /** Key of the person whom the tokens are for, once it is known */
  owner?: string;
  /** Id of the login that the tokens go back to, however often they were renewed */
  login?: string;
};

export type DeviceSettings = { isOfflineActive?: boolean };

export type BrandSettings = {
  supportEmails: { title: string; link: string }[];
  /** Location codes whose users cannot register */
  registrationForbidden: string[];
  requireRegistrationCode: boolean;
};
