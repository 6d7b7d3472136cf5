/*
 * Draws the heading row of an accordion section: title, optional selection bullet and a plus or
 * minus icon. It keeps no state and handles no press, so the surrounding code has to do both and
 * pass `isActive` in. Default font, colour and icon stroke are read from the configuration at
 * load.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { BULLET_SYMBOL } from '@/platform/constants/limits';

type Props = {
  title: string;
  /**
   * Serves only to tell the test IDs of the sections apart.
   */
  index: number;
  isActive?: boolean;
  /** Whether something in the section is selected */
  isAnyChecked?: boolean;
  renderSeparator?: boolean;
  titleFont?: TextStyleKey;
  titleColor?: ColorName;
  testID?: string;
};

const { type, color } = platformConfigStore.platformFonts.accordion['accordion-header'];
const { anyCheckedBullet } = platformConfigStore.platformStyles.accordion.header;
/**
 * A platform without its own stroke gets `primary3`.
 */
const stroke = platformConfigStore.platformConstants['accordion-header']?.sectionPlusMinus?.stroke ?? colors.primary3;

/** The row that opens and closes a section */
export function AccordionHeader({
  title,
  index,
  isActive,
  isAnyChecked,
  renderSeparator,
  titleFont = type,
  titleColor = color,
  testID,
}: Props) {
  // With 'filter' and index 2 this is 'filter-section-2', and the title gets
  // 'filter-section-2-title'. The bullet is built differently, as 'filter-section-bullet-2'.
  // Without a `testID` none of them is set.
  const sectionID = testID && `${testID}-section-${index}`;
  return (
    <View>
      {renderSeparator && <Separator />}
      <View style={styles.row}>
        <View style={styles.title}>
          <Text type={titleFont} color={titleColor} style={styles.text} testID={sectionID && `${sectionID}-title`}>
            {title}
          </Text>
          {isAnyChecked && (
            <Text type="body-large" style={[styles.bullet, anyCheckedBullet]} testID={testID && `${testID}-section-bullet-${index}`}>
              {BULLET_SYMBOL}
            </Text>
          )}
        </View>
        <Icon.ColorSVG
          name={isActive ? 'Minus' : 'Plus'}
          style={{ width: 20, height: 20, stroke }}
          testID={sectionID && `${sectionID}-${isActive ? 'minus' : 'plus'}-icon`}
        />
      </View>
    </View>
  );
}

/**
 * Both the title's box and its text may shrink, so a long title wraps and doesn't push the icon
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingVertical: 24 },
  title: { flexDirection: 'row', flexShrink: 1 },
  text: { flexShrink: 1 },
  bullet: { marginStart: 6, fontSize: 22 },
});
