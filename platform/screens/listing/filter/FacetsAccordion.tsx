/*
 * Lays out the filter groups as an accordion in which each section holds one Facet. Groups and
 * selection come from the filter page's context, and toggles go back to it. Kept here are the
 * indexes of the open sections, which start over with each new answer, and the groups that show
 * all their values.
 */
import { type ReactElement, useState } from 'react';
import { withAccordionAnalyticsContext } from '@/platform/analytics/wrappers/accordion';
import { Separator } from '@/platform/components/elementary/Separator';
import { AccordionHeader } from '@/platform/components/sections/AccordionHeader';
import { Collapsible, type CollapsibleProps } from '@/platform/components/sections/Collapsible';
import { BFF_FACET, COLLECTIONS_FACET } from '@/platform/constants/filters';
import type { Facet as FacetGroup } from '@/platform/filters/facets';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';
import { Facet } from './Facet';
import { rootTestID, useFilterScreenContext } from './FilterScreenContext';

const testID = `${rootTestID}-accordion`;

/**
 * Looks one level down, so a group is marked even when only a child of one of its values is
 * chosen.
 */
const isAnyChosen = ({ items }: FacetGroup) =>
  Boolean(items?.some(({ active, children }) => active || children?.some((child) => child.active)));

/** The wrapper loses the type of the sections. */
const CollapsibleAE = withAccordionAnalyticsContext(Collapsible<FacetGroup>) as (props: CollapsibleProps<FacetGroup>) => ReactElement;

type Props = {
  /** Whether to report which groups are opened */
  useAE?: boolean;
};

/** The groups of filters, of which several may be open */
export function FacetsAccordion({ useAE = false }: Props) {
  const { facets, facetsData, collections, isCollection, disabled, toggleCheckbox } = useFilterScreenContext();
  const { translateIfPossible } = useTranslations();
  // Keyed by field rather than by index, so the choice stays with its group when the order of the
  // sections changes or a section is closed.
  const [expanded, setExpanded] = useState<Partial<Record<string, boolean>>>({});
  const [open, setOpen] = useOpenSections(facetsData.nextPage.meta);

  const hasCollections = Boolean(collections?.items?.length);
  // Groups without values are dropped. The collections group is dropped too if Collections already
  // lists it or the page belongs to a collection. The open indexes count within this filtered
  // array, not within facets.
  const sections = facets.filter(({ field, items }) => items?.length && !((hasCollections || isCollection) && field === COLLECTIONS_FACET));
  // The BFF_FACET group is translated by its label; any other by a key made from its field, with
  // the label passed along. The title ends up empty if no text comes back.
  const titleOf = ({ field, label }: FacetGroup) =>
    translateIfPossible(field === BFF_FACET ? label : `facets.${toKeySegment(field)}.label`, label) ?? '';

  // Both candidates exist at module level, so the component type is stable between renders. A
  // wrapper made here would remount the sections each time.
  const Sections = useAE ? CollapsibleAE : Collapsible<FacetGroup>;
  return (
    <Sections
      sections={sections}
      activeSections={open}
      onChange={setOpen}
      expandMultiple
      renderHeader={(facet, index, isActive) => (
        <AccordionHeader
          title={titleOf(facet)}
          index={index}
          isActive={isActive}
          isAnyChecked={isAnyChosen(facet)}
          renderSeparator={hasCollections && index === 0}
          testID={testID}
        />
      )}
      renderContent={(facet, index) => (
        <Facet
          facet={facet}
          onToggleChange={toggleCheckbox}
          showAll={Boolean(expanded[facet.field])}
          onShowAll={(field) => setExpanded({ ...expanded, [field]: !expanded[field] })}
          disabled={disabled}
          testID={`${testID}-section-${index}`}
        />
      )}
      renderFooter={() => <Separator />}
    />
  );
}

/** The first section is open at the start, and alone again after each answer. */
function useOpenSections(answer: object) {
  const [open, setOpen] = useState([0]);
  const [shown, setShown] = useState(answer);
  // Compares by identity, so the answer object must stay the same until a new one arrives.
  // Resetting during render, not in an effect, keeps the old indexes from being painted against
  // the new sections.
  if (shown !== answer) {
    setShown(answer);
    setOpen([0]);
  }
  return [open, setOpen] as const;
}
