/*
 * Shows accordion headers, text sections, tabs, category buttons, a timeline and a category
 * section on one page. The sample data is built once at load. Two things are worked out at render:
 * the themed value, which the about and highlights sections share, and the active tab, which goes
 * to Tabs and comes back through onPress.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboutSection, AccordionHeader, CategoryButton, CategorySection, HighlightsSection, Tabs, Timeline } from '@/platform/components';
import { useColorTheme } from '@/platform/components/elementary/useColorTheme';
import { ThemeScreenID } from '@/platform/constants/screens';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { items } from '@/platform/gallery/sampleContent';

const all = Object.values(items);
const story = 'A small house by the sea begins to make **creams** by hand, and the whole town comes to try them.';
/**
 * Used at three lengths of content: once as an accordion title, three times in a row as the course
 * description, and once as a highlight next to a short one.
 */
const long = 'What every advisor wants to know about the care of very dry and very sensitive skin in winter';
/**
 * The remainder by 2 leaves indexes 1 and 3 without an image. Among the others, zero is falsy and
 * picks podium-arches for 1921, while 1975 and 1999's neighbour 2024 get garden-steps.
 */
const years = ['1921', '1948', '1975', '1999', '2024'].map((year, index) => ({
  id: year,
  year,
  description: story,
  image: index % 2 ? null : { url: `/scenes/${index ? 'garden-steps' : 'podium-arches'}.jpg` },
}));
/**
 * The names are what onPress has to hand back for a tab to become active; the labels are
 * translation keys and not text to show.
 */
const tabs = [
  { name: 'posts', label: 'pages.profile.communitySection.tabs.posts.title' },
  { name: 'gallery', label: 'pages.profile.communitySection.tabs.gallery.title' },
];

export function Sections() {
  // No first argument is given, only the BLP screen id. Calling the hook once and passing its
  // result down keeps both sections on the same theme.
  const { themed } = useColorTheme(undefined, ThemeScreenID.BLP);
  // Starts on the first tab. Only the Tabs example reads this, so a press changes no other
  // section.
  const [tab, setTab] = useState('posts');
  return (
    <ContentFrame>
      <View style={styles.page}>
        <Example name="AccordionHeader" note="closed, open, something selected">
          <View style={styles.accordion}>
            <AccordionHeader index={0} title="Category" renderSeparator />
            <AccordionHeader index={1} title="Skin type" isActive isAnyChecked />
            <AccordionHeader index={2} title={long} isAnyChecked titleFont="body-large" titleColor="primaryBlack" />
          </View>
        </Example>
        <Example name="AboutSection">
          <AboutSection title="About this course" description={`${long}. `.repeat(3)} themed={themed} />
        </Example>
        <Example name="HighlightsSection">
          <HighlightsSection title="What you’ll learn" highlights={[long, 'Which serum goes first']} themed={themed} />
        </Example>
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
 * The page reaches 16 past its parent on both sides, and the accordion and the buttons add the
 * same 16 back as padding. Change these numbers together, or their edges stop lining up.
 */
const styles = StyleSheet.create({
  page: { marginHorizontal: -16, gap: 24 },
  accordion: { paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 8, padding: 16 },
});
