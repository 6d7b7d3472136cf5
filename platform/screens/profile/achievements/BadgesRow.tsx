/*
 * Lays the given achievements out in one row that scrolls sideways. The press handler comes from
 * the profile context and is undefined on the profile of somebody else.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Achievement } from '@/platform/components/achievements/Achievement';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';

/**
 * What is left after items and testID goes to each tile alike, so date and style cannot differ
 * within a row.
 */
type Props = Pick<ComponentProps<typeof Achievement>, 'showDate' | 'style'> & { items: readonly AchievementItem[]; testID: string };

/** Badges or certificates side by side */
export function BadgesRow({ items, testID, ...tile }: Props) {
  const { handleBadgePress } = useUserProfileContext();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.badges}>
      {items.map((item) => (
        <Achievement key={item.id} data={item} onPress={handleBadgePress} testID={`${testID}-badge-${item.id}`} {...tile} />
      ))}
    </ScrollView>
  );
}

/**
 * With few badges, flexGrow and space-evenly spread them over the whole width. Once they no longer
 * fit, the gap keeps them 40 apart and the row scrolls.
 */
const styles = StyleSheet.create({
  badges: { flexGrow: 1, justifyContent: 'space-evenly', gap: 40, paddingHorizontal: 24 },
});
