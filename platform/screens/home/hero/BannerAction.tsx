/*
 * Draws the button of a banner and decides where it leads. Both ways share one set of button
 * props, so they look the same and are both disabled without internet. Related content comes
 * first, the link counts only without it, and with neither there is no button.
 */
import type { ViewStyle } from 'react-native';
import type { BannerTeaserFragment } from '@/platform/api/operations';
import { usePressNavigation } from '@/platform/components/cards/usePressNavigation';
import { Button, type ButtonProps } from '@/platform/components/elementary/Button';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useBannerLink } from '@/platform/links/useBannerLink';
import { useInternetContext } from '@/platform/utils/InternetContext';

type Props = { banner: BannerTeaserFragment; isDark: boolean; style: ViewStyle; testID: string };

/**
 * Read while the module loads, so the store must have its styles before this module is imported.
 */
const look = platformConfigStore.platformStyles.home['hero-banner']?.button;
const onDark = { backgroundColor: colors.primaryWhite, borderColor: colors.primaryWhite };

/** Leads to the banner's content, or else to its link. */
export function BannerAction({ banner: { cta, relatedContent, link }, isDark, style, testID }: Props) {
  const { isInternetReachable } = useInternetContext();
  const openLink = useBannerLink();
  // Later styles win: what the config says in `look` overrides both the colours for dark banners
  // and the style passed in.
  const button: ButtonProps = {
    label: cta ?? '',
    type: isDark ? 'secondary' : 'primary',
    disabled: !isInternetReachable,
    style: [isDark && onDark, style, look],
    testID,
  };
  if (relatedContent) return <ContentButton {...button} data={relatedContent} />;
  return link ? <Button {...button} onPress={() => openLink(link)} /> : null;
}

/**
 * A component of its own, because `usePressNavigation` is a hook that needs the content, and
 * `BannerAction` can't call a hook only when there is some.
 */
function ContentButton({ data, ...button }: ButtonProps & { data: NonNullable<BannerTeaserFragment['relatedContent']> }) {
  const open = usePressNavigation({ data });
  return <Button {...button} onPress={() => void open()} />;
}
