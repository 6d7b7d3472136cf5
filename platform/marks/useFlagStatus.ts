import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { FlagStatusDocument, type FlagStatusQuery, type FlagType, UpdateFlagDocument } from '@/platform/api/operations';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { flagsListener } from '@/platform/utils/appEvents';

type Known = { uuid: string; status: NonNullable<FlagStatusQuery['flagStatus']> };

/** A mark that users give an item or each other, and how many gave it. All controls of one uuid follow a change. */
export function useFlagStatus(uuid: string, type: FlagType) {
  const client = useApolloClient();
  const [known, setKnown] = useState<Known>();
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      setLoading(true);
      const variables = { uuid, type };
      const answer = client.query({ query: FlagStatusDocument, variables, fetchPolicy: 'no-cache', errorPolicy: 'all' });
      const status = await answer.then(({ data }) => data?.flagStatus).catch(() => undefined);
      if (!isCurrent) return;
      if (status) setKnown({ uuid, status });
      setLoading(false);
    };
    let callOff = afterInteractions(() => void load());
    const stopListening = flagsListener.add((changed) => {
      if (changed === uuid) callOff = afterInteractions(() => void load());
    });
    return () => {
      isCurrent = false;
      callOff();
      stopListening();
    };
  }, [client, uuid, type]);

  const status = known?.uuid === uuid ? known.status : undefined;

  async function toggleFlag(): Promise<void> {
    setLoading(true);
    const variables = { uuid, type, flagged: !status?.flagged };
    const answer = client.mutate({ mutation: UpdateFlagDocument, variables, fetchPolicy: 'no-cache', errorPolicy: 'all' });
    const changed = await answer.then(({ data }) => data?.updateFlag?.uuid).catch(() => undefined);
    if (changed) flagsListener.notify(changed);
    setLoading(false);
  }

  return { loading, status, toggleFlag };
}
