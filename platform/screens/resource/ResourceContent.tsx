import { StyleSheet, View } from 'react-native';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { Image } from '@/platform/components/elementary/Image';
import { Separator } from '@/platform/components/elementary/Separator';
import { PdfViewer } from '@/platform/components/pdf/PdfViewer';
import { useOpenDocument } from '@/platform/components/pdf/useOpenDocument';
import { VideoPreview } from '@/platform/components/video/VideoPreview';
import { platformConfigStore } from '@/platform/config/store';
import { getPreviewBff } from '@/platform/offline/media';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { AboutFile } from './AboutFile';
import { Intro } from './Intro';
import { type ResourceRecord, rootTestID, TEXT_MARGIN, useResourceContext, useSidePadding } from './ResourceContext';

const { align } = platformConfigStore.platformConstants['resource-details'];

/** The resource itself, or what leads to it */
export function ResourceContent() {
  const { resource, resourceType } = useResourceContext();
  switch (resourceType) {
    case 'image':
      return (
        <>
          <Intro data={resource} />
          <Picture uri={resource.resource?.[0]?.image?.style?.lg} name="image" />
        </>
      );
    case 'video':
      return <VideoContent />;
    case 'document-viewer':
      return <InlineDocument />;
    default:
      return <OutsideDocument />;
  }
}

function usePictureSize(margin: number) {
  const { screenWidth, screenHeight } = useOrientationContext();
  const width = screenWidth - 2 * margin;
  // In a wide window it would reach far below the edge.
  return { width, height: Math.round(Math.min(width * 0.78, screenHeight * 0.6)), marginHorizontal: margin };
}

function Picture({ uri, name, margin = 0 }: { uri?: string | null; name: string; margin?: number }) {
  const size = usePictureSize(useSidePadding(0) + margin);
  if (!uri) return null;
  return <Image uri={uri} style={[size, { resizeMode: 'contain' }]} testID={`${rootTestID}-${name}`} />;
}

function VideoContent() {
  const { resource } = useResourceContext();
  const size = usePictureSize(useSidePadding(0));
  const video = resource.resource?.[0]?.video;
  if (!video) return null;
  const { poster, ...playable } = video;
  return (
    <>
      <Intro data={resource} />
      <VideoPreview
        previewUri={poster?.style?.lg}
        video={{ ...playable, audioOnly: resource.materials?.name === 'Audio' }}
        uuid={resource.uuid}
        screenType="resource"
        brandId={resource.brand?.id}
        platform={resource.platform}
        style={size}
        testID={`${rootTestID}-video`}
      />
    </>
  );
}

function useOpenResource({ resource }: ResourceRecord) {
  const openDocument = useOpenDocument();
  const url = resource?.[0]?.document?.url;
  return url ? () => openDocument(url) : undefined;
}

function InlineDocument() {
  const { resource, onDocumentOpen } = useResourceContext();
  const { isInternetReachable } = useInternetContext();
  const { sendAE_PDFViewed } = useAnalyticsInteractionEvents();
  const open = useOpenResource(resource);
  const { id, name, category, brand, preview } = resource;
  const url = resource.resource?.[0]?.document?.url;
  const reportOpen = () => {
    onDocumentOpen();
    void sendAE_PDFViewed({
      pdf_id: id,
      pdf_name: name ?? undefined,
      pdf_category: category?.sourceName || undefined,
      pdf_brand: brand?.name ?? undefined,
    });
  };
  return (
    <>
      <Intro data={resource} align={align['document-viewer']} onDownload={open} offline={!isInternetReachable} />
      <Picture uri={getPreviewBff(preview)?.style?.lg} name="image" />
      {!!url && <PdfViewer url={url} onOpen={reportOpen} testID={`${rootTestID}-pdf`} />}
    </>
  );
}

function OutsideDocument() {
  const { resource } = useResourceContext();
  return (
    <>
      <Intro data={resource} align={align.document} onDownload={useOpenResource(resource)} />
      <Picture uri={getPreviewBff(resource.preview)?.style?.lg} name="image" margin={TEXT_MARGIN} />
      {!!resource.resource?.[0]?.document?.url && <AboutFile data={resource} />}
      <View style={styles.end}>
        <Separator />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ end: { marginHorizontal: TEXT_MARGIN, marginBottom: 64 } });
