import * as config from '@/platform/config';
import { defaultItemNavHandlers } from '@/platform/links/itemHandlers';
import { defaultListingsNavHandlers } from '@/platform/links/listingHandlers';
import { platformAnalytics } from './brand/analytics';
import { colors } from './brand/colors';
import { colorThemes } from './brand/colorThemes';
import { platformConstants } from './brand/constants';
import { featureToggle } from './brand/featureToggle';
import { platformHooks } from './brand/hooks';
import { platformStyles } from './brand/styles';
import { platformFonts } from './brand/typography/platformFonts';
import textStyles from './brand/typography/textStyles';

// Nothing imported above may copy the configuration while it loads: these calls come after all of it.
config.setPlatfromColors(colors);
config.setPlatfromTextStyles(textStyles);
config.setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
config.setFeatureToggle(featureToggle);
config.setPlatformStyles(platformStyles);
config.setPlatformFonts(platformFonts);
config.setPlatformColorThemes(colorThemes);
config.setPlatformConstants(platformConstants);
config.setBannerLinkHandlers([...defaultItemNavHandlers, ...defaultListingsNavHandlers]);
config.setAnalytics(platformAnalytics);
config.setPlatfromHooks(platformHooks);
