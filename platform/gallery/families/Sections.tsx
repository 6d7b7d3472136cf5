import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '@/platform/components/elementary/useColorTheme';
import { AboutSection } from '@/platform/components/sections/AboutSection';
import { AccordionHeader } from '@/platform/components/sections/AccordionHeader';
import { NotClickableTags, Subnavigation, TagsSection } from '@/platform/components/subnavigation';
import { colors } from '@/platform/config/assets';
import { ThemeScreenID } from '@/platform/constants/screens';
import { Example } from '../Example';

const long = 'What every advisor wants to know about the care of very dry and very sensitive skin in winter';
const tabs = [
  { id: 'story', name: 'Our story' },
  { id: 'courses', label: 'pages.brand.sections.navigationTabs.title.courses' },
  { id: 'care', name: long },
];
const tags = ['Skincare', 'Make-up', '', 'Fragrance', 'Retail', long].map((name, index) => ({ id: index, name }));

function Shown() {
  const { themed } = useColorTheme(undefined, ThemeScreenID.BLP);
  const [tab, setTab] = useState('courses');
  return (
    <>
      <Example name="AccordionHeader" note="closed, open, something selected">
        <View>
          <AccordionHeader index={0} title="Category" renderSeparator />
          <AccordionHeader index={1} title="Skin type" isActive isAnyChecked />
          <AccordionHeader index={2} title={long} isAnyChecked titleFont="body-large" titleColor="primaryBlack" />
        </View>
      </Example>
      <Example name="AboutSection">
        <AboutSection title="About this course" description={`${long}. `.repeat(3)} themed={themed} />
      </Example>
      <Example name="Subnavigation">
        <Subnavigation options={tabs} selectedValue={tab} onSelectedValueChange={setTab} themed={themed} testID="tabs" />
      </Example>
      <Example name="TagsSection" note="pressed only online">
        <TagsSection tags={tags} themed={{ colors: { tagsBackground: colors.tag3, tagsLabel: colors.primary3 } }} testID="topics" />
      </Example>
      <Example name="NotClickableTags">
        <NotClickableTags label="Fragrance" />
      </Example>
    </>
  );
}

/** The tags look for the screens that they open. */
export const Sections = () => (
  <NavigationIndependentTree>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Shown />
    </NavigationContainer>
  </NavigationIndependentTree>
);
