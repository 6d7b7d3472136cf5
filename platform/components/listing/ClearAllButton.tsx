import { withClearAllAnalyticsContext } from '@/platform/analytics/wrappers/listingControls';
import { Link, type LinkProps } from '@/platform/components/elementary/Link';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';

const { text } = platformConfigStore.platformFonts.elementary.link;
const color = platformConfigStore.platformConstants['clear-all-button']?.linkColor;

type Props = Pick<LinkProps, 'disabled' | 'style' | 'testID'> & { onPress?: () => void };

export function ClearAllButton(props: Props) {
  const { f } = useTranslations();
  return <Link {...props} label={f('common.filters.clearAllButton')} fontType={text} {...(color && { color })} />;
}

export const ClearAllButtonAE = withClearAllAnalyticsContext(ClearAllButton);
