/*
 * Shows the trends listing: a fixed page type goes through toListing, the mapping that the general
 * listing applies to its route, and no route parameters are read.
 */
import { PageType } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { CommonListing } from '@/platform/components/listing/CommonListing';
import { useTranslations } from '@/platform/translations/useTranslations';
import { toListing } from './toListing';

function TrendsList() {
  const { f } = useTranslations();
  return <CommonListing {...toListing({ pageType: PageType.TrendsListing }, f)} />;
}

export const TrendsListScreen = withError(TrendsList);
