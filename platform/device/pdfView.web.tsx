/*
 * Shows a whole PDF in the browser as a column of `PdfPage`s. `readPdf` starts a thread for each
 * document, opens it there, and hands back the document, its first page's ratio and a `close` that
 * ends both. When `url` changes or the view goes away, the old reading is closed, even one still
 * under way.
 */
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { PdfPage } from './pdfPage.web';
import type { PdfViewProps } from './pdfView';
import { importReader, startThread } from './pdfReader.web';

export type { PdfViewProps } from './pdfView';

type Shown = { document: PDFDocumentProxy; ratio: number };

async function readPdf(url: string) {
  const { getDocument, PDFWorker } = await importReader();
  const thread = startThread();
  const task = getDocument({ url, worker: PDFWorker.create({ port: thread }) });
  const close = () => void task.destroy().finally(() => thread.terminate());
  try {
    const document = await task.promise;
    // The first page's ratio serves each page until that page is drawn and knows its own.
    const { width, height } = (await document.getPage(1)).getViewport({ scale: 1 });
    return { document, ratio: height / width, close };
  } catch (error) {
    // The caller gets no `close` from a failed reading, so the thread has to be ended here.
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
      // Closing waits for a reading still under way. One that failed has closed itself, and its
      // error is dropped here because the first handler has dealt with it.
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
