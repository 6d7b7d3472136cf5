import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Settings of a scroll view or list for whoever wants to know where it stands. Android leaves out the last event of a flick,
 * so the place is looked at again where a drag or a glide ends.
 */
export const followScroll = (look: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) => ({
  onScroll: look,
  onScrollEndDrag: look,
  onMomentumScrollEnd: look,
});
