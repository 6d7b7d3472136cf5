/*
 * Draws the gradient, the heading and the two tabs above a landing's sections. It holds no state:
 * the parent passes `viewMode` in and gets the name of a pressed tab back through
 * `onViewModeChange`, so the selection moves when the parent passes the new mode. Whether the
 * heading shows is up to the configuration, and the tabs are up to the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { CategoryButton_ScreenAE } from '@/platform/components/listing/Categories';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { LandingViewMode } from './landings';

const { forYouGradientColors, showHeading } = platformConfigStore.platformConstants.lessons['lessons-for-you'];
const look = platformConfigStore.platformStyles.lessons?.['lessons-for-you'];

/**
 * The names are the values of `viewMode` as well as the ends of the test ids, so the tab with the
 * name `type` carries the label for topics.
 */
const tabs = [
  { name: 'brand', label: 'pages.lessonsLanding.sections.viewButton.brand' },
  { name: 'type', label: 'pages.lessonsLanding.sections.viewButton.topic' },
] as const;

type Props = {
  viewMode: LandingViewMode;
  onViewModeChange: (viewMode: LandingViewMode) => void;
  /**
   * Left out, it counts as false, and the heading then takes the bottom margin that the row of
   * tabs would have brought.
   */
  showTabs?: boolean;
  testID: string;
};

/** The head of the sections, which stand by brand or by topic */
export function LandingForYou({ viewMode, onViewModeChange, showTabs, testID }: Props) {
  // `f` makes the label on the tab and `sourceF` the name sent to analytics, so the two are not
  // interchangeable.
  const { f, sourceF } = useTranslations();
  return (
    <View style={styles.block} testID={testID}>
      <LinearGradient colors={forYouGradientColors} style={styles.gradient} />
      {showHeading && (
        <Text
          type="heading-s"
          accessibilityRole="header"
          style={[styles.title, look?.title, !showTabs && [styles.alone, look?.noTabsTitle]]}
        >
          {f('pages.lessonsLanding.sections.forYou.title')}
        </Text>
      )}
      {showTabs && (
        <View accessibilityRole="tablist" style={[styles.tabs, look?.tabSelector]}>
          {tabs.map(({ name, label }) => (
            <CategoryButton_ScreenAE
              key={name}
              label={f(label)}
              isSelected={name === viewMode}
              onPress={() => onViewModeChange(name)}
              analyticsParams={{ sourceName: sourceF(label) }}
              style={[styles.tab, name === viewMode && styles.above, look?.tabSelectorButton]}
              testID={`${testID}-${name}`}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The gradient is positioned absolutely, so its 383 points push nothing down, and it lets touches
 * through to what lies over it. `above` lifts the selected tab over its neighbour where the two
 * overlap.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 64, alignItems: 'center' },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, height: 383, pointerEvents: 'none' },
  title: { textAlign: 'center', paddingHorizontal: 24 },
  alone: { marginBottom: 49 },
  tabs: { flexDirection: 'row', justifyContent: 'center', marginTop: 32, marginBottom: 48 },
  tab: { borderRadius: 0, minWidth: 120 },
  above: { zIndex: 1 },
});
