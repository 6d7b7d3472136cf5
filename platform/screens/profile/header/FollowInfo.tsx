/*
 * Shows two counts that each open their tab of the follower list. The number of followers comes
 * from the flag status of `uuid`, the number followed from a query by `userId`. Nothing is drawn
 * until both first loads have ended, so the counts appear together.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FlagType } from '@/platform/api/generated/schema';
import { useFollowingsCountQuery } from '@/platform/api/operations';
import { Text } from '@/platform/components/elementary/Text';
import { FOLLOWERS_TABS } from '@/platform/constants/filters';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { useFlagStatus } from '@/platform/marks/useFlagStatus';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';

/**
 * Union of the values in `FOLLOWERS_TABS`, so it follows changes there.
 */
type Tab = (typeof FOLLOWERS_TABS)[keyof typeof FOLLOWERS_TABS];

/** How many follow somebody, and how many that person follows */
export function FollowInfo({ userId, uuid, testID }: { userId: string; uuid: string; testID: string }) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { firstName, lastName, isCurrentUser } = useUserProfileContext();
  const { data, loading } = useFollowingsCountQuery({ variables: { userId } });
  const followers = useFlagStatus(uuid, FlagType.FollowUser);
  // One throttled call serves both counts, so a press on one right after the other falls under the
  // same limit.
  const open = useThrottledCall((tab: Tab) =>
    navigation.navigate(commonProfileRoutes.FOLLOWER_LIST, { tab, userId, uuid, firstName, lastName, isCurrentUser }),
  );
  // Hides the row only while there is nothing to show: a reload with earlier data keeps the
  // numbers up. If loading ends without data, the row appears with 0.
  if ((loading && !data) || (followers.loading && !followers.status)) return null;

  // A known 0 can't be pressed. A count that is missing also reads 0 but stays pressable, as
  // undefined === 0 is false. The colour passed depends on the connection alone.
  const count = (tab: Tab, label: 'navigation.items.followers' | 'navigation.items.following', value?: number | null) => (
    <Text
      type="body-small-bold"
      color={isInternetReachable ? 'accent1' : 'primary3'}
      onPress={() => open(tab)}
      disabled={value === 0 || !isInternetReachable}
      testID={`${testID}-${tab}`}
    >
      {f(label, { count: value ?? 0 })}
    </Text>
  );
  return (
    <View style={styles.row}>
      {count(FOLLOWERS_TABS.FOLLOWERS, 'navigation.items.followers', followers.status?.count)}
      {count(FOLLOWERS_TABS.FOLLOWING, 'navigation.items.following', data?.following?.meta?.total)}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
