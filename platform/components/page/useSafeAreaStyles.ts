import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What a page needs to keep clear of the phone's status bar */
export function useSafeAreaStyles() {
  const { top } = useSafeAreaInsets();
  return {
    root: { paddingTop: top },
    statusBarView: { height: top, marginTop: -top },
    statusBarAbsoluteView: { height: top },
    contentView: { marginBottom: top },
  };
}
