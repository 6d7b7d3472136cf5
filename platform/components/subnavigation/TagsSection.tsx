/*
 * Lists a page's topics as chips under a heading, where pressing one opens the events page
 * filtered by that topic. Each chip is a TypeTagAE, which gets the analytics id and parameters
 * along with the press handler. The heading is drawn even if there are no tags.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { homeRoutes } from '@/platform/constants/routes';
import { openPage } from '@/platform/navigation/openPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { TypeTagAE } from './TypeTag';

/** `sourceName` is the name that analytics know. */
type TopicTag = { id: string | number; name?: string | null; uuid?: string | null; sourceName?: string | null };

/**
 * Tags without a name are skipped but keep their index, so test ids can have gaps: if the second
 * of three has no name, the chips end in -tag-0 and -tag-2. For analytics, sourceName falls back
 * to the shown name when it is missing or empty.
 */
type Props = {
  tags?: readonly TopicTag[] | null;
  themed: Themed;
  analyticsID?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The topics of a page, each leading to its events */
export function TagsSection({ tags, themed, analyticsID, style, testID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  // Each colour is passed on only if the theme defines it. An explicit undefined check keeps the
  // chip's own background and label colour otherwise, since `false` in a style list is ignored.
  const { tagsBackground, tagsLabel } = themed?.colors ?? {};

  // The events page takes its topic filter as a list of strings, while ids may be numbers: a tag
  // with id 6 becomes topic: ['6'].
  const open = ({ id, name }: TopicTag) => {
    console.debug(`Tag ${name} pressed`);
    openPage(navigation, { route: homeRoutes.EVENTS, params: { topic: [String(id)] } });
  };

  return (
    <View style={[styles.section, style]}>
      <Text type="body-large" accessibilityRole="header" testID={testID && `${testID}-title`}>
        {f('pages.articleDetails.sections.topicTags')}
      </Text>
      <View style={styles.tags}>
        {tags?.map(
          (tag, index) =>
            !!tag.name && (
              <TypeTagAE
                key={tag.uuid ?? tag.id}
                label={tag.name}
                onPress={() => open(tag)}
                style={tagsBackground !== undefined && { backgroundColor: tagsBackground }}
                labelStyle={tagsLabel !== undefined && { color: tagsLabel }}
                analyticsID={analyticsID}
                analyticsParams={{ sourceName: tag.sourceName || tag.name }}
                testID={testID && `${testID}-tag-${index}`}
              />
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: screenSized({ small: 24, default: 32 }) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});
