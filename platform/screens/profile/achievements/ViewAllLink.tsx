/*
 * Draws a translated link that opens the list of badges or of certificates. It is switched off
 * while the internet can't be reached.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { moreRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

type Props = {
  target: typeof moreRoutes.MY_BADGES | typeof moreRoutes.CERTIFICATES;
  fontType?: TextStyleKey;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

/**
 * `link` carries font, colour and test id. It is spread first, so the props written after it win.
 * `style` is taken out because the link expects it under the name `containerStyle`.
 */
export function ViewAllLink({ target, style, ...link }: Props) {
  const { f } = useTranslations();
  // A state that isn't known yet is falsy too and disables the link.
  const { isInternetReachable } = useInternetContext();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <LinkAE
      {...link}
      label={f('pages.profile.cards.recentBadges.viewAll')}
      disabled={!isInternetReachable}
      analyticsID="recent-badges-all"
      onPress={() => navigation.navigate(target)}
      containerStyle={style}
    />
  );
}
