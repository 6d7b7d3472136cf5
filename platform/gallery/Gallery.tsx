import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { Buttons } from './families/Buttons';
import { Choices } from './families/Choices';
import { Colors } from './families/Colors';
import { ComponentFonts } from './families/ComponentFonts';
import { Fields } from './families/Fields';
import { Icons } from './families/Icons';
import { Loaders } from './families/Loaders';
import { Pictures } from './families/Pictures';
import { TextStyles } from './families/TextStyles';

/** Every family of components has a file in families/ and its line here; the address picks one: /gallery#Icons */
const families: Record<string, ComponentType> = { Colors, TextStyles, ComponentFonts, Icons, Pictures, Buttons, Fields, Choices, Loaders };

/** What this build looks like, for those who work on it */
export function Gallery() {
  const [family, setFamily] = useState(() => decodeURIComponent(location.hash.slice(1)));
  const [direction, setDirection] = useState(document.documentElement.dir || 'ltr');
  const name = family in families ? family : 'Colors';
  const Family = families[name]!;

  const open = (next: string) => {
    history.replaceState(null, '', `#${next}`);
    setFamily(next);
  };

  const turn = () => {
    document.documentElement.dir = direction === 'ltr' ? 'rtl' : 'ltr';
    setDirection(document.documentElement.dir);
  };

  return (
    <View key={direction} {...{ dir: direction }} style={styles.page}>
      <View style={styles.tabs} accessibilityRole="tablist">
        {Object.keys(families).map((tab) => (
          <TouchableOpacity key={tab} accessibilityRole="tab" aria-selected={tab === name} onPress={() => open(tab)}>
            <Text style={[platformConfigStore.textStyles['body-bold'], { color: tab === name ? colors.accent1 : colors.primary3 }]}>
              {tab}
            </Text>
          </TouchableOpacity>
        ))}
        <TouchableOpacity accessibilityRole="button" onPress={turn}>
          <Text style={platformConfigStore.textStyles['body-bold']}>{direction}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView key={name} contentContainerStyle={styles.content}>
        <Family />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryWhite },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16, borderBottomWidth: 1, borderColor: colors.borderDark },
  content: { padding: 16, gap: 16 },
});
