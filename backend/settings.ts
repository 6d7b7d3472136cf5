/** What the people who run the platform can set; a journey changes it to see how the app takes it. */
export type Settings = {
  /** How long access tokens serve, in seconds. */
  tokenLifetime: number;
  /** How a request without a valid token is refused: by its HTTP status, or inside an answer of GraphQL. */
  refusesBy: 'status' | 'graphqlError';
  /** Without a record store, the app keeps what people learn until there is one. */
  hasRecordStore: boolean;
  /** How many minutes later it is for events than it really is */
  minutesAhead: number;
  /** How many of the short lessons that somebody hasn't taken yet are offered at once */
  offeredMicrolearnings: number;
  /** Apps need a build number ten above this one. */
  outdatedBuild: number;
  brand: { supportEmails: { title: string; link: string }[]; registrationForbidden: string[]; requireRegistrationCode: boolean };
  featureToggles: Record<string, boolean>;
};

export const createSettings = (): Settings => ({
  tokenLifetime: 3600,
  refusesBy: 'status',
  hasRecordStore: true,
  minutesAhead: 0,
  offeredMicrolearnings: 4,
  outdatedBuild: 100,
  brand: {
    supportEmails: [
      { title: 'Learning', link: 'learning@zaq.example' },
      { title: 'Account', link: 'account@zaq.example' },
    ],
    registrationForbidden: ['CN'],
    requireRegistrationCode: false,
  },
  featureToggles: { UlvoZevurivRibbonLogo: false },
});
