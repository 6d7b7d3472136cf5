import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Achievement } from '@/platform/components/achievements/Achievement';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement as AchievementItem, AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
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
  look?: typeof gridLook;
  isLast?: boolean;
  getTestID: (item: AchievementItem, column: number) => string;
};

/** Badges side by side. Each opens over the list. */
export function BadgeRow({ row, look, isLast = false, getTestID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <View style={[styles.row, isLast && styles.last]}>
      {row.map((item, column) => (
        <View key={item.id} style={styles.cell}>
          <Achievement
            data={item}
            {...look}
            onPress={() => navigation.navigate(routes.ACHIEVEMENT_DETAILS, { item })}
            testID={getTestID(item, column)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 24, paddingHorizontal: IS_TABLET_SCREEN ? 48 : 16 },
  last: { marginBottom: IS_TABLET_SCREEN ? 40 : 32 },
  cell: { width: `${100 / NUM_COLUMNS}%`, alignItems: 'center' },
});
