import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { withBackButtonAnalyticsContext } from '@/platform/analytics/wrappers/buttons';
import { Icon } from '@/platform/components/elementary/Icon';
import { ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useHardwareBack } from '@/platform/utils/useHardwareBack';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';

type BackButtonProps = {
  /** Called in place of a step back in the navigator */
  onPress?: () => void;
  hide?: boolean;
  colorValue?: string;
  /** Name of a `ColorSVG` */
  iconName?: ColorSVGName;
  /** Size and colours that replace the icon's own */
  style?: DrawingProps;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Leaves the screen, also for the phone's back key while the screen is in front. */
export function BackButton({
  onPress,
  hide,
  colorValue = colors.primaryBlack,
  iconName = 'ArrowBack',
  style,
  containerStyle,
  testID,
}: BackButtonProps) {
  const navigation = use(NavigationContext);
  const { f } = useTranslations();
  const goBack = () => {
    if (onPress) onPress();
    else if (navigation?.canGoBack()) navigation.goBack();
  };
  const press = useThrottledCall(goBack);
  useHardwareBack(hide, onPress);
  if (hide) return null;

  return (
    <TouchableOpacity
      onPress={() => press()}
      accessibilityLabel={f('navigation.back')}
      hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
      style={containerStyle}
      testID={testID}
    >
      <ScaleRTLElement>
        <Icon.ColorSVG name={iconName} style={{ stroke: colorValue, color: colorValue, width: 24, height: 24, ...style }} />
      </ScaleRTLElement>
    </TouchableOpacity>
  );
}

/** A back button whose presses are reported */
export const BackButtonAE = withBackButtonAnalyticsContext(BackButton);
