import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { localeShortDate } from '@/platform/utils/dates/format';
import type { AchievementItem } from './achievement';
import { AchievementIcon } from './AchievementIcon';
import { sizeSelector } from './sizes';

type Props = { data: AchievementItem; big?: boolean; themed?: Themed; testID?: string };

const { showBrandName } = platformConfigStore.platformConstants.badge;
const nameFont = platformConfigStore.platformFonts.badge['badge-name-font-type'];
const look = platformConfigStore.platformStyles.achievement;

/** A badge with its name, and the day on which it was earned */
export function Achievement({ data, big = true, themed, testID = '' }: Props) {
  const { name, brand, achievementDate } = data;
  const size = big ? 'medium' : 'small';
  const { sectionText = colors.primaryBlack, achievementDateColor = sectionText } = themed?.colors ?? {};
  return (
    <View style={[{ width: sizeSelector(size) }, !big && styles.small]} testID={`${testID}-container`}>
      <AchievementIcon data={data} size={size} testID={testID} />
      <Text type={nameFont} colorValue={sectionText} numberOfLines={2} style={[styles.name, look?.name]} testID={`${testID}-title`}>
        {showBrandName && brand?.name && <Text type="body-small-bold">{`${brand.name}: `}</Text>}
        {name}
      </Text>
      {achievementDate && (
        <Text type="body-small" colorValue={achievementDateColor} style={styles.date} testID={`${testID}-assigned-at`}>
          {localeShortDate(achievementDate)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  small: { marginTop: 16 },
  name: { textAlign: 'center', marginTop: 8 },
  date: { textAlign: 'center' },
});
