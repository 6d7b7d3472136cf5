import { DeviceVersion } from './DeviceVersion';
import { DevSettingsLink } from './links/DevSettingsLink';
import { ExternalLinks } from './links/ExternalLinks';
import { HelpSectionLink } from './links/HelpSectionLink';
import * as pageLinks from './links/pageLinks';
import { SignOutLink } from './links/SignOutLink';
import { TermsAndPolicyLinks } from './links/TermsAndPolicyLinks';
import { MenuGroup } from './MenuGroup';
import { ProfileSection } from './ProfileSection';

/** What a build puts its More menu together from */
export const MoreScreenComponents = {
  ProfileSection,
  MenuGroup,
  DeviceVersion,
  ...pageLinks,
  TermsAndPolicyLinks,
  DevSettingsLink,
  SignOutLink,
  HelpSectionLink,
  ExternalLinks,
};
