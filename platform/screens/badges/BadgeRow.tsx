/*
 * Lays out achievements side by side and opens the details route on a press, handing over the
 * whole item. The gaps are computed from the screen width, not shared out among the badges
 * present, so a row that is not full keeps its badges in the same columns as the full rows.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { sizeSelector } from '@/platform/components/achievements/sizes';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement as AchievementItem, AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { NUM_COLUMNS } from './badgeRows';

const items = platformConfigStore.platformConstants['my-badges-flat']?.items;

/** How single grids show their badges and certificates */
export const gridLook: Partial<ComponentProps<typeof Achievement>> = {
  additionalStyle: {
    showBrandName: items?.showBrandName,
    nameFont: 'body-small-bold',
    achievementDateStyle: { color: colors.primary3 },
  },
  withShadow: items?.withShadow,
};

type Props = {
  row: readonly AchievementItem[];
  /**
   * Spread before `onPress` and `testID`, so a look cannot replace either of them.
   */
  look?: typeof gridLook;
  isLast?: boolean;
  /** Whether full rows reach from edge to edge on tablets, in place of even gaps */
  isWide?: boolean;
  getTestID: (item: AchievementItem, column: number) => string;
};

const BADGE = sizeSelector('medium');

/** Badges side by side. Each opens over the list. */
export function BadgeRow({ row, look, isLast = false, isWide = false, getTestID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { screenWidth, isLandscape } = useOrientationContext();
  // The width that the badges of a full row leave free, to be split into edges and gaps.
  const space = screenWidth - NUM_COLUMNS * BADGE;
  // Even gaps come out equal to the edges: with 3 columns and 90 free, the edge is 90 / 4 = 22.5
  // and each gap (90 - 45) / 2 = 22.5. A wide row fixes the edge and puts the rest between the
  // columns. The gap divides by one less than `NUM_COLUMNS`, so there must be at least two.
  const edge = isWide && IS_TABLET_SCREEN ? (isLandscape ? 144 : 48) : space / (NUM_COLUMNS + 1);
  return (
    <View style={[styles.row, { paddingStart: edge, columnGap: (space - 2 * edge) / (NUM_COLUMNS - 1) }, isLast && styles.last]}>
      {row.map((item, column) => (
        <Achievement
          key={item.id}
          data={item}
          {...look}
          onPress={() => navigation.navigate(routes.ACHIEVEMENT_DETAILS, { item })}
          testID={getTestID(item, column)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 24 },
  last: { marginBottom: IS_TABLET_SCREEN ? 40 : 32 },
});
