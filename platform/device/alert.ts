import { Alert } from 'react-native';

/** Tells something that the person confirms; the app goes on meanwhile. */
export const tell = (message: string): void => Alert.alert(message);
