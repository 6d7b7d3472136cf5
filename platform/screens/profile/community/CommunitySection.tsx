/*
 * Keeps the chosen tab in local state and shows the posts of the profile's user to match. The list
 * learns of the tab only through a flag, so it stays mounted when the tab changes. On one's own
 * profile the posts tab also offers a button for a new post.
 */
import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Tabs } from '@/platform/components/sections/Tabs';
import { routes } from '@/platform/constants/routes';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { CommunityList } from './CommunityList';

/**
 * `name` is what ends up in `tab`, so it has to agree with the initial 'posts' and the comparison
 * with 'gallery' below.
 */
const tabs = [
  { name: 'posts', label: 'pages.profile.communitySection.tabs.posts.title' },
  { name: 'gallery', label: 'pages.profile.communitySection.tabs.gallery.title' },
];

/** What somebody posted: the posts themselves, or only their pictures */
export function CommunitySection({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Name of the screen that this section is on, sent along when the screen for a new post opens.
  const { name: prevScreenName } = useRoute();
  const { isInternetReachable } = useInternetContext();
  const { id, isCurrentUser } = useUserProfileContext();
  const [tab, setTab] = useState('posts');
  const isGallery = tab === 'gallery';
  // The list waits for an id, which is also its key: a different user mounts a new list, so no
  // local state of the former one carries over.
  return (
    <View style={styles.section}>
      <Tabs tabs={tabs} activeTabName={tab} onPress={setTab} testID={rootTestID} />
      {isCurrentUser && !isGallery && (
        <Button
          type="secondary"
          label={f('pages.profile.communitySection.posts.button.createPost')}
          onPress={() => navigation.navigate(routes.CREATE_POST, { prevScreenName })}
          disabled={!isInternetReachable}
          style={styles.create}
          testID={testID}
        />
      )}
      {id && <CommunityList key={id} userId={id} isGallery={isGallery} testID="test" />}
    </View>
  );
}

const styles = StyleSheet.create({ section: { alignSelf: 'stretch' }, create: { margin: 24 } });
