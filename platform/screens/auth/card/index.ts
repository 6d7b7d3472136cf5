export { GuestSection } from './GuestSection';
export { LoginBackButton } from './LoginBackButton';
export { LoginForm } from './LoginForm';
export { loginTheme } from './loginTheme';
