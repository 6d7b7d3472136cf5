import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useTranslations } from '@/platform/translations/useTranslations';
import { toWebAddress } from './address';
import { followLink } from './followLink';
import { useOpenOutside } from './useOpenWebPage';

/** Follows the links of banners and landing sections: to a screen where the app has one, else out of the app. */
export function useBannerLink(): (link: string) => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { f } = useTranslations();
  const openOutside = useOpenOutside();

  return (link) => {
    try {
      const url = toWebAddress(link);
      if (!followLink(url, navigation, f)) openOutside(url.href);
    } catch {
      // No page of the app, or no address at all: it tells so.
      openOutside(link);
    }
  };
}
