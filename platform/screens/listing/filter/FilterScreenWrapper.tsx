/*
 * Frames the filter parts in a scrolling page with a close button, a title and the footer. The
 * provider wraps the whole page, so the footer and the content read the same filter state. The
 * content passes the loading state on to the page and gives way to an error message when the
 * facets fail.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ErrorInfo } from '@/platform/components/listing/ErrorInfo';
import { usePageLoadingContext } from '@/platform/components/page/PageLoadingContext';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { FilterScreenContextProvider, rootTestID, useFilterScreenContext } from './FilterScreenContext';
import { FormFooter } from './FormFooter';

const { titleText } = platformConfigStore.platformConstants.filter['form-header'];

/** The frame of the filters of a list, with the button that applies them */
function FilterFrame({ children }: { children: ReactNode }) {
  return (
    <FilterScreenContextProvider>
      <ScrollPage
        headerType="sticky-title-header"
        headerThemeType="secondary"
        headerTitle={titleText}
        headerBackButton
        headerBackButtonIconName="Close"
        headerBottomBorder
        screenBackgroundColor={colors.whiteAbsolute}
        disableBounces
        footer={<FormFooter />}
        style={styles.content}
        testID={rootTestID}
      >
        <Content>{children}</Content>
      </ScrollPage>
    </FilterScreenContextProvider>
  );
}

export const FilterScreenWrapper = withError(FilterFrame);

/**
 * A component of its own because it reads the filter context, which FilterFrame provides and so
 * cannot read itself.
 */
function Content({ children }: { children: ReactNode }) {
  const { facetsLoading, facetsError, countAgain } = useFilterScreenContext();
  const setPageLoading = usePageLoadingContext();
  // Done in an effect because the loading state belongs to another component, which must not be
  // updated during this render.
  useEffect(() => setPageLoading(facetsLoading), [facetsLoading, setPageLoading]);
  // Only the content is replaced: the header with its close button remains, FormFooter hides
  // itself on the same error, and the retry counts again.
  if (facetsError) return <ErrorInfo errorCode={getErrorCode(facetsError)} onRetry={countAgain} testID={rootTestID} />;
  return children;
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 24 } });
