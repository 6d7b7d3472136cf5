import { Platform, type TextStyle } from 'react-native';
import { isRightToLeft } from '@/platform/device/layoutDirection';

const right: TextStyle = { textAlign: 'right' };

/** Phones align all texts by the layout; browsers would align each by its own letters, a brand's name against its neighbours. */
export const textSide = (): TextStyle | undefined => (Platform.OS === 'web' && isRightToLeft() ? right : undefined);
