/*
 * Builds the sentence in which the user picks a type and, in some builds, a brand, and then opens
 * the matching list. `useChoice` keeps each pick, `load` asks for the values that fit both, and a
 * changed pick triggers the next load. The answer flows back through `useChoice` into the tile and
 * the pickers. `go` reports the picks to analytics and hands their ids to the list page.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { useAE_LfsSort } from '@/platform/analytics/userEvents';
import { BottomSelectionDialog } from '@/platform/components/dialogs/BottomSelectionDialog';
import { PopoverPickerDialog } from '@/platform/components/dialogs/PopoverPickerDialog';
import type { SelectionItem } from '@/platform/components/dialogs/SelectionPicker';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import { FilterItems } from '@/platform/constants/filters';
import type { Page } from '@/platform/constants/routeParams';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useReloadAfterOutage } from '@/platform/utils/screenFocus';
import type { FacetsSource, LandingPageType, LookingFor } from './landings';
import { LookingTile } from './LookingTile';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
/**
 * False just for single-brand builds other than Zaq, where the sentence has no part for a brand.
 */
const asksForBrand = !isMonobrand || isZaqBrand;
const look = platformConfigStore.platformStyles['looking-tile'];
const Picker = IS_TABLET_SCREEN ? PopoverPickerDialog : BottomSelectionDialog;
const card = 'pages.lessonsLanding.sections.topFilters.card';

type Choice = { id?: string; name: string };
type Facets = readonly { id: string; name?: string | null }[] | undefined;

type Props = {
  pageType: LandingPageType;
  lookingTile: LookingFor;
  useLazyLandingFacets: FacetsSource;
  /** Whether the page below has its categories. Where it has none, it says why itself. */
  hasFacets: boolean;
  testID: string;
};

