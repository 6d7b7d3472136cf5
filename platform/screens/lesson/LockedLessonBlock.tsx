import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { InlineLinkText } from '@/platform/components/elementary/InlineLinkText';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { itemPage } from '@/platform/navigation/itemPages';
import { pushPage } from '@/platform/navigation/openPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { Lesson, LessonKind } from './LessonContext';
import { useLessonTheme } from './useLessonTheme';

type Prerequisite = NonNullable<Lesson['prerequisites']>[number];

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const look = platformConfigStore.platformStyles['lesson-details']['locked-lesson-block'];
const linkFont = platformConfigStore.platformFonts['lesson-details']['locked-lesson'] ?? 'body-bold-caps';

/** Names what must be completed before this lesson opens. */
export function LockedLessonBlock({ prerequisites, contentType }: { prerequisites: readonly Prerequisite[]; contentType: LessonKind }) {
  const { separator, sectionText } = useLessonTheme()?.colors ?? {};
  const { f } = useTranslations();
  return (
    <View style={styles.block} testID="lesson-path-locked">
      <Separator style={{ backgroundColor: separator }} />
      <Text type="body" colorValue={sectionText} style={[styles.text, look?.overview]}>
        {f(`pages.lessonDetails.unlockText.${contentType}`)}
      </Text>
      <View style={styles.links}>
        {prerequisites.map((item, index) => (
          <LockedLessonLink key={item.id} item={item} showComma={index < prerequisites.length - 1} />
        ))}
      </View>
    </View>
  );
}

function LockedLessonLink({ item, showComma }: { item: Prerequisite; showComma: boolean }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { id, name, brand, bundle } = item;
  const open = () => pushPage(navigation, itemPage('LESSON_DETAILS', id, { brandUUID: brand?.uuid, bundle }));
  return (
    <Text type={linkFont}>
      <InlineLinkText label={name ?? ''} onPress={open} testID={`lesson-path-locked-${id}`} />
      {showComma && ' , '}
    </Text>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: horizontalSpaceValue, marginBottom: 40 },
  text: { marginTop: 32, marginBottom: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
});
