import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';
import { localeShortDate } from '@/platform/utils/dates/format';
import { AchievementIcon } from './AchievementIcon';
import { sizeSelector } from './sizes';

type Props = {
  data: AchievementItem;
  big?: boolean;
  themed?: Themed;
  /** Whether to name the brand also where the build doesn't */
  showBrandName?: boolean;
  /** Whether to show the day; certificates stand without it */
  showDate?: boolean;
  dateColor?: string;
  withShadow?: boolean;
  onPress?: (item: AchievementItem) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const badge = platformConfigStore.platformConstants.badge;
const nameFont = platformConfigStore.platformFonts.badge['badge-name-font-type'];
const look = platformConfigStore.platformStyles.achievement;

/** A badge with its name, and the day on which it was earned */
export function Achievement({ data, big = true, themed, showDate = true, withShadow, onPress, style, testID = '', ...options }: Props) {
  const { name, brand, achievementDate } = data;
  const size = big ? 'medium' : 'small';
  const { sectionText = colors.primaryBlack, achievementDateColor = sectionText } = themed?.colors ?? {};
  const { showBrandName = badge.showBrandName, dateColor = achievementDateColor } = options;
  const box = [{ width: sizeSelector(size) }, !big && styles.small, style];
  const content = (
    <>
      <AchievementIcon data={data} size={size} withShadow={withShadow} testID={testID} />
      <Text type={nameFont} colorValue={sectionText} numberOfLines={2} style={[styles.name, look?.name]} testID={`${testID}-title`}>
        {showBrandName && brand?.name && <Text type="body-small-bold">{`${brand.name}: `}</Text>}
        {name}
      </Text>
      {showDate && achievementDate && (
        <Text type="body-small" colorValue={dateColor} style={styles.date} testID={`${testID}-assigned-at`}>
          {localeShortDate(achievementDate)}
        </Text>
      )}
    </>
  );
  return onPress ? (
    <TouchableOpacity onPress={() => onPress(data)} style={box} testID={`${testID}-container`}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={box} testID={`${testID}-container`}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  small: { marginTop: 16 },
  name: { textAlign: 'center', marginTop: 8 },
  date: { textAlign: 'center' },
});
