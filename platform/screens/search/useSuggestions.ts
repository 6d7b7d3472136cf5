import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { first, type Subscription, switchMap, timer } from 'rxjs';
import { AutocompleteDocument, type AutocompleteQuery, type ExtendedEntityFragment } from '@/platform/api/operations';

/** Milliseconds without a key after which a text is worth asking for */
const PAUSE = 120;

type Asked = { search: string; force: boolean; request?: Subscription; answer?: AutocompleteQuery };
type Items = readonly ExtendedEntityFragment[];

/**
 * Asks what a text may mean, and tells one of five outcomes. Only the text asked for last counts: what comes late for an
 * earlier one is dropped.
 */
export function useSuggestions(
  onForcedSearch: (term: string, correctedTerm?: string) => void,
  onNoResults: () => void,
  onSuggestions: (suggestions: readonly string[], topResults: Items) => void,
  onAutocorrect: (spellcheck: readonly string[], topResults: Items) => void,
  onTopResults: (topResults: Items) => void,
) {
  const client = useApolloClient();
  const latest = useRef<Asked>(undefined);
  const [loading, setLoading] = useState(false);
  // An answer may outlive the render that asked for it.
  const settle = useRef<(asked: Asked, answer?: AutocompleteQuery) => void>(undefined);
  useEffect(() => {
    settle.current = ({ search, force }, answer) => {
      if (!answer) {
        // The results do without suggestions, and say so if they fail as well.
        if (force) onForcedSearch(search);
        return;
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

  const stop = () => {
    latest.current?.request?.unsubscribe();
    latest.current = undefined;
    setLoading(false);
  };
  useEffect(() => () => latest.current?.request?.unsubscribe(), []);

  function getSuggestions(search: string, force = false) {
    if (!search) return;
    const known = latest.current;
    if (known?.search === search) {
      known.force = force;
      if (known.answer) settle.current?.(known, known.answer);
      return;
    }
    stop();
    setLoading(true);
    const asked: Asked = { search, force };
    latest.current = asked;
    asked.request = timer(force ? 0 : PAUSE)
      .pipe(
        switchMap(() => client.watchQuery({ query: AutocompleteDocument, variables: { search }, fetchPolicy: 'no-cache' })),
        first((result) => !result.loading),
      )
      .subscribe(({ data, error }) => {
        setLoading(false);
        if (error || !data) {
          latest.current = undefined;
          console.warn('Suggestions loading error: ', error);
        } else asked.answer = data as AutocompleteQuery;
        settle.current?.(asked, asked.answer);
      });
  }
  return { getSuggestions, stop, loading };
}
