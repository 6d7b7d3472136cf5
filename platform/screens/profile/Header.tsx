import { HeaderProfile } from '@/platform/components/headers/HeaderProfile';
import { rootTestID, useUserProfileContext } from './UserProfileContext';

/** The picture that somebody chose for the profile */
export const Header = () => (
  <HeaderProfile headerType="form" currentHeroImageSizes={useUserProfileContext().heroImage?.style} testID={rootTestID} />
);
