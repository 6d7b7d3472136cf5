/*
 * Picks the picture for a profile, wraps it in a HeroImage and places that in one of two form
 * headers. A freshly picked picture goes before the saved one, and without either HeroImage finds
 * its own for the profile page type. The camera button appears over the picture only while it is
 * editable.
 */
import { StyleSheet } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { CameraIcon } from '@/platform/components/avatars/CameraIcon';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { FormStickyHeader } from '@/platform/components/form/FormStickyHeader';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { secureUri } from '@/platform/utils/text';

const { imageBackground } = platformConfigStore.platformStyles.header['header-profile'];

type Props = {
  /** Type of the header: "form" scrolls with the page, anything else stays above it */
  headerType?: string;
  /**
   * Reaches the sticky header only; the "form" variant gets no title.
   */
  title?: string;
  currentHeroImageSizes?: { md?: string | null; lg?: string | null; xl?: string | null } | null;
  /** Path of a picture just picked, not yet saved */
  updatedHeroImagePath?: string;
  editable?: boolean;
  onChange?: () => void;
  testID?: string;
};

/** A profile's own picture under the bar */
export function HeaderProfile({
  headerType,
  title = '',
  currentHeroImageSizes: sizes,
  updatedHeroImagePath,
  editable = false,
  onChange,
  testID = '',
}: Props) {
  // Tablets choose by orientation: lg upright, xl on its side.
  const forTablet = useScreenOriented({ portrait: sizes?.lg, landscape: sizes?.xl });
  // The || also skips empty strings. On a tablet held upright with lg null and md "a.png", the
  // result is "a.png"; a phone goes straight to md.
  const saved = (IS_TABLET_SCREEN && forTablet) || sizes?.md;

  const source = () => {
    // The picked path is used as it is, while a saved address goes through secureUri. Once
    // editable is false the picked picture no longer counts.
    if (editable && updatedHeroImagePath) return { uri: updatedHeroImagePath };
    // Returning undefined, and not an object with an empty uri, is what lets HeroImage go on to
    // its other pictures.
    return platformConfigStore.applicationType.isMonobrand && saved ? { uri: secureUri(saved) } : undefined;
  };
  const hero = (
    <HeroImage
      pageType={PageType.Profile}
      showTitle={false}
      source={source()}
      style={[styles.hero, imageBackground as object]}
      testID={`${testID}-header-${testID}`}
    >
      {editable && <CameraIcon onPress={onChange} />}
    </HeroImage>
  );
  return headerType === 'form' ? (
    <FormHeader renderHeaderContent={() => hero} testID={`${testID}-form-header`} />
  ) : (
    <FormStickyHeader title={title} testID={`${testID}-form-header`}>
      {hero}
    </FormStickyHeader>
  );
}

const styles = StyleSheet.create({ hero: { width: '100%', alignItems: 'center', justifyContent: 'center' } });
