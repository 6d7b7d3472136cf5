import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { PdfPage } from './pdfPage.web';
import type { PdfViewProps } from './pdfView';
import { restartIfReplaced } from './restart.web';

export type { PdfViewProps } from './pdfView';

type Shown = { document: PDFDocumentProxy; ratio: number };

async function importReader() {
  try {
    return await import('pdfjs-dist/legacy/build/pdf.mjs');
  } catch (error) {
    await restartIfReplaced();
    throw error;
  }
}

/** Reads a document in a thread of its own. The reader is large, and comes with the first document. */
async function readPdf(url: string) {
  const { getDocument, PDFWorker } = await importReader();
  const thread = new Worker(new URL('./pdfThread', window.location.href));
  const task = getDocument({ url, worker: PDFWorker.create({ port: thread }) });
  const close = () => void task.destroy().finally(() => thread.terminate());
  try {
    const document = await task.promise;
    const { width, height } = (await document.getPage(1)).getViewport({ scale: 1 });
    return { document, ratio: height / width, close };
  } catch (error) {
    close();
    throw error;
  }
}

/** A document with its pages one below the other */
export function PdfView({ url, width, onLoad, onEnd, onError, renderPageFailure, onLinkPress, loader, testID }: PdfViewProps) {
  const [shown, setShown] = useState<Shown>();
  const tellLoad = useEffectEvent(onLoad);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    let isCurrent = true;
    const reading = readPdf(url);
    reading.then(
      (pdf) => {
        if (!isCurrent) return;
        setShown(pdf);
        tellLoad(pdf.document.numPages);
      },
      (error: unknown) => isCurrent && tellError(error),
    );
    return () => {
      isCurrent = false;
      setShown(undefined);
      reading.then(
        ({ close }) => close(),
        () => undefined,
      );
    };
  }, [url]);

  if (!shown) return <View style={{ width, height: 300, marginTop: 40 }}>{loader}</View>;
  const { numPages } = shown.document;
  return (
    <View style={{ width, gap: 10 }} testID={testID}>
      {Array.from({ length: numPages }, (_, index) => (
        <PdfPage
          key={index}
          {...shown}
          number={index + 1}
          width={width}
          onEnd={index + 1 === numPages ? onEnd : undefined}
          renderFailure={renderPageFailure}
          onLinkPress={onLinkPress}
        />
      ))}
    </View>
  );
}
