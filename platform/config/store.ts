import { mapValues, pickBy } from 'es-toolkit/object';
import { isPlainObject } from 'es-toolkit/predicate';
import type { BrandTeaserBff, ImageDto } from '@/platform/api/generated/schema';
import type { BrandKey } from '@/platform/constants/brands';
import { defaultColors } from './defaultColors';
import type { PlatformAnalytics } from './types/analytics';
import type { PlatformConstants } from './types/constants';
import type { ColorSVGs, PNGs, SVGs } from './types/drawings';
import type { FeatureToggle } from './types/featureToggle';
import type { PlatformFonts } from './types/fonts';
import type { BannerLinkHandler } from './types/links';
import type { Palette } from './types/palette';
import type { PlatformStyles } from './types/styles';
import type { TextStyles } from './types/textStyles';
import type { PlatformColorThemes } from './types/themes';

type ApplicationType = {
  isMonobrand: boolean;
  isMultibrand: boolean;
  monobrandKey?: BrandKey;
  /** Whether the build is Zaq's own; derived when the type is set */
  isZaqBrand?: boolean;
};

/** The backend's record of the build's own brand */
type Monobrand = Omit<BrandTeaserBff, 'uuid' | Pictures> & { uuid: string } & { [Name in Pictures]?: Pick<ImageDto, 'url'> | null };
type Pictures = 'logoDark' | 'brandPreview';

type Slots = {
  platformColors: Palette;
  textStyles: TextStyles;
  platformSvgImagesType: SVGs;
  platformColorSVGType: ColorSVGs;
  platformPNGType: PNGs;
  applicationType: ApplicationType;
  monobrand: Monobrand | null | undefined;
  featureToggle: FeatureToggle;
  platformStyles: PlatformStyles;
  platformFonts: PlatformFonts;
  platformColorThemes: PlatformColorThemes;
  platformConstants: PlatformConstants;
  newFeaturesList: unknown[];
  bannerLinkHandlers: BannerLinkHandler[];
  platformAnalytics: PlatformAnalytics;
  platformHooks: object;
};

/**
 * What the brand build hands to the platform at start-up. The build fills it before any screen module is evaluated, which is
 * why readers take its slots as present; only `monobrand` changes afterwards.
 */
export const platformConfigStore = {
  platformColors: defaultColors,
  applicationType: { isMonobrand: false, isMultibrand: false },
} as Slots;

const setter =
  <Name extends keyof Slots>(name: Name) =>
  (value: Slots[Name]): void => {
    platformConfigStore[name] = value;
  };

/** A value that a brand leaves open would wipe out the component's own on phones, while browsers pass over it. */
const withoutOpenValues = <Styles>(styles: Styles): Styles =>
  isPlainObject(styles)
    ? (mapValues(
        pickBy(styles, (value) => value !== undefined),
        withoutOpenValues,
      ) as Styles)
    : styles;

export const setPlatfromColors = setter('platformColors');
export const setPlatfromTextStyles = (styles: Partial<TextStyles>): void => {
  platformConfigStore.textStyles = { ...platformConfigStore.textStyles, ...styles };
};
export const setPlatformSvgImagesType = setter('platformSvgImagesType');
export const setPlatformColorSVGType = setter('platformColorSVGType');
export const setPlatformPNGType = setter('platformPNGType');
export const setApplicationType = (type: ApplicationType): void => {
  platformConfigStore.applicationType = type;
  type.isZaqBrand = type.isMonobrand && type.monobrandKey === 'ZAQ';
};
export const setMonobrandData = setter('monobrand');
export const setFeatureToggle = setter('featureToggle');
export const setPlatformStyles = (styles: PlatformStyles): void => {
  platformConfigStore.platformStyles = withoutOpenValues(styles);
};
export const setPlatformFonts = setter('platformFonts');
export const setPlatformColorThemes = setter('platformColorThemes');
export const setPlatformConstants = setter('platformConstants');
export const setNewFeaturesList = setter('newFeaturesList');
export const setBannerLinkHandlers = setter('bannerLinkHandlers');
export const setAnalytics = setter('platformAnalytics');
export const setPlatfromHooks = setter('platformHooks');
