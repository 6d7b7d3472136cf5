import '@/testing/brand';
import { act, type ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createRoot, type Root } from 'test-renderer';
import { InternetContextProvider } from '@/platform/utils/InternetContext';

let shown: Root | undefined;
afterEach(() => act(async () => shown?.unmount()));

/** Draws what a phone would show. As there, a text outside of `Text` is an error. */
export async function renderOnPhone(content: ReactElement) {
  const root = createRoot({ textComponentTypes: ['Text'] });
  shown = root;
  await act(async () =>
    root.render(
      <SafeAreaProvider>
        <InternetContextProvider>{content}</InternetContextProvider>
      </SafeAreaProvider>,
    ),
  );
  const find = (testID: string) => root.container.queryAll(({ props }) => props.testID === testID)[0];
  return { root: root.container, find };
}
