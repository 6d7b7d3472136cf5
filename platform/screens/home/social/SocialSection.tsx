/*
 * Shows a brand's social pictures as a horizontal strip under a title and subtitle, and opens the
 * post viewer at the picture that was pressed. The pictures come from the home context. The viewer
 * gets only the ids and the position, and the full posts are loaded there one by one.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { homeRoutes } from '@/platform/constants/routes';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { MissingPart } from '@/platform/screens/home/sections/MissingPart';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

/**
 * The config may have no social part. The container is then undefined and the colours below stay
 * unset.
 */
const { container } = platformConfigStore.platformConstants.social ?? {};
const fonts = platformConfigStore.platformFonts.home.social;
const look = platformConfigStore.platformStyles.home.social;

/**
 * Tile size, space between tiles and space at the ends. The second tile starts at 24 + 150 + 8 =
 * 182, or on a tablet at 48 + 250 + 12 = 310.
 */
const [SIZE, GAP, EDGE] = IS_TABLET_SCREEN ? [250, 12, 48] : [150, 8, 24];

type Props = { title: MessageKey; subtitle: MessageKey; brandId: string };

/** The newest pictures of a brand's own feed */
export function SocialSection({ title, subtitle, brandId }: Props) {
  const items = useHomeContext().data?.socialMedia?.items;
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // Once the part is null in the loaded data, MissingPart draws nothing; while it is undefined, it
  // can show loading or a retry.
  if (!items) return <MissingPart name="socialMedia" />;

  // Keeps the order and length of items, because the index of the pressed tile is sent along as
  // initial and must point at the same post in this list. The ids become strings to fit the
  // viewer's media type, and are turned back into numbers for the query.
  const media = items.map(({ id }) => ({ id: String(id) }));
  const color = { color: container?.textColor };
  return (
    <View style={[styles.section, { backgroundColor: container?.backgroundColor }]} testID="social-section">
      <Text type={fonts.title} accessibilityRole="header" style={[styles.text, color]}>
        {f(title)}
      </Text>
      <Text type={fonts.subtitle} style={[styles.text, color, look?.subtitle]}>
        {f(subtitle)}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={items}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.strip}
        renderItem={({ item, index }) => (
          <TouchableOpacity
            onPress={() => navigation.navigate(homeRoutes.SOCIAL_POSTS_MODAL, { initial: index, brandId, media })}
            testID={`social-section-${index}`}
          >
            <Image source={{ uri: item.images?.normal ?? '' }} style={styles.tile} />
          </TouchableOpacity>
        )}
      />
    </View>
  );
}

/**
 * The section's gap of 8 adds to the strip's own margin of 16, so the pictures start 24 below the
 * subtitle.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 48, gap: 8 },
  text: { textAlign: 'center', marginHorizontal: 24 },
  strip: { gap: GAP, paddingHorizontal: EDGE, marginTop: 16 },
  tile: { width: SIZE, height: SIZE },
});
