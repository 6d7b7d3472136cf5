/*
 * Draws one of the two arrows that lie over the sides of the post viewer, and exports the width an
 * arrow needs so that the post between them can leave room for it.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/**
 * Counts twice in the width below, once for each side: 6 + 20 + 12 = 38 by default and 6 + 60 + 12
 * = 78 on a tablet.
 */
const PADDING = screenSized({ tablet: 30, default: 10 });

/** What an arrow takes of the width */
export const MIN_ARROW_WIDTH = 6 + 2 * PADDING + 12;

type Props = { name: 'ArrowLeft' | 'ArrowRight'; disabled: boolean; onPress: () => void; testID?: string };

/**
 * The sides are given as start and end, so in a right-to-left layout ArrowLeft stands at the right
 * edge.
 */
export const SocialArrowButton = ({ name, disabled, onPress, testID }: Props) => (
  <TouchableOpacity
    onPress={onPress}
    disabled={disabled}
    style={[styles.button, name === 'ArrowLeft' ? { start: 0 } : { end: 0 }]}
    testID={testID}
  >
    <ScaleRTLElement>
      <Icon.ColorSVG
        name={name}
        style={{ width: 12, height: 24, stroke: disabled ? colors.opacity(colors.primary5, 40) : colors.primaryWhite }}
      />
    </ScaleRTLElement>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: PADDING,
    paddingVertical: 2 * PADDING,
  },
});
