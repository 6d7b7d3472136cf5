import { View } from 'react-native';
import { Card, ListPage } from '@/platform/components';
import { items } from '@/platform/gallery/sampleContent';
import { Screen } from '@/platform/gallery/Screen';

const samples = Object.values(items);
const cards = Array.from({ length: 1000 }, (_, index) => {
  const sample = samples[index % samples.length]!;
  return { ...sample, id: String(index), uuid: String(index), name: `${index + 1}. ${sample.name}` };
});

export const LongList = () => (
  <Screen name="ListPage of 1,000 cards">
    <ListPage
      headerType="without-header"
      onInit={async () => ({ items: cards, hasNextPage: false })}
      renderItem={({ item }) => (
        <View style={{ padding: 24 }}>
          <Card type="quaternary" data={item} />
        </View>
      )}
      testID="long-list"
    />
  </Screen>
);
