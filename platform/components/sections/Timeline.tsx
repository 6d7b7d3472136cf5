/*
 * Lists the entries of a timeline, cut to a fixed number until the reader expands it. One flag
 * decides which entries are drawn and what the link under the last of them says. Images of the
 * hidden entries are fetched ahead, so expanding need not wait for them to start loading.
 */
import { Image as Picture } from 'expo-image';
import { useEffect } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Link } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { useColorTheme } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { ThemeScreenID } from '@/platform/constants/screens';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';
import { TimelineEntry, type TimelineItem } from './TimelineEntry';

type Props = {
  timeline: readonly TimelineItem[];
  titleType?: TextStyleKey;
  /** Id of the brand whose colours the descriptions have */
  brandUUID?: string | null;
  testID?: string;
};

/**
 * Decides three things together: where the list is cut, which images are prefetched, and whether
 * there is a link to expand at all.
 */
export const MAX_VIEWABLE_ITEMS = 3;

const linkFont = platformConfigStore.platformFonts.elementary.link.text;
/**
 * A configuration without a timeline entry yields an empty object, and the local styles stand
 * alone.
 */
const look = platformConfigStore.platformStyles.timeline ?? {};

/** The years of a brand, the first few until the reader asks for more */
export function Timeline({ timeline, titleType = 'heading-xs', brandUUID, testID }: Props) {
  const [isExpanded, expand, collapse] = useStateSwitcher();
  const { f } = useTranslations();
  const { themed } = useColorTheme(brandUUID, ThemeScreenID.OurStory);
  const orientedWrapper = useScreenOriented(look.adaptiveWrapper);

  // With five entries, the images of the fourth and fifth are prefetched; entries without an image
  // URL add nothing to the list. The effect depends on the array itself, so a parent that builds a
  // new array for each render repeats the prefetch.
  useEffect(() => {
    const later = timeline.slice(MAX_VIEWABLE_ITEMS).flatMap(({ image }) => (image?.url ? tryGetLocalURL(image.url).uri : []));
    if (later.length > 0) void Picture.prefetch(later);
  }, [timeline]);

  // The animation is configured before the state changes, since it applies to the next layout.
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (isExpanded) collapse();
    else expand();
  };

  // The last of these entries, not of the whole timeline, ends the line and carries the link, so
  // both move down on expanding. With exactly three entries there is no link.
  const entries = isExpanded ? timeline : timeline.slice(0, MAX_VIEWABLE_ITEMS);
  return (
    <View style={[styles.wrapper, look.wrapper, orientedWrapper]} testID={testID && `${testID}-timeline`}>
      <Text
        type={titleType}
        color="primaryBlack"
        accessibilityRole="header"
        style={[styles.title, look.title]}
        testID={testID && `${testID}-title`}
      >
        {f('pages.ourStory.timeline.title')}
      </Text>
      <View testID={testID && `${testID}-years`}>
        {entries.map((entry, index) => (
          <TimelineEntry key={entry.id} entry={entry} isLast={index === entries.length - 1} themed={themed} testID={testID}>
            {index === entries.length - 1 && timeline.length > MAX_VIEWABLE_ITEMS && (
              <Link
                label={isExpanded ? `${f('actions.showLess')} -` : `${f('actions.showMore')} +`}
                fontType={linkFont}
                containerStyle={[styles.toggle, look.button]}
                onPress={toggle}
                testID={testID && `${testID}-toggle-show`}
              />
            )}
          </TimelineEntry>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { paddingVertical: 40, paddingHorizontal: 24, marginBottom: 32 },
  title: { marginBottom: 40, textAlign: 'center' },
  toggle: { alignSelf: 'flex-start' },
});
