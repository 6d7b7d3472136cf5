import { NavigationContext, NavigationRouteContext, type StackActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { routes } from '@/platform/constants/routes';
import { createTestClient } from './client';

type Answers = Parameters<typeof createTestClient>[0];
type Opened = ReturnType<typeof StackActions.push>['payload'];

/** A screen of the given name that notes what is opened from it. Every page of the app exists but that of social assets. */
export async function createRecordingScreen(answers: Answers = {}, route: { name: string; params?: object } = { name: 'Home screen' }) {
  const { wrapper: Client, ...backend } = await createTestClient(answers);
  const opened: Opened[] = [];
  const leaving = new Set<() => void>();
  const pages = ['SPP', 'Resource details', 'Video', 'Article Details', 'Lesson details', 'Event details', routes.PDF_SIMPLE_VIEW];
  const navigation = {
    getState: () => ({ routeNames: pages }),
    getParent: () => undefined,
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      if (event === 'blur') leaving.add(listener);
      return () => leaving.delete(listener);
    },
    dispatch: ({ payload }: { payload: Opened }) => opened.push(payload),
    navigate: (name: string, params: object) => opened.push({ name, params }),
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Client>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: 'shown', ...route }}>{children}</NavigationRouteContext>
      </NavigationContext>
    </Client>
  );
  return { ...backend, wrapper, opened, leave: () => leaving.forEach((listener) => listener()) };
}
