import '@/testing/brand';
import {
  CommonActions,
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { getTokens } from '@/platform/auth/tokenStore';
import { platformConfigStore } from '@/platform/config/store';
import { getSecureTokens, setSecureTokens } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { getInitialDeepLink, updateDeeplinkHandled } from './initialLink';
import { defaultItemNavHandlers } from './itemHandlers';
import { defaultListingsNavHandlers } from './listingHandlers';
import { useBannerLink } from './useBannerLink';
import { useDashboardDeepLinking } from './useDashboardDeepLinking';
import { useInitialDeepLinking } from './useInitialDeepLinking';

jest.mock('@/platform/device/settings', () => ({ getSetting: () => 'https://academy.example' }));
const mockLinks = { launch: 'https://academy.example/brands/glow-12', send: (_: string): void => undefined };
jest.mock('@/platform/device/links', () => ({
  forgetLaunchLink: () => undefined,
  getLaunchLink: async () => mockLinks.launch,
  addLinkListener: (listener: (link: string) => void) => {
    mockLinks.send = listener;
    return () => undefined;
  },
}));

type NavigatorProps = { children: ReactNode; screenListeners?: object };

/** A navigator of the real router that draws nothing of its own */
function createNavigator(router: typeof StackRouter | typeof TabRouter) {
  return createNavigatorFactory(({ children }: NavigatorProps) => {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router as typeof StackRouter, { children });
    return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
  })() as unknown as {
    Navigator: ComponentType<NavigatorProps>;
    Screen: ComponentType<{ name: string; component: ComponentType; initialParams?: object }>;
  };
}

const Root = createNavigator(StackRouter);
const Tabs = createNavigator(TabRouter);
const Stack = createNavigator(StackRouter);

const Page = () => null;
let followBanner: (link: string) => void;
function MorePage() {
  const follow = useBannerLink();
  useEffect(() => void (followBanner = follow));
  return null;
}

const stackOf = (first: string, ...others: string[]) =>
  function TabStack() {
    return (
      <Stack.Navigator>
        <Stack.Screen name={first} component={first === 'More overlay' ? MorePage : Page} />
        {others.map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    );
  };
const HomeTab = stackOf('Home screen', 'Brand', 'Events', 'News & trends');
const MoreTab = stackOf('More overlay', 'Events');

let showTabs: () => void;
const arrive = jest.fn();
function Dashboard() {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => void (showTabs = () => setLoaded(true)), []);
  const isArrived = useDashboardDeepLinking();
  useEffect(() => void (isArrived && arrive()), [isArrived]);
  if (!isLoaded) return null;
  return (
    <Tabs.Navigator>
      <Tabs.Screen name="Home" component={HomeTab} />
      <Tabs.Screen name="More" component={MoreTab} />
    </Tabs.Navigator>
  );
}

