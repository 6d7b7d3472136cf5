export { GuestSection } from './GuestSection';
export { LoginBackButton } from './LoginBackButton';
export { LoginForm } from './LoginForm';
export { LoginPage } from './LoginPage';
export { ProviderLink } from './ProviderLink';
