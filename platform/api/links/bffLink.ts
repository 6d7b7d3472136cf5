import { HttpLink } from '@apollo/client/link/http';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

export const bffLink = ({ bffUri }: { bffUri: string }) =>
  new HttpLink({
    uri: bffUri,
    credentials: 'same-origin',
    headers: { 'Apollo-Require-Preflight': 'true' },
    fetch: fetchWhileConnected,
  });
