/*
 * Checks which of the six callbacks of useSuggestions fires for a given answer, and what happens
 * to answers that are overtaken, stopped or failed. The open helper renders the hook against a
 * test client and records each callback with its arguments in one list, so the tests compare both
 * the choice and the order. A request has to settle before the list is read, which is what isDone
 * waits for.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { useSuggestions } from './useSuggestions';

// The factory requires its module inside, because Jest hoists this call above the imports.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
beforeEach(() => void jest.spyOn(console, 'debug').mockImplementation(() => undefined));

type Found = { suggestion?: string[]; spellcheck?: string[]; top?: object[]; total?: number };

/**
 * The find function plays the server: it gets the search text, and null from it makes the request
 * fail.
 */
async function open(find: (search: string) => Found | null) {
  const { wrapper, sent } = await createTestClient({
    Autocomplete({ search }) {
      const found = find(search as string);
      if (!found) return null;
      const { suggestion = null, spellcheck = null, top = null, total = 0 } = found;
      return { autocomplete: { suggestion, spellcheck, top }, page: { meta: { total } } };
    },
  });
  const outcomes: unknown[][] = [];
  const tell =
    (name: string) =>
    (...values: unknown[]) =>
      void outcomes.push([name, ...values]);
  const { result } = renderHook(
    () => useSuggestions(tell('search'), tell('nothing'), tell('suggestions'), tell('corrections'), tell('top results'), tell('failure')),
    { wrapper },
  );
  const ask = (search: string, force?: boolean) => act(() => result.current.getSuggestions(search, force));
  const isDone = () => waitFor(() => expect(result.current.loading).toBe(false));
  return { ask, isDone, outcomes, sent, result };
}

const top = [{ id: '1' }];
const [one, two] = [['rose'], ['rose', 'nose']];

// Each row gives the answer, the outcome while typing and the outcome once submitted. A single
// correction without top results is taken as certain on submitting, so 'rosa' is searched with
// 'rose' as its correction; with two corrections, or with top results beside one, the choice stays
// with the user.
test.each<[Found, typed: unknown[], submitted: unknown[]]>([
  [{ top }, ['nothing'], ['nothing']],
  [{}, ['nothing'], ['nothing']],
  [{ suggestion: one, top, total: 3 }, ['suggestions', one, top], ['search', 'rosa']],
  [{ total: 3 }, ['search', 'rosa'], ['search', 'rosa']],
  [{ top, total: 3 }, ['top results', top], ['search', 'rosa']],
  [{ spellcheck: one }, ['corrections', one, []], ['search', 'rosa', 'rose']],
  [{ spellcheck: two }, ['corrections', two, []], ['corrections', two, []]],
  [{ spellcheck: one, top }, ['corrections', one, top], ['corrections', one, top]],
])('%j leads on while typing and once submitted', async (found, typed, submitted) => {
  const { ask, isDone, outcomes, sent } = await open(() => found);
  ask('rosa');
  await isDone();
  // What is known already needs no second request.
  ask('rosa', true);
  // The forced call settles from the kept answer at once, so nothing is awaited before this check.
  expect(outcomes).toEqual([typed, submitted]);
  expect(sent).toHaveLength(1);
});

test('only the last text counts, and a submitted one leads on though its suggestions fail', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  let isDown = false;
  const { ask, isDone, outcomes, result } = await open((search) => (isDown ? null : { suggestion: [search] }));
  ask('ro', true);
  ask('ros');
  await isDone();
  // The submitted 'ro' leaves no trace, although it was forced: 'ros' replaced it before its
  // answer came.
  expect(outcomes).toEqual([['suggestions', ['ros'], []]]);

  ask('rose', true);
  act(() => result.current.stop());
  expect(result.current.loading).toBe(false);
  isDown = true;
  ask('rose');
  await isDone();
  // Here splice also removes what it returns, so the list is back to the 'ros' outcome for the
  // next step. That 'failure' is the sole entry shows that the stopped request for 'rose' told
  // nothing.
  expect(outcomes.splice(1)).toEqual([['failure']]);
  expect(result.current.error).toBeDefined();
  ask('rose', true);
  await isDone();
  expect(outcomes.splice(1)).toEqual([['search', 'rose']]);
  expect(result.current.error).toBeUndefined();
  isDown = false;
  ask('rose', true);
  await isDone();
  expect(outcomes.slice(1)).toEqual([['search', 'rose']]);
});
