import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { NotClickableTags, Subnavigation, TagsSection } from '@/platform/components';
import { useColorTheme } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { ThemeScreenID } from '@/platform/constants/screens';
import { Example } from '@/platform/gallery/Example';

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
export const Subnavigations = () => (
  <NavigationIndependentTree>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Shown />
    </NavigationContainer>
  </NavigationIndependentTree>
);
