/*
 * Shows the carousels with many cards, with one and with none, all from the shared sample content.
 * ContentFrame supplies the client and navigation that cards may ask for.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel, Image, LessonsCarousel, RelatedLearning, SectionCardSwiper, ViewAllCard } from '@/platform/components';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { items } from '@/platform/gallery/sampleContent';

const all = Object.values(items);
/**
 * Three items chosen by name come first, then positions 3 to 5 of the sample content, as slice
 * leaves out its end. The result depends on the order of keys in items: a named one that moved
 * into those positions would appear twice. These six at most, against a totalCount of 12, make the
 * case of more than is shown.
 */
const lessons = [items.course, items.started, items.unseen, ...all.slice(3, 6)];
/**
 * The addresses start at the site root: `gift-table` becomes `/scenes/gift-table.jpg`.
 */
const pictures = ['podium-arches', 'garden-steps', 'window-light', 'gift-table'].map((id) => ({ id, uri: `/scenes/${id}.jpg` }));

/** Rows reach from edge to edge, as they do on a page. */
export const Carousels = () => (
  <ContentFrame>
    <View style={styles.page}>
      <Example name="Carousel">
        <Carousel data={pictures} renderItem={({ item }) => <Image uri={item.uri} style={styles.picture} />} testID="pictures" />
      </Example>
      <Example name="LessonsCarousel" note="more than it shows">
        <LessonsCarousel
          title="Keep learning"
          data={{ lessons, totalCount: 12 }}
          onViewAllPress={() => undefined}
          isLast={false}
          testID="more"
        />
      </Example>
      <Example name="LessonsCarousel" note="nothing left">
        <LessonsCarousel title="Keep learning" data={{}} testID="done" />
      </Example>
      <Example name="SectionCardSwiper" note="a heading, everything">
        <SectionCardSwiper title="In focus" data={all} testID="focus" />
      </Example>
      <Example name="RelatedLearning" note="a single card">
        <RelatedLearning data={[items.video]} showGradient testID="single" />
      </Example>
      <Example name="ViewAllCard">
        <ViewAllCard title="Lessons" description="View 7 more lessons" />
      </Example>
    </View>
  </ContentFrame>
);

/**
 * The margin of -16 cancels the padding of 16 that Gallery puts around a family, so a change to
 * one needs the other changed too.
 */
const styles = StyleSheet.create({ page: { marginHorizontal: -16, gap: 24 }, picture: { width: '100%', height: 280 } });
