import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { CommonListing } from '@/platform/components/listing/CommonListing';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import type { ListingParams } from '@/platform/constants/routeParams';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import { withCustomLanding } from '@/platform/shell/wrappers/withCustomLanding';
import { toListing } from './toListing';

/** Any list of content, as its route describes it */
export const ListingScreen = withError(
  withCustomLanding(function Listing() {
    const { f } = useTranslations();
    const navigation = useNavigation();
    const { showBack } = useLandingBackButton();
    const params = (useRoute().params ?? {}) as ListingParams;
    const list = useRef<FlatList<ExtendedEntityFragment>>(null);

    const isTab = Boolean(params.tab);
    useEffect(() => {
      if (!isTab) return;
      const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
      return navigation.getParent()?.addListener('tabPress' as never, scrollToTop);
    }, [isTab, navigation]);

    return <CommonListing {...toListing(params, f)} showBack={showBack} ref={list} />;
  }),
);
