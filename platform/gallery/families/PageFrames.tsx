/*
 * Shows ScrollPage with each of several header types, then in a failed and in an unfinished first
 * load, and last the error page for three codes. Most of the pages share the props in page and
 * fill themselves with the same paragraphs. The two loading cases have no children, since their
 * state depends on the promise that onInit returns: one rejects at once, the other never settles.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { ErrorBoundaryContent, ScrollPage, Text } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import { LONG_TITLE, Paragraphs, Screen } from '@/platform/gallery/Screen';
import type { MessageKey } from '@/platform/translations/messages';

export function PageFrames() {
  // Only the page with a footer takes the window's height. The hook renders this component again
  // when the window changes size, so that frame follows.
  const { height } = useWindowDimensions();
  // Spread before the other props, so a page can override any of these by naming it afterwards.
  // The cast lets a plain title pass where a message key is expected.
  const page = { headerBackButton: true, screenBackgroundColor: colors.primaryWhite, headerTitle: LONG_TITLE as MessageKey };
  return (
    <>
      <Screen name="ScrollPage home-header">
        <ScrollPage headerType="home-header" screenBackgroundColor={colors.primaryWhite} testID="home">
          <Paragraphs />
        </ScrollPage>
      </Screen>
      <Screen name="ScrollPage sticky-title-header, footer" height={height}>
        <ScrollPage {...page} headerType="sticky-title-header" footer={<Text style={styles.footer}>Footer</Text>} testID="sticky">
          <Paragraphs />
        </ScrollPage>
      </Screen>
      <Screen name="ScrollPage title-action-header">
        <ScrollPage {...page} headerThemeType="secondary" headerType="title-action-header" testID="action">
          <Paragraphs />
        </ScrollPage>
      </Screen>
      <Screen name="ScrollPage search-header">
        <ScrollPage {...page} headerType="search-header" testID="search">
          <Paragraphs />
        </ScrollPage>
      </Screen>
      <Screen name="ScrollPage content-details-header">
        <ScrollPage {...page} headerType="content-details-header" headerContent={{ id: '1', bundle: Bundle.Course }} testID="details">
          <Paragraphs />
        </ScrollPage>
      </Screen>
      <Screen name="ScrollPage whose first load fails">
        <ScrollPage {...page} headerType="title-header" onInit={() => Promise.reject(new Error('For show'))} testID="failing" />
      </Screen>
      <Screen name="ScrollPage while it loads">
        <ScrollPage {...page} headerType="title-header" onInit={() => new Promise(() => undefined)} testID="loading" />
      </Screen>
      {['404', '503', undefined].map((code) => (
        <Screen key={String(code)} name={`Error page ${code}`}>
          <ErrorPage code={code} />
        </Screen>
      ))}
    </>
  );
}

/**
 * The code may be undefined, the case of an error without a number; its Screen is then named
 * 'Error page undefined'. The navigation object has just two methods: it reports that going back
 * is possible, and goBack does nothing. The cast to never makes it fit the full navigation type,
 * so the compiler won't tell when the error page starts to need a third method.
 */
const ErrorPage = ({ code }: { code?: string }) => (
  <ErrorBoundaryContent errorCode={code} navigation={{ canGoBack: () => true, goBack: () => undefined } as never} />
);

const styles = StyleSheet.create({ footer: { padding: 16, textAlign: 'center' } });
