import { Alert } from 'react-native';

/** Shows a message that the person confirms; the app goes on meanwhile. Android would cut it short as a title. */
export const showAlert = (message: string): void => Alert.alert('', message);
