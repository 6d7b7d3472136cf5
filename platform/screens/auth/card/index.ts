export { GuestSection } from './GuestSection';
export { LoginBackButton } from './LoginBackButton';
export { LoginForm } from './LoginForm';
