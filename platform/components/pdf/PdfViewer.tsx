/*
 * Shows a PDF with its page count, and swaps the whole view for a failure notice when the document
 * can't be loaded. Two pieces of state steer it: the page count, known after loading, and the
 * failure flag. Clearing the flag mounts a new `PdfView`, which is how a retry starts over. A
 * single page that fails gets its own notice inside the document and leaves this state alone.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { PdfView } from '@/platform/device/pdfView';
import { openLink } from '@/platform/links/openLink';
import { useOpenWebPage } from '@/platform/links/useOpenWebPage';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = {
  url: string;
  /** Called once the document can be read */
  onOpen?: () => void;
  /** Called when the last page is in view, maybe more than once */
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Used for the document's margin and for its width, so both stay in step: on a phone 400 wide the
 * pages get 400 - 2 * 24 = 352.
 */
const SIDE = IS_TABLET_SCREEN ? 48 : 24;

/** A PDF document, its copy on the device first */
export function PdfViewer({ url, onOpen, onEnd, style, testID = '' }: Props) {
  const openWebPage = useOpenWebPage();
  const { f } = useTranslations();
  const { screenWidth } = useOrientationContext();
  const [pageCount, setPageCount] = useState<number>();
  const [hasFailed, setFailed] = useState(false);
  // Shared by the failure notice's button and the internet hook. While nothing has failed the flag
  // is already false, so a call changes nothing.
  const retry = () => setFailed(false);
  useInternetReachable(retry);

  // Web addresses, in upper or lower case, open through the web page hook; other schemes such as
  // `mailto:` go to `openLink`.
  const followLink = (link: string) => {
    if (/^https?:/i.test(link)) openWebPage({ url: link });
    else void openLink(link);
  };
  if (hasFailed) return <LoadFailure onRetry={retry} testID={`${testID}-failure`} />;
  return (
    <View style={style} testID={testID}>
      {pageCount !== undefined && (
        <Text type="body" style={styles.count} testID={`${testID}-page-count`}>
          {f('pages.resources.pdf.pages', { pages: pageCount })}
        </Text>
      )}
      <View style={[styles.document, commonStyles.tileShadow]}>
        <PdfView
          url={tryGetLocalURL(url).uri}
          width={Math.floor(screenWidth - 2 * SIDE)}
          loader={<Loading color="dark-content" testID={`${testID}-full-pages-loader`} />}
          onLoad={(count) => {
            setPageCount(count);
            onOpen?.();
          }}
          onEnd={onEnd}
          onError={(error) => {
            console.warn('A document can’t be shown', error);
            // The count goes too, or the old number would stand above the loader after a retry,
            // until `onLoad` reports again.
            setPageCount(undefined);
            setFailed(true);
          }}
          renderPageFailure={(retryPage) => <PageFailure onRetry={retryPage} testID={`${testID}-page-failure`} />}
          onLinkPress={followLink}
          testID={`${testID}-full-pdf-view`}
        />
      </View>
    </View>
  );
}

/**
 * A component of its own because it calls a hook, which the render callback of `PdfView` can't
 * safely do for a varying number of failed pages.
 */
function PageFailure(props: { onRetry: () => void; testID: string }) {
  useInternetReachable(props.onRetry);
  return <LoadFailure {...props} />;
}

const styles = StyleSheet.create({
  count: { marginVertical: 16, textAlign: 'center' },
  document: { marginHorizontal: SIDE },
});
