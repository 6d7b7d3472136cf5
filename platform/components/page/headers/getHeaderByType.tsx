/*
 * Turns a page's header type into up to three header elements and leaves their placing to the page
 * frame. It uses no hooks and only creates elements, so it can be called outside a render. Most
 * types yield a pair, one in the flow and one floating, told apart by their test IDs.
 */
import type { ReactElement } from 'react';
import { HeaderAuth } from './HeaderAuth';
import { HeaderContentDetails } from './HeaderContentDetails';
import { HeaderHome } from './HeaderHome';
import type { PageHeaderProps } from './headerTheme';
import { HeaderSearch, HeaderTitle, HeaderTitleAction } from './TitleHeaders';

/**
 * An absent key means that the page has no header in that place.
 */
type HeaderSet = {
  /** Header that scrolls with the content */
  topHeaderComponent?: ReactElement;
  /** Header that comes in over the content when somebody scrolls back up */
  floatingComponent?: ReactElement;
  /** Header that stays over the content */
  stickyComponent?: ReactElement;
};

/** The headers of a page, as its properties describe them */
export function getHeaderByType(page: PageHeaderProps): HeaderSet {
  const { headerType, headerTitle, headerContent, headerCustomTheme, heroImageTitle, headerFloatingTitle, testID = '' } = page;
  const top = `${testID}-top`;
  const floating = `${testID}-floating`;
  switch (headerType) {
    case 'home-header':
      return { topHeaderComponent: <HeaderHome {...page} testID={top} />, floatingComponent: <HeaderHome {...page} testID={floating} /> };
    // Without a title this bar is left out altogether, and its back button with it.
    case 'sticky-title-header':
      return headerTitle ? { stickyComponent: <HeaderTitle {...page} testID={`${testID}-sticky`} /> } : {};
    case 'title-header':
      return headerTitle
        ? { topHeaderComponent: <HeaderTitle {...page} testID={top} />, floatingComponent: <HeaderTitle {...page} testID={floating} /> }
        : {};
    // If the picture carries the title, the top bar stays for its back button and action but drops
    // the text. The floating bar keeps it, since the picture may have scrolled away by then.
    case 'title-action-header':
      return {
        topHeaderComponent: heroImageTitle ? (
          <HeaderTitleAction {...page} headerTitle={undefined} testID={`${testID}-no-title-header`} />
        ) : (
          <HeaderTitleAction {...page} testID={top} />
        ),
        floatingComponent: <HeaderTitleAction {...page} testID={floating} />,
      };
    // Nothing is shown until there is content to pass on.
    case 'content-details-header':
      return headerContent
        ? {
            topHeaderComponent: <HeaderContentDetails {...page} headerContent={headerContent} testID={top} />,
            floatingComponent: <HeaderContentDetails {...page} headerContent={headerContent} testID={floating} />,
          }
        : {};
    case 'lesson-details-header': {
      // A bar that floats over text needs a ground.
      const isClear = headerCustomTheme?.headerBackgroundColor === 'transparent';
      // With the clear theme taken away, `headerThemeOf` falls back to the build's theme for
      // `headerThemeType`. Any other custom theme is kept.
      return headerContent
        ? {
            topHeaderComponent: <HeaderContentDetails {...page} headerContent={headerContent} testID={top} />,
            floatingComponent: (
              <HeaderTitleAction {...page} isFloating headerCustomTheme={isClear ? undefined : headerCustomTheme} testID={floating} />
            ),
          }
        : {};
    }
    // Gets the page's own `testID`, without a suffix, and has no floating counterpart.
    case 'logo-header':
      return { topHeaderComponent: <HeaderAuth {...page} /> };
    // The floating bar may have a title of its own; if that is unset it repeats the one at the
    // top.
    case 'search-header':
      return {
        topHeaderComponent: <HeaderSearch {...page} />,
        floatingComponent: <HeaderSearch {...page} headerTitle={headerFloatingTitle ?? headerTitle} />,
      };
    // Covers 'without-header' and a page that names no type.
    default:
      return {};
  }
}
