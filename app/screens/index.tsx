import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/platform/components/elementary/Loading';
import { colors } from '@/platform/config/assets';
import { restartIfReplaced } from '@/platform/device/restart';
import { LoginPasswordScreen } from '@/platform/screens/auth/password/LoginPasswordScreen';
import { LoginScreen } from '@/platform/screens/auth/login/LoginScreen';
import { wait } from '@/platform/utils/loading';

/**
 * What the first visit begins with. All else belongs into `later.ts`, as people on a slow line wait for every part of this script.
 * The bundler evaluates a screen's module with the first call, when the screen is first opened.
 */
const firstScreens = {
  LoginScreen: () => LoginScreen,
  LoginPasswordScreen: () => LoginPasswordScreen,
};

/** An import can also fail before it gives a promise, which only an async function makes one of. */
const importLater = async () => (await import('./later')).laterScreens;

type LaterScreens = Awaited<ReturnType<typeof importLater>>;
export type ScreenName = keyof typeof firstScreens | keyof LaterScreens;

const RETRY_PAUSE = 2000;

let fetched: LaterScreens | undefined;

/** Lasts until the screens are there, however often the connection fails. */
export async function fetchLaterScreens(): Promise<LaterScreens> {
  for (;;) {
    fetched ??= await importLater().catch(() => restartIfReplaced().then(() => undefined));
    if (fetched) return fetched;
    await wait(RETRY_PAUSE);
  }
}

/** Milliseconds in which most connections bring the screens, so that no ring flashes up */
const CALM = 400;

function ScreenLoading() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), CALM);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.ground}>{isLate && <Loading testID="screen" />}</View>;
}

function awaited(name: keyof LaterScreens): ComponentType {
  const Screen = lazy(async () => ({ default: (await fetchLaterScreens())[name]() }));
  return () => (
    <Suspense fallback={<ScreenLoading />}>
      <Screen />
    </Suspense>
  );
}

const opened = new Map<ScreenName, ComponentType>();

/** Gives the `getComponent` of a screen: the same component each time, or the screen would start afresh. */
export const screen = (name: ScreenName) => (): ComponentType => {
  let component = opened.get(name);
  if (!component) {
    component =
      name in firstScreens
        ? firstScreens[name as keyof typeof firstScreens]()
        : (fetched?.[name as keyof LaterScreens]() ?? awaited(name as keyof LaterScreens));
    opened.set(name, component);
  }
  return component;
};

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: colors.whiteAbsolute } });
