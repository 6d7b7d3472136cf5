import { createContext, type ReactNode, use, useSyncExternalStore } from 'react';
import { addScreenSizeListener, getScreenSize, type ScreenSize } from '@/platform/device/screen';

export type OrientationState = { isLandscape: boolean; screenWidth: number; screenHeight: number };

const toOrientation = ({ width, height }: ScreenSize): OrientationState => ({
  isLandscape: width > height,
  screenWidth: width,
  screenHeight: height,
});

const OrientationContext = createContext(toOrientation(getScreenSize()));

export function OrientationContextProvider({ children }: { children: ReactNode }) {
  const orientation = toOrientation(useSyncExternalStore(addScreenSizeListener, getScreenSize));
  return <OrientationContext value={orientation}>{children}</OrientationContext>;
}

export const useOrientationContext = (): OrientationState => use(OrientationContext);
