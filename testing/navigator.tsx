import {
  createNavigationContainerRef,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  NavigationContainer,
  type ParamListBase,
  StackRouter,
  type StackNavigationState,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { AnalyticsNavigationContextProvider, useAnalyticsNavigationContext } from '@/platform/analytics/AnalyticsNavigationContext';
import { localeStoreVar } from '@/platform/translations/localeStore';
import { defaultTranslations } from '@/platform/translations/messages';

type Options = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
>;

/** A navigator without looks: all of its screens stay in the page. */
const createPlainNavigator = (router: unknown) =>
  createNavigatorFactory(function PlainNavigator(props: Options) {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router as typeof StackRouter, props);
    return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]!.render())}</NavigationContent>;
  })();

function ActiveTab({ name }: { name: string }) {
  useAnalyticsNavigationContext().updateActiveTab(name);
  return null;
}

type Start = { params?: object; tab?: string; router?: unknown };

/** Opens a navigator on the first of the screens, in one of the tabs. */
export function openApp(screens: Record<string, ComponentType>, { params, tab = 'Home', router = StackRouter }: Start = {}) {
  localeStoreVar({ ...localeStoreVar(), sourceTranslations: defaultTranslations });
  globalThis.analyticsLog = [];
  const navigation = createNavigationContainerRef<ParamListBase>();
  const Plain = createPlainNavigator(router);
  render(
    <AnalyticsNavigationContextProvider>
      <ActiveTab name={tab} />
      <NavigationContainer ref={navigation}>
        <Plain.Navigator>
          {Object.entries(screens).map(([name, component]) => (
            <Plain.Screen key={name} name={name} component={component} initialParams={params} />
          ))}
        </Plain.Navigator>
      </NavigationContainer>
    </AnalyticsNavigationContextProvider>,
  );
  return {
    open: (name: string) => act(() => navigation.navigate(name)),
    goBack: () => act(() => navigation.goBack()),
  };
}

/** The events so far, each as its name and the parameters asked for; the log starts anew. */
export function takeEvents(...names: string[]): unknown[][] {
  const events = (globalThis.analyticsLog ?? []).filter(({ kind }) => kind === 'event');
  globalThis.analyticsLog = [];
  return events.map(({ name, params }) => [name, ...names.map((param) => params[param])]);
}