async function signIn() {
  const ref = createNavigationContainerRef<ParamListBase>();
  const deeplink = await getInitialDeepLink();
  const { wrapper } = await createTestClient({ Logout: () => ({ logout: { __typename: 'SuccessResponse', success: true } }) });
  render(
    <NavigationContainer ref={ref}>
      <Root.Navigator>
        <Root.Screen name="Dashboard" component={Dashboard} initialParams={{ deeplink }} />
        {['SPP', 'Login', 'Update password'].map((name) => (
          <Root.Screen key={name} name={name} component={Page} />
        ))}
      </Root.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  /** The stacks and the tab that show, outermost first */
  const getOpenRoutes = () => {
    const open: (string | string[])[] = [];
    let state: NavigationState | PartialState<NavigationState> | undefined = ref.getRootState();
    while (state) {
      const names: string[] = state.routes.map(({ name }) => name);
      const index: number = state.index ?? names.length - 1;
      open.push(state.type === 'tab' ? names[index]! : names);
      state = state.routes[index]?.state;
    }
    return open;
  };
  return { ref, getOpenRoutes };
}

beforeEach(() => {
  platformConfigStore.bannerLinkHandlers = [...defaultItemNavHandlers, ...defaultListingsNavHandlers];
  updateDeeplinkHandled(true);
  arrive.mockClear();
});

test('the link that launched the app opens once, with the home screen behind it', async () => {
  updateDeeplinkHandled(false);
  const { ref, getOpenRoutes } = await signIn();
  await waitFor(async () => expect(await getInitialDeepLink()).toBe(''));
  act(showTabs);
  await waitFor(() => expect(getOpenRoutes()).toEqual([['Dashboard'], 'Home', ['Home screen', 'Brand']]));
  expect(ref.getCurrentRoute()?.params).toMatchObject({ brandId: '12' });
});

test('whoever follows a link has not arrived while home still shows', async () => {
  updateDeeplinkHandled(false);
  const { getOpenRoutes } = await signIn();
  act(showTabs);
  expect([getOpenRoutes(), arrive.mock.calls.length]).toEqual([[['Dashboard'], 'Home', ['Home screen']], 0]);
  await waitFor(() => expect(arrive).toHaveBeenCalled());
  expect(getOpenRoutes()).toEqual([['Dashboard'], 'Home', ['Home screen', 'Brand']]);
});

test('a link that arrives at the login opens once somebody has signed in, also with a new password', async () => {
  const Login = () => {
    useInitialDeepLinking();
    return null;
  };
  const { wrapper } = await createTestClient({});
  const ref = createNavigationContainerRef<ParamListBase>();
  const { unmount } = render(
    <NavigationContainer ref={ref}>
      <Root.Navigator>
        <Root.Screen name="Login" component={Login} />
        <Root.Screen name="Update password" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  mockLinks.send('/products/cream-3');
  // A double tap in the mail
  for (let tap = 0; tap < 2; tap += 1) mockLinks.send('/reset-password?uid=7');
  await waitFor(() => expect(ref.getCurrentRoute()?.name).toBe('Update password'));
  unmount();
  const { getOpenRoutes } = await signIn();
  act(showTabs);
  await waitFor(() => expect(getOpenRoutes()).toEqual([['Dashboard', 'SPP']]));
  expect(await getInitialDeepLink()).toBe('');
});

test.each([
  ['/news-trends', [['Dashboard'], 'Home', ['Home screen', 'News & trends']]],
  ['/events', [['Dashboard'], 'More', ['More overlay', 'Events']]],
  ['/products/cream-3', [['Dashboard', 'SPP']]],
  ['/', [['Dashboard'], 'Home', ['Home screen']]],
])('from the More tab a banner to %s opens %j', async (link, routes) => {
  const { ref, getOpenRoutes } = await signIn();
  act(showTabs);
  act(() => ref.dispatch(CommonActions.navigate('Dashboard', { screen: 'More' })));
  act(() => followBanner(link));
  await waitFor(() => expect(getOpenRoutes()).toEqual(routes));
});

describe('links about the account', () => {
  const tokens = { access_token: 'a', refresh_token: 'r', expires_in: 9, expires_at: '', token_type: 'Bearer', login: 'first' };
  beforeEach(async () => {
    sessionStorage.setItem('tokens', tokens);
    await setSecureTokens(tokens);
  });

  test('a link to reset the password brings its code along and leaves the session to the backend’s verdict', async () => {
    const { ref, getOpenRoutes } = await signIn();
    mockLinks.send('zaq://reset-password?uid=7&hash=a%2Fb+c%3D');
    await waitFor(() => expect(getOpenRoutes()).toEqual([['Update password']]));
    expect(ref.getCurrentRoute()?.params).toEqual({ uid: '7', timestamp: null, hash: 'a/b+c=' });
    expect(await getTokens()).toEqual(tokens);
  });

  test('a link to a login signs nobody out', async () => {
    const { getOpenRoutes } = await signIn();
    for (const link of ['zaq://login', 'https://academy.example/login', '//academy.example/login%20', 'https://shop.example/login']) {
      mockLinks.send(link);
    }
    mockLinks.send('/products/cream-3');
    await waitFor(() => expect(getOpenRoutes()).toEqual([['Dashboard', 'SPP']]));
    expect([await getTokens(), JSON.parse((await getSecureTokens())!)]).toEqual([tokens, tokens]);
  });
});
