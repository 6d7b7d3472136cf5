/*
 * Draws the achievement's icon with its name beneath, and below that a date when it stands among
 * badges. The content is built once and then put into a touchable or a plain view, depending on
 * whether there is a press handler. Both share the same box style, whose width comes from the same
 * size that the icon gets, so that text and picture line up.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { getLocalizedDate } from '@/platform/utils/dates/format';
import { AchievementIcon } from './AchievementIcon';
import { sizeSelector } from './sizes';

type Props = {
  data: AchievementItem;
  /**
   * True by default, which gives the medium size, 120 wide or 115 on a small screen; false gives
   * 94.3.
   */
  big?: boolean;
  /**
   * Its colours are partly fallbacks: sectionText applies only without textColor, while
   * achievementDateColor wins over both for the date.
   */
  themed?: Themed;
  /** Colour of the name, in place of the theme's */
  textColor?: string;
  additionalStyle?: {
    /** Whether to name the brand also where the build doesn't */
    showBrandName?: boolean;
    nameFont?: TextStyleKey;
    achievementDateStyle?: StyleProp<TextStyle>;
  };
  /** Kind of list that it stands in; among certificates the day is left out */
  type?: 'badges' | 'certificates';
  withShadow?: boolean;
  onPress?: (item: AchievementItem) => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The build's settings are read once when the module loads, so all achievements share them.
 */
const badge = platformConfigStore.platformConstants.badge;
const defaultFont = platformConfigStore.platformFonts.badge['badge-name-font-type'];
const look = platformConfigStore.platformStyles.achievement;

/** A badge with its name, and the day on which it was earned */
export function Achievement({
  data,
  big = true,
  themed,
  textColor = themed?.colors?.sectionText ?? colors.primaryBlack,
  additionalStyle,
  type = 'badges',
  withShadow,
  onPress,
  containerStyle,
  testID = '',
}: Props) {
  const { language } = useSessionContext().sessionState;
  const { name, brand, achievementDate } = data;
  const size = big ? 'medium' : 'small';
  const { showBrandName, nameFont = defaultFont, achievementDateStyle } = additionalStyle ?? {};
  // The caller's style comes last and can override the width and the top margin that small ones
  // get.
  const box = [{ width: sizeSelector(size) }, !big && styles.small, containerStyle];
  // The date stays an empty text until the language is known, since the format depends on it. The
  // brand prefix needs a brand with a name, and either the build's setting or the caller's can
  // turn it on.
  const content = (
    <>
      <AchievementIcon data={data} size={size} withShadow={withShadow} testID={testID} />
      <Text type={nameFont} colorValue={textColor} numberOfLines={2} style={[styles.name, look?.name]} testID={`${testID}-title`}>
        {(badge.showBrandName || showBrandName) && brand?.name && (
          <Text type="body-small-bold" testID={`${testID}-brand`}>{`${brand.name}: `}</Text>
        )}
        {name}
      </Text>
      {type === 'badges' && achievementDate && (
        <Text
          type="body-small"
          colorValue={themed?.colors?.achievementDateColor ?? textColor}
          style={[styles.date, achievementDateStyle]}
          testID={`${testID}-assigned-at`}
        >
          {language && getLocalizedDate(language, achievementDate).format()}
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
