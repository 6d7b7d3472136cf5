/*
 * Fills a tile with a picture and lays a title, a line of text and a link to the list of lessons
 * over it. It takes no props and does not check for badges itself, so whoever renders it decides
 * when it appears. Picture, size of the text and proportions differ between phone and tablet.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { PNG } from '@/platform/config/assets';
import { moreRoutes } from '@/platform/constants/routes';
import { openPage } from '@/platform/navigation/openPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const testID = 'no-badges';

/** Invites somebody without a badge to start learning. */
export function NoBadges() {
  const { f } = useTranslations();
  // The object is only handed on to openPage, so the general ParamListBase is enough as its type.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Later siblings are drawn over earlier ones, so the picture has to stay first to lie behind the
  // texts.
  return (
    <View style={styles.tile} testID={testID}>
      <Image source={IS_TABLET_SCREEN ? PNG.NoBadgesXL : PNG.NoBadges} resizeMode="cover" style={commonStyles.groundPicture} />
      <Text type="all-caps" color="primaryWhite" style={styles.text} testID={`${testID}-title`}>
        {f('pages.profile.noBadgesPlaceholder.title')}
      </Text>
      <Text type={IS_TABLET_SCREEN ? 'heading-s' : 'body-large'} color="primaryWhite" style={styles.text}>
        {f('pages.profile.noBadgesPlaceholder.subtitle')}
      </Text>
      <LinkAE
        label={f('pages.profile.noBadgesPlaceholder.action')}
        fontType="body"
        color="primaryWhite"
        analyticsID="no-badges-start"
        onPress={() => openPage(navigation, { route: moreRoutes.LESSONS_LIST })}
        testID={`${testID}-start`}
      />
    </View>
  );
}

/**
 * The height follows from the width: a tablet tile 672 wide is 478 high, and a phone tile 342 wide
 * is about 312 high. Hiding the overflow cuts the picture to the rounded corners. The shared
 * shadow is spread first, so the entries after it win.
 */
const styles = StyleSheet.create({
  tile: {
    ...commonStyles.tileShadowSmall,
    aspectRatio: IS_TABLET_SCREEN ? 672 / 478 : 1.0968,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 4,
    overflow: 'hidden',
  },
  text: { textAlign: 'center' },
});
