import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { ErrorBoundaryContent } from '@/platform/components/errors/ErrorBoundaryContent';
import { Form, FormHeader, FormStickyHeader } from '@/platform/components/form';
import { BlackHeader, HeaderAction, HeaderDetails, HeaderFloating, HeaderHome, HeaderProfile } from '@/platform/components/headers';
import { HeroImage, HeroImageTitle, LoadingOverlay } from '@/platform/components/heroes';
import { ScrollPage } from '@/platform/components/page';
import { Bundle, PageType } from '@/platform/api/generated/schema';
import { colors } from '@/platform/config/assets';
import { Example } from '../Example';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const Stack = createStackNavigator();

const LONG = 'How to recommend the right night cream to somebody with dry skin';
const item = { id: '1', uuid: '1', points: 50 };

/** A screen of its own with another one below it, so that there is a way back */
function Screen({ name, height, children }: { name: string; height?: number; children: ReactNode }) {
  const window = useWindowDimensions();
  return (
    <Example name={name}>
      <View style={{ height: height ?? Math.min(window.height, 700), borderWidth: 1, borderColor: colors.borderDark }}>
        <NavigationIndependentTree>
          <ApolloProvider client={client}>
            <NavigationContainer
              documentTitle={{ enabled: false }}
              initialState={{ index: 1, routes: [{ name: 'Below' }, { name: 'Shown' }] }}
            >
              <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
                <Stack.Screen name="Below">{() => null}</Stack.Screen>
                <Stack.Screen name="Shown">{() => children}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </ApolloProvider>
        </NavigationIndependentTree>
      </View>
    </Example>
  );
}

const Paragraphs = ({ count = 30 }: { count?: number }) => (
  <View style={styles.paragraphs}>
    {Array.from({ length: count }, (_, index) => (
      <Text key={index} type="body">{`${index + 1}. Cleanse, tone, and leave a minute before the cream.`}</Text>
    ))}
  </View>
);

export function PageFrames() {
  const { height } = useWindowDimensions();
  const page = { headerBackButton: true, screenBackgroundColor: colors.primaryWhite, headerTitle: LONG };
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
        <Screen key={code} name={`Error page ${code}`}>
          <ErrorPage code={code} />
        </Screen>
      ))}
    </>
  );
}

const ErrorPage = ({ code }: { code?: string }) => (
  <ErrorBoundaryContent errorCode={code} navigation={{ canGoBack: () => true, goBack: () => undefined } as never} />
);

export function ScreenHeaders() {
  return (
    <>
      <Screen name="BlackHeader" height={80}>
        <BlackHeader />
      </Screen>
      <Screen name="HeaderFloating" height={64}>
        <HeaderFloating title={LONG} />
      </Screen>
      <Screen name="HeaderAction" height={64}>
        <HeaderAction title="Register" secondTitle="Watch the recording" />
      </Screen>
      <Screen name="HeaderAction loading" height={64}>
        <HeaderAction title="Register" loading />
      </Screen>
      <Screen name="HeaderDetails" height={64}>
        <HeaderDetails entity={item} bundle={Bundle.LearningPath} showDownloadButton />
      </Screen>
      <Screen name="HeaderHome" height={160}>
        <HeaderHome />
      </Screen>
      <Screen name="HeaderProfile form" height={340}>
        <HeaderProfile headerType="form" editable />
      </Screen>
      <Screen name="HeaderProfile sticky" height={380}>
        <HeaderProfile title="Edit profile" />
      </Screen>
      <Screen name="FormStickyHeader" height={120}>
        <FormStickyHeader title={LONG} />
      </Screen>
      <Screen name="HeroImageTitle" height={560}>
        <HeroImageTitle pageType={PageType.LessonListing} heroImageTitle={LONG} heroImageSubtitle="Short lessons for every day" />
      </Screen>
      <Example name="LoadingOverlay, on black">
        <View style={{ height: 100 }}>
          <LoadingOverlay backgroundColor={colors.primaryBlack} />
        </View>
      </Example>
    </>
  );
}

const rows = Array.from({ length: 1000 }, (_, index) => ({ id: String(index), name: `Lesson ${index + 1}` }));

const Row = ({ item: row }: { item: (typeof rows)[number] }) => (
  <View style={styles.row}>
    <Text type="body">{row.name}</Text>
  </View>
);

export function Forms() {
  const frame = {
    renderHeader: () => (
      <FormHeader
        testID="form"
        renderHeaderContent={() => <HeroImage pageType={PageType.LessonListing} titleText={LONG} style={styles.hero} />}
      />
    ),
    renderFloatingHeader: () => <HeaderFloating title={LONG} />,
  };
  return (
    <>
      <Screen name="Form.ScrollView">
        <Form.ScrollView {...frame} renderStickyFooter={() => <Text style={styles.footer}>Footer</Text>} testID="scroll">
          <Paragraphs />
        </Form.ScrollView>
      </Screen>
      <Screen name="Form.ScrollView refreshing">
        <Form.ScrollView
          {...frame}
          statusBarParams={{ type: 'white-background' }}
          refreshBarParams={{ isRefreshing: true, setOffsetY: () => undefined, onResponderRelease: () => undefined }}
        >
          <Paragraphs />
        </Form.ScrollView>
      </Screen>
      <Screen name="Form.FlashList">
        <Form.FlashList {...frame} items={rows} keyExtractor={({ id }) => id} renderItem={Row} testID="list" />
      </Screen>
      <Screen name="The same rows in a bare list">
        <View style={styles.bare} testID="bare-list">
          <FlashList data={rows} keyExtractor={({ id }) => id} renderItem={Row} />
        </View>
      </Screen>
      <Screen name="Form.FlatList empty">
        <Form.FlatList {...frame} noContentComponent={<Text style={styles.footer}>Nothing here yet</Text>} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  paragraphs: { padding: 24, gap: 24 },
  bare: { flex: 1 },
  footer: { padding: 16, textAlign: 'center' },
  hero: { width: '100%', height: 248, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  row: { padding: 16, borderBottomWidth: 1, borderColor: colors.borderDark },
});
