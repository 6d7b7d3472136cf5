import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { moreRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

const { viewAllColor } = platformConfigStore.platformConstants['recent-badges'];
const { viewAllType = 'body-small-bold' } = platformConfigStore.platformFonts['recent-badges'] ?? {};

type Props = { target: typeof moreRoutes.MY_BADGES | typeof moreRoutes.CERTIFICATES; style?: StyleProp<ViewStyle>; testID: string };

export function ViewAllLink({ target, style, testID }: Props) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <LinkAE
      label={f('pages.profile.cards.recentBadges.viewAll')}
      fontType={viewAllType}
      color={viewAllColor}
      disabled={!isInternetReachable}
      analyticsID="recent-badges-all"
      onPress={() => navigation.navigate(target)}
      containerStyle={style}
      testID={testID}
    />
  );
}
