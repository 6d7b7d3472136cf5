/*
 * Draws a row of two arrows around a count of the current step and the total. It keeps no state:
 * the parent passes the step and changes it in the callbacks, so the count moves when the parent
 * renders again. Both arrows are the same drawing, and the one for the previous step is turned
 * half around.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { useProductTheme } from '@/platform/screens/product/ProductContext';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * Steps count from 1 up to stepsCount. The ends are found by equality, so a step outside that
 * range would leave both arrows enabled.
 */
type Props = { stepsCount: number; currentStep: number; onPreviousPress: () => void; onNextPress: () => void; testID: string };

export function ArrowsPagination({ stepsCount, currentStep, onPreviousPress, onNextPress, testID }: Props) {
  const { f } = useTranslations();
  // The label names the step that an arrow leads to: on step 2 of 3 the arrows are labelled with
  // steps 1 and 3.
  const labelOf = (stepIndex: number) => f('pages.productDetails.sections.howToDemo.slider.step', { stepIndex });
  const color = useProductTheme()?.colors?.howToDemoHeaderText;
  return (
    <View style={styles.row}>
      <Arrow
        isBack
        label={labelOf(currentStep - 1)}
        disabled={currentStep === 1}
        onPress={onPreviousPress}
        color={color}
        testID={`${testID}-arrow-previous`}
      />
      <Text type="all-caps" colorValue={color} style={styles.count} testID={`${testID}-count-text`}>
        {`${currentStep} ${f('pages.productDetails.sections.howToDemo.slider.fractionSeparator')} ${stepsCount}`}
      </Text>
      <Arrow
        label={labelOf(currentStep + 1)}
        disabled={currentStep === stepsCount}
        onPress={onNextPress}
        color={color}
        testID={`${testID}-arrow-next`}
      />
    </View>
  );
}

type ArrowProps = { isBack?: boolean; label: string; disabled: boolean; onPress: () => void; color?: string; testID: string };

/**
 * The turn sits on the inner view, inside ScaleRTLElement, so the wrapper works on an arrow that
 * already points its way.
 */
const Arrow = ({ isBack, label, disabled, onPress, color, testID }: ArrowProps) => (
  <TouchableOpacity
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    hitSlop={15}
    style={disabled && styles.disabled}
    testID={testID}
  >
    <ScaleRTLElement>
      <View style={isBack && styles.back}>
        <Icon.ColorSVG name="ArrowAction" style={{ width: 24, height: 24, stroke: color }} />
      </View>
    </ScaleRTLElement>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 28 },
  count: { marginHorizontal: 16 },
  disabled: { opacity: 0.24 },
  back: { transform: [{ rotate: '180deg' }] },
});
