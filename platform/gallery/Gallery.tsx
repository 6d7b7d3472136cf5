/*
 * Shows one family of components at a time under a row of tabs, with a button that turns the
 * writing direction. The address hash gives the first family; from then on a press on a tab
 * updates both the hash and the state, and the state decides what is drawn. Default translations
 * are stored while the module loads, ahead of any render. The chosen family is drawn inside the
 * keyboard, safe area and internet providers, in a scroll view with its own key.
 */
import { type ComponentType, useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { KeyboardProvider } from '@/platform/device/keyboard';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FormScrollView } from '@/platform/components/form/FormScrollView';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { hideSplashScreen } from '@/platform/device/splashScreen';
import { initData, localeStoreVar } from '@/platform/translations/localeStore';
import { defaultTranslations } from '@/platform/translations/messages';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { Achievements } from './families/Achievements';
import { Avatars } from './families/Avatars';
import { Buttons } from './families/Buttons';
import { Cards } from './families/Cards';
import { Carousels } from './families/Carousels';
import { Choices } from './families/Choices';
import { Colors } from './families/Colors';
import { ComponentFonts } from './families/ComponentFonts';
import { Dialogs } from './families/Dialogs';
import { Dropdowns } from './families/Dropdowns';
import { Events } from './families/Events';
import { Fields } from './families/Fields';
import { FormFields } from './families/FormFields';
import { Forms } from './families/Forms';
import { HomeKit } from './families/HomeKit';
import { Icons } from './families/Icons';
import { Landings } from './families/Landings';
import { Listings } from './families/Listings';
import { Loaders } from './families/Loaders';
import { LongList } from './families/LongList';
import { LongTexts } from './families/LongTexts';
import { MoreKit } from './families/MoreKit';
import { Notifications } from './families/Notifications';
import { PageFrames } from './families/PageFrames';
import { OtherBrand } from './families/OtherBrand';
import { Pictures } from './families/Pictures';
import { Popups } from './families/Popups';
import { Posts } from './families/Posts';
import { ProfileKit } from './families/ProfileKit';
import { ScreenHeaders } from './families/ScreenHeaders';
import { Sections } from './families/Sections';
import { SharedStories } from './families/SharedStories';
import { Subnavigations } from './families/Subnavigations';
import { TextStyles } from './families/TextStyles';

/** Every family of components has a file in families/ and its line here; the address picks one: /gallery#Icons */
const families: Record<string, ComponentType> = {
  Colors,
  TextStyles,
  ComponentFonts,
  Icons,
  Pictures,
  Buttons,
  Fields,
  Choices,
  Loaders,
  Avatars,
  Popups,
  PageFrames,
  HomeKit,
  MoreKit,
  ScreenHeaders,
  Forms,
  Dialogs,
  Dropdowns,
  FormFields,
  Sections,
  SharedStories,
  Subnavigations,
  Notifications,
  LongTexts,
  LongList,
  Landings,
  Listings,
  Cards,
  Events,
  Achievements,
  ProfileKit,
  OtherBrand,
  Carousels,
  Posts,
};

// Has to stay at module level: the translations are then in place before the first component asks
// for a text. The rest of the store keeps the values of initData.
localeStoreVar({ ...initData, translations: defaultTranslations });

/** What this build looks like, for those who work on it */
export function Gallery() {
  // Just the first render reads the address. The slice drops the leading #, so `#Icons` gives
  // `Icons`, and an address without a hash gives an empty string.
  const [family, setFamily] = useState(() => decodeURIComponent(location.hash.slice(1)));
  // The dir property is an empty string while the html element has no such attribute, hence || and
  // not ??.
  const [direction, setDirection] = useState(document.documentElement.dir || 'ltr');
  // An empty family matches no key, so Colors is shown and its tab marked, while the address stays
  // as it was until a tab is pressed.
  const name = family in families ? family : 'Colors';
  // The capital letter matters: JSX would take a lower-case tag for a built-in element and not for
  // this variable.
  const Family = families[name]!;

  // Runs once, after the first layout is committed and before the browser paints it. React treats
  // what an effect returns as its cleanup, so void throws the result of the call away.
  useLayoutEffect(() => void hideSplashScreen(), []);

  const open = (next: string) => {
    // Replacing the entry keeps the back button from walking through each tab visited, and passing
    // history.state on preserves what is stored there. The call fires no hashchange event, so the
    // state has to be set by hand as well.
    history.replaceState(history.state, '', `#${next}`);
    setFamily(next);
  };

  // Changes the document first and then copies its value into the state, so the two agree: from
  // ltr the html element becomes rtl, and the state follows. The next press goes the other way.
  const turn = () => {
    document.documentElement.dir = direction === 'ltr' ? 'rtl' : 'ltr';
    setDirection(document.documentElement.dir);
  };

  // The direction is also the key of the root view, so a turn mounts the whole tree anew and
  // nothing keeps a layout measured the other way round. State inside a family is lost by that,
  // but the chosen family survives, since it is held above the key. The key on the scroll view
  // does the same for a change of family: the new one starts at the top.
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
      <KeyboardProvider>
        <SafeAreaProvider>
          <InternetContextProvider>
            <FormScrollView key={name} contentContainerStyle={styles.content}>
              <Family />
            </FormScrollView>
          </InternetContextProvider>
        </SafeAreaProvider>
      </KeyboardProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryWhite },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16, borderBottomWidth: 1, borderColor: colors.borderDark },
  content: { padding: 16, gap: 16 },
});
