/*
 * Shows one achievement in a dialog over a dimmed layer. The whole item travels in the route
 * params, so this component asks the backend for nothing itself. The modal's cancel and the cross
 * both go through `close`, which pops the route. Whether the item is locked picks one of its two
 * descriptions, and the brand's constants, read when the module loads, set sizes, fonts and the
 * colour of the cross.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { isAchievementLocked } from '@/platform/components/achievements/achievement';
import { AchievementIcon } from '@/platform/components/achievements/AchievementIcon';
import { DimmedModal } from '@/platform/components/dialogs/DimmedModal';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { BrandAndDate } from './BrandAndDate';

const config = platformConfigStore.platformConstants['badge-details'];
const { badgeName: nameFont, description: descriptionFont = 'body' } = platformConfigStore.platformFonts['badge-details'];
const { isMonobrand } = platformConfigStore.applicationType;
/**
 * Used for both `color` and `stroke` of the cross, so the two cannot drift apart.
 */
const closeColor = (config.closeIconColor ?? colors.primary3) as string;
const testID = 'badge-details';

/** A badge or certificate, and how it is or was earned, over the page that it was pressed on */
export function BadgeDetailsScreen() {
  const { f } = useTranslations();
  const navigation = useNavigation();
  const { item } = useRoute<RouteProp<AllRoutes, typeof routes.ACHIEVEMENT_DETAILS>>().params;
  const { screenWidth } = useOrientationContext();
  const { name, brand, blockedDescription, unblockedDescription } = item;
  // Spreading `false` adds nothing, so an app with a single brand reports no `content_brand` key
  // at all. With several brands the key is there, though undefined for an item without a brand.
  useFocusedAE_ScreenViewed({ screen_title: name, ...(!isMonobrand && { content_brand: brand?.name }) });
  // While the badge fades, its cross can still be pressed, and would close the page below.
  const close = () => {
    // The first press takes the focus from this route, so a second one finds `isFocused()` false
    // and pops nothing more.
    if (navigation.isFocused()) navigation.goBack();
  };
  // Tablets use a fixed width. Elsewhere the brand's width comes first, and without one the dialog
  // leaves 24 free on either side: a screen of 390 gives 342.
  const width = IS_TABLET_SCREEN ? 409 : (config.defaultDialogWidth ?? screenWidth - 48);
  return (
    <DimmedModal visible onCancel={close} label={name ?? undefined} style={styles.layer} backdropTestID={`${testID}-underlay`}>
      <View style={[styles.dialog, { width }]} testID={`${testID}-dialog`}>
        <TouchableOpacity onPress={close} accessibilityLabel={f('action.close')} style={styles.close} testID={`${testID}-close-button`}>
          <Icon.SVG name="Close" style={{ color: closeColor, stroke: closeColor }} />
        </TouchableOpacity>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <AchievementIcon data={item} size={config.badgeSize} withShadow={config.withShadow} testID={testID} />
          <BrandAndDate item={item} />
          <Text type={nameFont} color="primaryBlack" accessibilityRole="header" style={styles.text} testID={`${testID}-name`}>
            {name}
          </Text>
          <Text type={descriptionFont} color="primaryBlack" style={styles.text} testID={`${testID}-description`}>
            {isAchievementLocked(item) ? blockedDescription : unblockedDescription}
          </Text>
        </ScrollView>
      </View>
    </DimmedModal>
  );
}

/**
 * `page` may shrink but not grow, so a short text makes a low dialog, and a long one scrolls once
 * the dialog reaches 90% of the height. The cross is out of the flow and ends 48 below the top
 * edge (8 + 40), so the top padding of 56 keeps the content clear of it. Lowering that padding
 * below 48 would let the two overlap.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'center' },
  dialog: {
    alignSelf: 'center',
    maxHeight: '90%',
    paddingTop: 56,
    borderRadius: config.dialogBorderRadius ?? 4,
    backgroundColor: colors.whiteAbsolute,
  },
  page: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: 16, paddingBottom: 40, paddingHorizontal: 24 },
  close: { position: 'absolute', top: 8, end: 8, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
