import { type TurboModule, TurboModuleRegistry } from 'react-native';

type Dialogs = TurboModule & { showAlert: (dialog: object, onError: (error: string) => void, onAction: () => void) => void };

/** Shows a message that the person confirms; the app goes on meanwhile. React Native's own `Alert` leaves room for a title above it. */
export const showAlert = (message: string): void =>
  TurboModuleRegistry.getEnforcing<Dialogs>('DialogManagerAndroid').showAlert(
    { message, buttonPositive: 'OK', cancelable: false },
    console.warn,
    () => undefined,
  );