/** Asks what one looks for, and opens the list of it. The values on offer follow what is chosen already. */
export function LandingLookingTile({ pageType, lookingTile, useLazyLandingFacets, hasFacets, testID }: Props) {
  const { f } = useTranslations();
  const openPage = useOpenPage();
  const { sendAE_LessonsSortChanged } = useAnalyticsFilterEvents();
  const { sendEvent } = useAE_LfsSort();
  const { typeFacets, brandFacets, fetchFacets, loading, error } = useLazyLandingFacets(true);
  // One state for both pickers, so at most one of them is open.
  const [opened, setOpened] = useState<'type' | 'brand'>();
  const { anyTypeName, anyBrandName, typeFacetName, listPageType, redirectTo, sort_location_AE: sort_location } = lookingTile;
  const type = useChoice(typeFacets, f<string>(anyTypeName), loading);
  const brand = useChoice(brandFacets, anyBrandName ? f<string>(anyBrandName) : '', loading);

  // Sends `chosenId` and not the id on display, so a pick that is hidden because its list came
  // back empty still narrows the request. Without a pick the spread adds no key at all.
  const load = () => {
    const facets = {
      ...(type.chosenId && { [typeFacetName]: [type.chosenId] }),
      ...(brand.chosenId && { [FilterItems.Brand]: [brand.chosenId] }),
    };
    void fetchFacets({ variables: { facets } });
  };
  // Sees the latest picks without being a dependency, so the effect below doesn't run again merely
  // because `load` is a new function on each render.
  const loadForChoice = useEffectEvent(load);
  // Also makes the first load after mounting. It waits for the next frame, and the cleanup cancels
  // a request that has not started when the pick changes again or the tile goes away.
  useEffect(() => {
    const frame = requestAnimationFrame(() => loadForChoice());
    return () => cancelAnimationFrame(frame);
  }, [type.chosenId, brand.chosenId, f]);
  useReloadAfterOutage(load);
  // The page below has failed, too, and its next try is for both.
  const loadAgain = useEffectEvent(() => error && load());
  // When the page below gets its categories, the tile tries again too, but just if its own last
  // load failed.
  useEffect(() => {
    if (hasFacets) loadAgain();
  }, [hasFacets]);
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [type.current.id, brand.current.id]);

  // The tile reports the failure itself when the page below is fine and there are no values left
  // to offer. With `hasFacets` false the page does the reporting, and one message is enough.
  if (error && hasFacets && type.isEmpty && brand.isEmpty)
    return <LoadFailure title={f<string>(lookingTile.titleKey)} onRetry={load} testID={`${testID}-looking-tile-failure`} />;
  if (!typeFacets && !brandFacets && !loading) return null;

  // The entry for "any" has no id. Its name is therefore withheld from the lessons event, and the
  // list opens with `typeId` or `brandId` undefined, which means without that filter.
  const go = () => {
    if (isMonobrand) void sendEvent({ sort_type: type.current.name, sort_location });
    else
      void sendAE_LessonsSortChanged({
        sort_type: type.current.id && type.current.name,
        sort_brand: brand.current.id && brand.current.name,
      });
    const params = { pageType: listPageType, customLandingCheck: false, typeId: type.current.id, brandId: brand.current.id };
    openPage({ route: redirectTo, params } as Page);
  };
  // Turns a choice into the props of a picker, so that both pickers are wired the same way.
  const pick = (picker: typeof type) => ({
    // The picker knows its rows by their ids.
    selectionItems: picker.choices.map(({ id = 'any', name }) => ({ id, name })),
    initialIndex: picker.choices.findIndex(({ id }) => id === picker.current.id),
    onConfirm: (item?: SelectionItem) => picker.choose(item?.id),
    onClose: () => setOpened(undefined),
  });
  return (
    <>
      <View style={pageType === 'LessonLanding' && look?.wrapper}>
        <LookingTile
          titleKey={lookingTile.titleKey}
          loading={loading}
          goDisabled={type.isEmpty || Boolean(anyBrandName && brand.isEmpty)}
          applySelections={go}
          statements={[
            {
              statementText: f(`${card}.filter.about`),
              linkLabel: type.current.name,
              disabled: type.isEmpty,
              onPress: () => setOpened('type'),
            },
            // Where there are no brands to choose from, the sentence ends before them.
            ...(asksForBrand && anyBrandName
              ? [
                  {
                    statementText: f(`${card}.filter.from`),
                    linkLabel: brand.current.name,
                    disabled: brand.isEmpty,
                    onPress: () => setOpened('brand'),
                  },
                ]
              : []),
          ]}
          testID={`${testID}-looking-tile`}
        />
      </View>
      <Picker {...pick(type)} visible={opened === 'type'} testID={`${testID}-type-picker`} />
      <Picker {...pick(brand)} visible={opened === 'brand'} testID={`${testID}-brand-picker`} />
    </>
  );
}

/** A choice stays while its values load, and comes back with them. */
function useChoice(facets: Facets, anyName: string, isLoading: boolean) {
  // Keeps the name along with the id, so the label can still be drawn while the values are being
  // replaced.
  const [chosen, setChosen] = useState<Choice>();
  const any: Choice = { name: anyName };
  const isEmpty = !facets?.length;
  // A pick stays visible during a load even if the list is empty for the moment. Once the load
  // ends with an empty list, the "any" name shows instead, yet `chosen` is kept, so the pick
  // returns when a later load brings values.
  const current = chosen && !(isEmpty && !isLoading) ? chosen : any;
  const values = (facets ?? []).map(({ id, name }): Choice => ({ id, name: name ?? '' }));
  return {
    current,
    chosenId: chosen?.id,
    isEmpty,
    // Whoever has chosen can take it back.
    choices: current.id || isEmpty ? [any, ...values] : values,
    // The row for "any" arrives with the id `any`. As long as no value has that id, `find` gives
    // undefined, and this clears the pick.
    choose: (id?: string) => setChosen(values.find((value) => value.id === id)),
  };
}
