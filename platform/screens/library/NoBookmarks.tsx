/*
 * Renders a translated sentence whose words link to other parts of the app. The translation
 * receives a set of named renderers, and each one turns the words it is given into an inline link
 * that navigates on press. The text key, the link styles and the sizes come from the platform
 * config, read once at module load.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { InlineLinkText } from '@/platform/components/elementary/InlineLinkText';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { homeRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const { subTitleKey } = platformConfigStore.platformConstants.library['no-bookmarks'];
const look = platformConfigStore.platformStyles.library['no-bookmarks'];
// Part of the text, a link stands on its line without being moved there.
const { top: _, ...linkStyle } = look.linkStyle ?? {};

/** Where to look for something worth keeping. The text decides which of the ways it names. */
export function NoBookmarks({ testID = '' }: { testID?: string }) {
  const { t } = useTranslations();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  // Makes the renderer for one named link. The words become its label, and the cast to string
  // holds only while they arrive as plain text. With the testID 'bookmarks-noContent' and the
  // suffix 'products', the link gets 'bookmarks-noContent-products-link'.
  const link = (suffix: string, open: () => void) =>
    function PageLink(words: ReactNode) {
      return (
        <InlineLinkText
          type={look.linkSize}
          color={look.linkColor}
          accessibilityRole="link"
          onPress={open}
          label={words as string}
          style={linkStyle}
          testID={`${testID}-${suffix}-link`}
        />
      );
    };
  return (
    <Text type={screenSized({ small: 'body-small', default: 'body' } as const)} style={look.subtitleStyle} testID={testID}>
      {t(subTitleKey, {
        productsLink: link('products', () => navigation.navigate(homeRoutes.PRODUCTS)),
        newAndTrendsLink: link('newAndTrends', () => navigation.navigate(homeRoutes.NEWS_TRENDS)),
        tamselTrendsLink: link('tamselTrends', () => navigation.navigate(homeRoutes.TRENDS_LANDING)),
        lessonsLink: link('lessons', () => navigation.navigate(homeRoutes.LESSONS_LIST)),
      })}
    </Text>
  );
}
