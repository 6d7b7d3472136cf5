import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { Form, FormHeader, HeaderFloating, HeroImage, Text } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import { LONG_TITLE, Paragraphs, Screen } from '@/platform/gallery/Screen';

const rows = Array.from({ length: 1000 }, (_, index) => ({ id: String(index), name: `Lesson ${index + 1}` }));

const Row = ({ name }: (typeof rows)[number]) => (
  <View style={styles.row}>
    <Text type="body">{name}</Text>
  </View>
);

export function Forms() {
  const frame = {
    renderHeader: () => (
      <FormHeader
        testID="form"
        renderHeaderContent={() => <HeroImage pageType={PageType.LessonListing} titleText={LONG_TITLE} style={styles.hero} />}
      />
    ),
    renderFloatingHeader: () => <HeaderFloating title={LONG_TITLE} />,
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
      <Screen name="Form.FlatList">
        <Form.FlatList {...frame} items={rows} keyExtractor={({ id }) => id} renderItem={({ item }) => <Row {...item} />} testID="list" />
      </Screen>
      <Screen name="Form.FlatList empty">
        <Form.FlatList {...frame} noContentComponent={<Text style={styles.footer}>Nothing here yet</Text>} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  footer: { padding: 16, textAlign: 'center' },
  hero: { minHeight: 248, alignItems: 'center', justifyContent: 'center', padding: 24 },
  row: { padding: 16, borderBottomWidth: 1, borderColor: colors.borderDark },
});
