import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { first, map, switchMap, timer } from 'rxjs';
import { AutocompleteDocument, type AutocompleteQuery, type ExtendedEntityFragment } from '@/platform/api/operations';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';

/** Milliseconds without a key after which a text is worth asking for */
const PAUSE = 120;

type Asked = { search: string; force: boolean; answer?: AutocompleteQuery };
type Items = readonly ExtendedEntityFragment[];

/**
 * Asks what a text may mean, and tells one of six outcomes. Only the text asked for last counts: what comes late for an
 * earlier one is dropped.
 */
export function useSuggestions(
  onForcedSearch: (term: string, correctedTerm?: string) => void,
  onNoResults: () => void,
  onSuggestions: (suggestions: readonly string[], topResults: Items) => void,
  onAutocorrect: (spellcheck: readonly string[], topResults: Items) => void,
  onTopResults: (topResults: Items) => void,
  onFailure: () => void,
) {
  const client = useApolloClient();
  const latest = useRef<Asked>(undefined);
  const { activity, error, ask, stop, retry } = useLatestRequest();
  // An answer may outlive the render that asked for it.
  const settle = useRef<(asked: Asked) => void>(undefined);
  useEffect(() => {
    settle.current = ({ search, force, answer }) => {
      if (!answer) {
        if (!force) return onFailure();
        // The results do without suggestions, and say so if they fail as well.
        stop();
        return onForcedSearch(search);
      }
      const { autocomplete, page } = answer;
      const suggestions = autocomplete?.suggestion ?? [];
      const spellcheck = autocomplete?.spellcheck ?? [];
      const top = autocomplete?.top ?? [];
      const total = page?.meta?.total;
      if (suggestions.length > 0) return force ? onForcedSearch(search) : onSuggestions(suggestions, top);
      if (spellcheck.length > 0) {
        const isCertain = force && spellcheck.length === 1 && top.length === 0;
        return isCertain ? onForcedSearch(search, spellcheck[0]) : onAutocorrect(spellcheck, top);
      }
      if (total === 0 || (!total && top.length === 0)) return onNoResults();
      return force || top.length === 0 ? onForcedSearch(search) : onTopResults(top);
    };
  });

  const load = ({ search, force }: Asked) =>
    timer(force ? 0 : PAUSE).pipe(
      switchMap(() => client.watchQuery({ query: AutocompleteDocument, variables: { search }, fetchPolicy: 'no-cache' })),
      first((result) => !result.loading),
      map(({ data, error }) => {
        if (error || !data) throw error ?? new Error('The answer holds no suggestions');
        return data as AutocompleteQuery;
      }),
    );

  function getSuggestions(search: string, force = false) {
    if (!search) return;
    const known = latest.current;
    if (known?.search === search) {
      known.force = force;
      if (known.answer) settle.current?.(known);
      return;
    }
    const asked: Asked = { search, force };
    latest.current = asked;
    const take = (answer: AutocompleteQuery) => {
      asked.answer = answer;
      latest.current = asked;
      settle.current?.(asked);
    };
    void ask('loading', () => load(asked), take).then(() => {
      if (latest.current !== asked || asked.answer) return;
      // Whoever sends the same text off asks anew.
      latest.current = undefined;
      settle.current?.(asked);
    });
  }

  const forget = () => {
    latest.current = undefined;
    stop();
  };
  // Nothing is opened for somebody who has left.
  useEffect(() => () => void (latest.current = undefined), []);

  // A failure stays until something better comes: it would appear and vanish with each letter.
  const loading = activity !== undefined;
  const [failure, setFailure] = useState(error);
  if (!loading && failure !== error) setFailure(error);
  return { getSuggestions, stop: forget, retry, loading, error: failure };
}
