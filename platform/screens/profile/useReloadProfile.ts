import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { renewToken } from '@/platform/auth/renewal';

/** Pulls a profile anew: its content, drawn under another key, asks for everything again. */
export function useReloadProfile(isCurrentUser: boolean) {
  const client = useApolloClient();
  const [reloads, setReloads] = useState(0);
  const refresh = async () => {
    // The token carries the roles that one's own profile shows.
    if (isCurrentUser) await renewToken(client, true);
    setReloads((count) => count + 1);
  };
  return { refresh, reloads };
}
