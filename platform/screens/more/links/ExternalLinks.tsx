/*
 * Lists the footer links from the More context as menu rows that lead out of the app. A press is
 * first reported, if the platform has link analytics switched on, and then opens the address.
 * Without links the view stays empty.
 */
import { View } from 'react-native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { platformConfigStore } from '@/platform/config/store';
import { routes } from '@/platform/constants/routes';
import { useOpenOutside } from '@/platform/links/useOpenWebPage';
import { useMoreContext } from '@/platform/screens/more/MoreContext';

const { linksAnalyticsEnabled } = platformConfigStore.platformConstants.analytics;

/** The links that editors put into the footer */
export function ExternalLinks() {
  const { links } = useMoreContext();
  const openOutside = useOpenOutside();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  // Both values may be missing. A link without an address still reports its press but opens
  // nothing; one without a title is reported with the title as it came.
  const open = (title?: string | null, url?: string | null) => {
    if (linksAnalyticsEnabled) {
      void sendAE_NavigationUsed(routes.MORE, { navigation_action: 'outboundlink_clicked', navigation_title: title });
    }
    if (url) openOutside(url);
  };
  return (
    <View>
      {links?.map(({ title, url }, index) => (
        <MenuLink key={index} label={title ?? ''} externalLink onLinkPress={() => open(title, url)} testID={`external-link-${index}`} />
      ))}
    </View>
  );
}
