import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { getServingTokens } from '@/platform/auth/renewal';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import type { PageMessage, WebViewHandle } from '@/platform/device/webView';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { mayHaveToken } from './pageRights';

type Request = 'token/request' | 'lrsConfig/request';
const providers = { 'token/request': 'bridge/token/provided', 'lrsConfig/request': 'bridge/lrsConfig/provided' } as const;

type Page = { url: string; lessonConfig?: LessonConfig; authorized: boolean };

const toSeconds = (time: number): string => String(Math.floor(time / 1000));

function parse(text: string): Partial<PageMessage> | null {
  try {
    return JSON.parse(text) as Partial<PageMessage> | null;
  } catch (error) {
    console.error('Message parse error: ', error);
    return null;
  }
}

/** Answers what the page in the web view asks of the app. */
export function usePageMessages(view: RefObject<WebViewHandle | null>, { url, lessonConfig, authorized }: Page) {
  const client = useApolloClient();
  const navigation = useNavigation();

  /** What the page has asked for in vain, with its origin then */
  const unanswered = useRef(new Map<Request, string>());

  /** Gives what a page learns of the user's access; nothing when it can't be had now. */
  const getAccess = async () => {
    if (!authorized) return { expiresIn: toSeconds(Date.now()) };
    const tokens = await getServingTokens(client, false);
    return tokens && { accessToken: tokens.access_token, expiresIn: toSeconds(Date.parse(tokens.expires_at)) };
  };

  const provide = async (request: Request, origin: string) => {
    const mayAsk = authorized ? mayHaveToken(origin, url) : origin === new URL(url).origin;
    if (!mayAsk) return;
    const access = await getAccess();
    if (!access) return void unanswered.current.set(request, origin);
    unanswered.current.delete(request);
    const payload = request === 'token/request' ? access : { ...lessonConfig, ...access, tokenV2: true };
    // The page may have changed during the renewal: only one of the asking origin hears this.
    view.current?.post({ type: providers[request], payload }, origin);
  };

  useInternetReachable(() => {
    for (const [request, origin] of unanswered.current) void provide(request, origin);
  });

  const onMessage = (text: string, origin: string): void => {
    const type = parse(text)?.type;
    if (type === 'token/request' || type === 'lrsConfig/request') return void provide(type, origin);
    if ((type !== 'close_page/bridge' && type !== 'iFrame/request') || !navigation.isFocused() || !navigation.canGoBack()) return;
    if (type === 'iFrame/request') view.current?.post({ type: 'bridge/iFrame/provided', payload: 'OK' }, origin);
    navigation.goBack();
  };

  /** Tells a launched module what modules ask for first, in case it has asked in vain. */
  const onUnheard = (origin: string): void => {
    if (!lessonConfig || origin !== new URL(url).origin) return;
    void provide('lrsConfig/request', origin);
    void provide('token/request', origin);
  };

  return { onMessage, onUnheard };
}
