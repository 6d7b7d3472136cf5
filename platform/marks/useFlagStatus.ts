import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import type { FlagType } from '@/platform/api/generated/schema';
import { requestFlag, updateFlag } from './flags';
import { toggleMark, useMark } from './marks';

/** A mark that users give an item or each other, and how many gave it */
export function useFlagStatus(uuid: string, type: FlagType) {
  const client = useApolloClient();
  const { loading = true, status, next = status?.flagged } = useMark(type, uuid) ?? {};
  useEffect(() => requestFlag(client, type, uuid), [client, type, uuid]);

  const toggleFlag = async (): Promise<void> => {
    const changed = await toggleMark(type, uuid, (flagged) => updateFlag(client, type, uuid, flagged));
    // Only the answer may have been lost.
    if (!changed) requestFlag(client, type, uuid);
  };
  return { loading, status, isFilled: Boolean(next), toggleFlag };
}
