import type { ExtendedEntityTeaser } from '../../platform/api/generated/schema.ts';
import type { Content, Learner } from './index.ts';
import type { Item, Terms } from './items.ts';
import type { Entry } from './listing.ts';
import { progressOf, teaserFor } from './progress.ts';
import type { Term } from './terms.ts';

/** Content in the form that `list` takes, each answered by what `show` makes of it. */
export const entriesOf = <Kind extends Item, Value>(
  { withheld }: Content,
  items: Kind[],
  show: (item: Kind) => Value,
  moreTerms?: (item: Kind) => Terms,
): Entry<Value>[] =>
  items.map((item) => ({
    value: show(item),
    title: item.teaser.name,
    created: item.created,
    date: item.teaser.date?.start,
    terms: moreTerms ? { ...item.terms, ...moreTerms(item) } : item.terms,
    isWithheld: withheld.has(item.teaser.uuid),
  }));

export const teaserEntries = (content: Content, learner: Learner, items: Item[], moreTerms?: (item: Item) => Terms) =>
  entriesOf(content, items, (item): ExtendedEntityTeaser => teaserFor(learner, item), moreTerms);

/** Lessons by how far a person has come; the ids are those that the app sends. */
export const lessonStatuses: Term[] = [
  { id: 'inProgress', name: 'In progress', translationKey: 'facets.lessonStatus.inProgress' },
  { id: 'completed', name: 'Completed', translationKey: 'facets.lessonStatus.completed' },
  { id: 'excludeAll', name: 'Not started', translationKey: 'facets.lessonStatus.excludeAll' },
];

/** The home page has a name of its own for lessons that wait. */
const notStarted: Term = { id: 'notStarted', name: 'Not started' };

export function statusOf(learner: Learner, item: Item): Terms {
  const [inProgress, completed, excludeAll] = lessonStatuses as [Term, Term, Term];
  const terms = { InProgress: [inProgress], Completed: [completed], NotStarted: [excludeAll, notStarted] };
  return { BFF_FACET: terms[progressOf(learner, item).status] };
}

/** Content that goes with a piece of content: first what shares its brand and its subject, then what shares one of them. */
export function related(learner: Learner, to: Item, candidates: Item[]): ExtendedEntityTeaser[] {
  const shares = (item: Item, field: keyof Terms) =>
    Number(item.terms[field]?.some(({ id }) => to.terms[field]?.some((term) => term.id === id)) ?? false);
  const closeness = (item: Item) =>
    2 * shares(item, 'brand') + shares(item, 'topics') + shares(item, 'productCategory') + shares(item, 'collection');
  return candidates
    .filter((item) => item !== to && closeness(item) > 0)
    .toSorted((one, other) => closeness(other) - closeness(one))
    .slice(0, 6)
    .map((item) => teaserFor(learner, item));
}
