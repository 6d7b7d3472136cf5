import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';

/** The same screen may be sent to other content: that begins at its top. */
export function useNewPageAtTop(scrollToTop: () => void) {
  const params = use(NavigationRouteContext)?.params;
  const shown = useRef(params);
  const scroll = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (shown.current === params) return;
    shown.current = params;
    scroll();
  }, [params]);
}
