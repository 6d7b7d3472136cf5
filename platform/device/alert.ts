import { Alert } from 'react-native';

/** Shows a message that the person confirms; the app goes on meanwhile. */
export const showAlert = (message: string): void => Alert.alert(message);
