/*
 * Lists the supported languages and lets the user switch to another. A press merely stores the
 * language in state; LanguageChange receives it, reports its loading to the page and clears the
 * choice through onEnd. The tick mark follows the locale store, not the press, so it moves once
 * the store has the new language.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import type { Language } from '@/platform/api/generated/schema';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { LanguageChange } from '@/platform/components/language/LanguageChange';
import { usePageLoadingContext } from '@/platform/components/page/PageLoadingContext';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { platformConfigStore } from '@/platform/config/store';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const { supportedLangs, headerType: headerTheme = 'primary' } = platformConfigStore.platformConstants.language;

export function LanguageScreen() {
  useFocusedAE_ScreenViewed();
  return (
    <ScrollPage
      headerType="sticky-title-header"
      headerTitle="navigation.items.language"
      headerThemeType={headerTheme}
      headerBackButton
      testID="languages"
    >
      <LanguageList />
    </ScrollPage>
  );
}

/**
 * A component of its own below ScrollPage, because a React context that the page provides can be
 * read just from inside it.
 */
function LanguageList() {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const setPageLoading = usePageLoadingContext();
  const selected = useLocaleStore().data.lang;
  // Undefined means that no language is being chosen. onEnd has to put it back: pressing the same
  // language again would otherwise set an equal state, and React would not pass on a new choice.
  const [chosen, setChosen] = useState<Language>();
  // The current language cannot be pressed, and without a reachable internet none can.
  // Reachability that is still null or undefined counts as unreachable here.
  return (
    <View style={styles.list}>
      {supportedLangs.map((lang) => (
        <MenuLink
          key={lang}
          label={f(`languages.${lang}`)}
          onLinkPress={() => setChosen(lang)}
          isSelected={lang === selected}
          disabled={!isInternetReachable || lang === selected}
          testID={`languages-lang-${lang}`}
        />
      ))}
      <LanguageChange chosen={chosen} onLoading={setPageLoading} onEnd={() => setChosen(undefined)} testID="languages" />
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 24, paddingHorizontal: screenSized({ tablet: 48, default: 24 }) } });
