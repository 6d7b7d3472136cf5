import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ResourceType } from '@/platform/content/details';
import { useTracker } from '@/platform/tracker/TrackerContext';
import type { ResourceRecord } from './ResourceContext';

/** Records once that somebody has seen a resource to its end: they scrolled there, or all of it fits the screen. */
export function useRecordView(resource: ResourceRecord | undefined, type: ResourceType) {
  const { trackView } = useTracker();
  const [pageHeight, setPageHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [isDocumentOpen, setDocumentOpen] = useState(false);
  const isRecorded = useRef(false);

  // The player records videos; and of a document that isn't there yet, nobody has seen the end.
  const canRecord = Boolean(resource?.uuid) && type !== 'video' && (type !== 'document-viewer' || isDocumentOpen);
  const record = () => {
    if (!resource?.uuid || isRecorded.current) return;
    isRecorded.current = true;
    void trackView('resource', resource.uuid, resource.brand?.id, resource.platform);
  };
  const fits = canRecord && contentHeight > 0 && contentHeight < pageHeight;
  useEffect(() => {
    if (fits) record();
  });

  const measure = (take: (height: number) => void) => (event: LayoutChangeEvent) => take(event.nativeEvent.layout.height);
  return {
    recordView: canRecord ? record : undefined,
    onPageLayout: measure(setPageHeight),
    onContentLayout: measure(setContentHeight),
    onDocumentOpen: () => setDocumentOpen(true),
  };
}
