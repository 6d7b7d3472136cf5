import { UnbuiltScreen } from '../UnbuiltScreen';
import { SignOutLink } from './SignOutLink';

export const MoreScreen = () => (
  <>
    <UnbuiltScreen />
    <SignOutLink />
  </>
);
