/*
 * Explains why a lesson is locked and links to the lessons to complete first. The block writes a
 * sentence chosen by the kind of the locked lesson, then a wrapping row with one link per
 * prerequisite, and each link pushes that lesson's page. With an empty list the sentence still
 * stands, with no links under it.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import { itemPage } from '@/platform/navigation/itemPages';
import { pushPage } from '@/platform/navigation/openPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import type { Lesson, LessonKind } from './LessonContext';

/**
 * Taken from the lesson's own type, so it follows the query's fields.
 */
type Prerequisite = NonNullable<Lesson['prerequisites']>[number];
type Props = { prerequisites: readonly Prerequisite[]; contentType: LessonKind; themed: Themed; testID: string };

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const look = platformConfigStore.platformStyles['lesson-details']['locked-lesson-block'];
/**
 * Android gets the fixed font whatever the config says; other platforms use it when none is
 * configured.
 */
const linkFont = (!IS_ANDROID && platformConfigStore.platformFonts['lesson-details']['locked-lesson']) || 'body-bold-caps';

/** Names what must be completed before this lesson opens. */
export function LockedLessonBlock({ prerequisites, contentType, themed, testID }: Props) {
  const { separator, sectionText } = themed?.colors ?? {};
  const { f } = useTranslations();
  // The last link has no comma: of three, those at index 0 and 1 have one.
  return (
    <View style={styles.block} testID={`${testID}-locked`}>
      <Separator style={separator !== undefined && { backgroundColor: separator }} />
      <Text type="body" colorValue={sectionText} style={[styles.text, look?.overview]}>
        {f(`pages.lessonDetails.unlockText.${contentType}`)}
      </Text>
      <View style={styles.links}>
        {prerequisites.map((item, index) => (
          <LockedLessonLink key={item.id} item={item} showComma={index < prerequisites.length - 1} themed={themed} testID={testID} />
        ))}
      </View>
    </View>
  );
}

type LinkProps = { item: Prerequisite; showComma: boolean; themed: Themed; testID: string };

/**
 * One prerequisite as an underlined name that opens its page; a nested Text takes the press, so
 * the comma after it isn't part of the link.
 */
export function LockedLessonLink({ item, showComma, themed, testID }: LinkProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { id, name, brand, bundle } = item;
  // Pushes a new page, so going back returns to the locked lesson. The brand's ID is undefined
  // where the prerequisite has no brand.
  const open = () => pushPage(navigation, itemPage('LESSON_DETAILS', id, { brandUUID: brand?.uuid, bundle }));
  // Android underlines word by word.
  const words = IS_ANDROID ? name?.split(' ') : undefined;
  // On Android a name such as "Safe Food Handling" becomes three underlined texts, each followed
  // by a plain space, and the outer text then drops its own underline. Elsewhere, or without a
  // name, words is undefined and the name is drawn whole. An index is enough for a key, as the
  // words keep no state.
  return (
    <Text type={linkFont} colorValue={themed?.colors?.sectionText}>
      <Text onPress={open} style={!words && styles.link} testID={`${testID}-locked-${id}`}>
        {words?.map((word, index) => (
          <Fragment key={index}>
            <Text style={styles.link}>{word}</Text>{' '}
          </Fragment>
        )) ?? name}
      </Text>
      {showComma && ' , '}
    </Text>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: horizontalSpaceValue, marginBottom: 40 },
  text: { marginTop: 32, marginBottom: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  link: { textDecorationLine: 'underline' },
});
