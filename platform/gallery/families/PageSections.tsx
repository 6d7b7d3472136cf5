/*
 * Shows tabs, category buttons, a timeline and a category section inside one ContentFrame. The
 * data is fixed and built once at load; the only state is the name of the active tab, which Tabs
 * reports through onPress and gets back as activeTabName. Nothing else on the page depends on it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryButton, CategorySection, Tabs, Timeline } from '@/platform/components/sections';
import { ContentFrame } from '../ContentFrame';
import { Example } from '../Example';
import { items } from '../sampleContent';

const all = Object.values(items);
const story = 'A small house by the sea begins to make **creams** by hand, and the whole town comes to try them.';
/**
 * Odd positions get no picture. Of the rest, index 0 gets podium-arches and 2 and 4 get
 * garden-steps, so 1948 and 1999 show the timeline without an image.
 */
const years = ['1921', '1948', '1975', '1999', '2024'].map((year, index) => ({
  id: year,
  year,
  description: story,
  image: index % 2 ? null : { url: `/scenes/${index ? 'garden-steps' : 'podium-arches'}.jpg` },
}));
const tabs = [
  { name: 'posts', label: 'pages.profile.communitySection.tabs.posts.title' },
  { name: 'gallery', label: 'pages.profile.communitySection.tabs.gallery.title' },
];

export function PageSections() {
  // The starting value must be a name from tabs, or no tab would match at first.
  const [tab, setTab] = useState('posts');
  return (
    <ContentFrame>
      <View style={styles.page}>
        <Example name="Tabs">
          <Tabs tabs={tabs} activeTabName={tab} onPress={setTab} />
        </Example>
        <Example name="CategoryButton" note="count, selected, disabled">
          <View style={styles.buttons}>
            <CategoryButton label="Courses" count={12} />
            <CategoryButton label="Videos" count={0} isSelected />
            <CategoryButton label="Events" isSelected disabled />
          </View>
        </Example>
        <Example name="Timeline">
          <Timeline timeline={years} testID="years" />
        </Example>
        <Example name="CategorySection">
          <CategorySection
            data={all}
            sectionName="Skincare"
            sectionDescription="Everything for dry and sensitive skin"
            sectionId="7"
            onExploreAllPress={() => undefined}
          />
        </Example>
      </View>
    </ContentFrame>
  );
}

/**
 * The negative margin makes the page 16 wider on both sides; the padding of 16 brings the buttons
 * back in line.
 */
const styles = StyleSheet.create({ page: { marginHorizontal: -16, gap: 24 }, buttons: { flexDirection: 'row', gap: 8, padding: 16 } });
