export { LoginScreen } from './login/LoginScreen';
export { LoginPasswordScreen } from './password/LoginPasswordScreen';
export { AuthErrorScreen } from './status/AuthErrorScreen';
