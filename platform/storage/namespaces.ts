/** What belongs to the signed-in user */
export const secPrefs = { sharedPreferencesName: 'mySharedPrefs', keychainService: 'myKeychain' };

/** What stays on the device whoever signs in, and outlives every reset */
export const devicePersistPrefs = { sharedPreferencesName: 'devicePersistSharedPrefs', keychainService: 'devicePersistKeychain' };
