/*
 * Shows the photo, name and date of a post's author as one link to their profile. The session
 * tells whether the author is the signed-in user, and that decides both whether the link works and
 * which parameters the profile gets. The photo is made not clickable, so the press belongs to the
 * whole row.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SocialUserPhoto } from '@/platform/components/avatars/SocialUserPhoto';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { formatPostDate } from './postDate';

type Props = {
  /** Id of the author; absent for the signed-in user */
  authorId?: string | null;
  authorFirstName?: string | null;
  authorLastName?: string | null;
  smallImage?: string | null;
  fullImage?: string | null;
  /** Unix time in seconds */
  created?: number | null;
  testID: string;
};

/** Who posted something, and when; leads to their profile */
export function PostAuthor({ authorId, authorFirstName, authorLastName, smallImage, fullImage, created, testID }: Props) {
  const { f } = useTranslations();
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetContext();
  const { userData, language } = useSessionContext().sessionState;
  // A missing id means the signed-in user here, whereas Post takes it as not own. The own profile
  // is pushed without parameters and opens whatever the feature toggle says; another person's
  // needs abilityToViewOtherPeoplesProfiles and gets their id.
  const isOwn = !authorId || authorId === userData?.id;
  // Dropping empty parts before joining avoids stray spaces: 'Ann' and null give 'Ann', shown as
  // 'Ann,' before the date.
  const name = [authorFirstName, authorLastName].filter(Boolean).join(' ');
  return (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={!isInternetReachable || !(isOwn || platformConfigStore.featureToggle.abilityToViewOtherPeoplesProfiles)}
      onPress={() => navigation.dispatch(StackActions.push(commonProfileRoutes.PROFILE, isOwn ? undefined : { id: authorId }))}
      style={styles.row}
      testID={`${testID}-author`}
    >
      <SocialUserPhoto
        userId={authorId}
        userFirstName={authorFirstName}
        userLastName={authorLastName}
        smallImage={smallImage}
        fullImage={fullImage}
        clickable={false}
        testID={testID}
      />
      <Text type="body-small-bold-caps" numberOfLines={1} color={isInternetReachable ? 'primaryBlack' : 'primary3'} style={styles.name}>
        {`${name},`}
      </Text>
      <Text type="body-small" color="primary3">
        {formatPostDate(created, language, f)}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The name may shrink and is cut to one line, so a long one gives way to the date.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, marginStart: 6 },
});
