/*
 * Builds a listing from the parameters of the current route. The parameters pass through
 * toListing, which returns the props of the listing, and the screen adds the back button and a
 * list ref. That ref goes to the tab navigation hook as well, so the hook works on the very list
 * that is rendered.
 */
import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import type { FlatList } from 'react-native';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { CommonListing } from '@/platform/components/listing/CommonListing';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import type { ListingParams } from '@/platform/constants/routeParams';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useFlatListTabNavigation } from '@/platform/shell/tab-bar/tabScroll';
import { withCustomLanding } from '@/platform/shell/wrappers/withCustomLanding';
import { toListing } from './toListing';

/** Any list of content, as its route describes it */
function Listing() {
  const { f } = useTranslations();
  const { showBack } = useLandingBackButton();
  const params = (useRoute().params ?? {}) as ListingParams;
  const list = useRef<FlatList<ExtendedEntityFragment>>(null);
  useFlatListTabNavigation(list, params.tab);
  // These two props follow the spread, so this showBack wins over one that toListing might return.
  return <CommonListing {...toListing(params, f)} showBack={showBack} ref={list} />;
}

export const ListingScreen = withError(withCustomLanding(Listing));
