/*
 * Places the rank display with its link to all ranks in a block as wide as the screen less 48, but
 * never wider than 560, as on tablets.
 */
import { StyleSheet, View } from 'react-native';
import { Rank } from '@/platform/components/achievements/Rank';
import { rootTestID } from '@/platform/screens/profile/UserProfileContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';

export function RankSection() {
  const { screenWidth } = useOrientationContext();
  return (
    <View style={[styles.section, { width: screenWidth - 48 }]}>
      <Rank showAllRanksLink testID={`${rootTestID}-rank`} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { maxWidth: 560, marginBottom: 40 } });
