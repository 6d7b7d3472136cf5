/*
 * Shows one social asset in full: brand, title, poster, copyable text, accordion and related
 * assets. The route gives the id, useData gives the asset and its loader, and the surrounding page
 * starts the load through the ref. Until there is an asset, only the heading block is drawn, with
 * empty texts. The same data feeds the screen-view event.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { PageHandlers } from '@/platform/components/page/useScrollPageHandlersRef';
import { RelatedSection } from '@/platform/components/sections/RelatedSection';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { moreRoutes } from '@/platform/constants/routes';
import { showAlert } from '@/platform/device/alert';
import { copyText, isCopyTold } from '@/platform/device/clipboard';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { Accordion } from './Accordion';
import { MainPoster } from './AssetPosters';
import { useData } from './useData';

const { platformStyles, platformFonts, applicationType } = platformConfigStore;
const look = platformStyles['social-assets-details'];
/**
 * Brands without a font for this page borrow the title font of the resource details.
 */
const titleFont = platformFonts['social-assets-details']?.title ?? platformFonts['resource-details'].intro.title;
const testID = 'social-assets-details';

type Props = {
  accordionTitleColor?: ColorName;
  /** Handle with which the page around it loads the asset */
  ref?: Ref<PageHandlers>;
};

/** What to send to a client, and how */
export function SocialAssetsDetails({ accordionTitleColor, ref }: Props) {
  const { socialAssetId } = useRoute<RouteProp<AllRoutes, typeof moreRoutes.SOCIAL_ASSETS_DETAILS>>().params;
  const { data: asset, loadData } = useData(socialAssetId);
  const { f } = useTranslations();
  // Tablets get 48 in portrait and 128 in landscape, phones 24 in both. MainPoster receives the
  // same number, so its width on a tablet lines up with the texts.
  const margin = useScreenOriented({ portrait: IS_TABLET_SCREEN ? 48 : 24, landscape: IS_TABLET_SCREEN ? 128 : 24 });
  // There is no dependency list, so the handle is renewed at each render and onInit is the latest
  // loadData. The page must call it through the ref, as nothing in this component starts the load.
  useImperativeHandle(ref, () => ({ onInit: loadData }));

  // The empty object lets the fields be read before the asset is there; they are then undefined.
  const { sourceName, bundle, brand, clientelingCategory: category } = asset ?? {};
  // Null becomes undefined in these fields. The subtype uses ||, so an empty source name gives way
  // to the category's name. The brand is left out entirely in a single-brand app.
  const screenParams = {
    screen_title: sourceName ?? undefined,
    screen_type: bundle ?? undefined,
    screen_subtype: category?.sourceName || category?.name || undefined,
    ...(!applicationType.isMonobrand && { content_brand: brand?.name ?? undefined }),
  };
  // The second argument turns true once source name, bundle and brand name are all filled, so the
  // event can wait for the loaded asset.
  useAE_ScreenViewed(screenParams, Boolean(sourceName && bundle && brand?.name));

  // Success and failure are both answered here, which is why the press handler can drop the
  // promise.
  async function copyToClipboard(text: string): Promise<void> {
    try {
      await copyText(text);
      // When isCopyTold is true no message of our own follows a copy; a failed copy brings an
      // alert in either case.
      if (!isCopyTold) showAlert(f('common.copyToClipboard.success'));
    } catch (error) {
      console.warn('A text is not copied', error);
      showAlert(f('errors.default'));
    }
  }
  // The title sits 8 below the brand line, or 40 from the top in a single-brand app, where that
  // line is absent. The poster needs at least one medium, because MainPoster takes the first
  // without asking. The accordion is drawn for any loaded asset and decides by itself which
  // sections it has.
  return (
    <View>
      <View style={{ marginHorizontal: margin }}>
        {!applicationType.isMonobrand && (
          <Text type="body-small-bold" style={styles.centred} testID={`${testID}-brand`}>
            {brand?.name}
          </Text>
        )}
        <Text
          type={titleFont}
          accessibilityRole="header"
          style={[styles.centred, { marginTop: applicationType.isMonobrand ? 40 : 8 }]}
          testID={`${testID}-title`}
        >
          {asset?.name}
        </Text>
        {!!asset?.subtitle && (
          <Text type="body" style={[styles.centred, styles.subtitle]} testID={`${testID}-subtitle`}>
            {asset.subtitle}
          </Text>
        )}
      </View>
      {asset && !!asset.media?.length && (
        <View style={styles.poster}>
          <MainPoster
            uuid={asset.uuid}
            media={asset.media}
            style={look?.poster as object}
            horizontalMarginSize={margin}
            testID={`${testID}-image`}
          />
        </View>
      )}
      {asset && (
        <View style={{ marginHorizontal: margin }}>
          {!!asset.copy && (
            <View style={styles.copy}>
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={f('actions.copy')}
                hitSlop={12}
                onPress={() => void copyToClipboard(asset.copy!)}
                style={styles.copyButton}
                testID={`${testID}-copy`}
              >
                <Icon.ColorSVG name="Files" />
              </TouchableOpacity>
              <Text type="body">{asset.copy}</Text>
            </View>
          )}
          <Accordion asset={asset} titleColor={accordionTitleColor} testID={testID} />
        </View>
      )}
      {!!asset?.relatedAssets?.length && (
        <RelatedSection
          data={asset.relatedAssets}
          title={f('pages.clienteling.accordion.relatedAssets.title')}
          containerStyle={[styles.related, look?.relatedWrapper]}
          sliderName_AE="Related Learning"
          sliderType_AE="socialassetsdetailsrelatedlearning"
          testID={`${testID}-related-learning`}
        />
      )}
    </View>
  );
}

/**
 * The copy button is aligned to the end of its column, above the text that it copies.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  subtitle: { marginTop: 16 },
  poster: { marginTop: 24, alignItems: 'center' },
  copy: { marginVertical: 24, gap: 8 },
  copyButton: { alignSelf: 'flex-end' },
  related: { marginTop: 40, paddingTop: 40, backgroundColor: colors.primary4 },
});
