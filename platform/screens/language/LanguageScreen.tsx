import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import type { Language } from '@/platform/api/generated/schema';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { RtlRestartDialog } from '@/platform/components/language/RtlRestartDialog';
import { usePageLoadingContext } from '@/platform/components/page/PageLoadingContext';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { platformConfigStore } from '@/platform/config/store';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useLanguageChange } from './useLanguageChange';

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

function LanguageList() {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const setPageLoading = usePageLoadingContext();
  const selected = useLocaleStore().data.lang;
  const [chosen, setChosen] = useState<Language>();
  const [hasFailed, setFailed] = useState(false);
  const changeLanguage = useLanguageChange();

  const answer = async (isWanted: boolean) => {
    if (!isWanted || !chosen) return setChosen(undefined);
    setPageLoading(true);
    const isChanged = await changeLanguage(chosen);
    setPageLoading(false);
    setFailed(!isChanged);
    setChosen(undefined);
    return isChanged;
  };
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
      <RtlRestartDialog tempLang={chosen} callback={answer} testID="languages" />
      <ConfirmDialog
        visible={hasFailed}
        title={f('common.language.changeError')}
        confirmLabel={f('action.close')}
        onConfirm={() => setFailed(false)}
        testID="languages-failure"
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 24, paddingHorizontal: 24 } });
