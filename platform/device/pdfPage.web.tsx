/*
 * Draws pages of a PDF onto canvases, with their links laid over as anchors and their text as the
 * canvas's label. Nearness to the view mounts a page's canvas and starts `drawPage`, whose result
 * sets the true height, the links and the `End` marker. A drawn page that moves away loses its
 * canvas but keeps that result, so the pages below don't jump. A failure takes the canvas's place
 * until a retry clears it.
 */
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { findScroller } from './findScroller.web';

type Props = {
  document: PDFDocumentProxy;
  number: number;
  width: number;
  /** Height divided by width, used until the page reports its own */
  ratio: number;
  /** Called when the lower edge of the drawn page is in view, maybe more than once */
  onEnd?: () => void;
  renderFailure: (retry: () => void) => ReactElement;
  onLinkPress: (url: string) => void;
};

type Link = { url: string; place: { left: number; top: number; width: number; height: number } };
type Drawn = { ratio: number; text: string; links: Link[] };

/** A page of a document. Only those near the view are drawn, however many there are. */
export function PdfPage({ document, number, width, ratio, onEnd, renderFailure, onLinkPress }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const isNear = useIsNear(frame);
  const [drawn, setDrawn] = useState<Drawn>();
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    // After a failure nothing is drawn until the retry clears the flag, which runs this effect
    // again with a new canvas.
    if (!isNear || hasFailed) return;
    const stop = new AbortController();
    drawPage(document, number, width, canvas.current!, stop.signal).then(setDrawn, (error: unknown) => {
      // The abort itself makes a drawing reject, and a page merely scrolled away or resized must
      // not show as failed.
      if (stop.signal.aborted) return;
      console.warn(`Page ${number} can't be drawn`, error);
      setFailed(true);
    });
    return () => stop.abort();
  }, [document, number, width, isNear, hasFailed]);

  return (
    <div ref={frame} style={{ position: 'relative', width, height: Math.ceil(width * (drawn?.ratio ?? ratio)), background: 'white' }}>
      {hasFailed && renderFailure(() => setFailed(false))}
      {isNear && !hasFailed && (
        <canvas
          ref={canvas}
          role="img"
          aria-label={drawn?.text}
          style={{ display: 'block', width: '100%', height: '100%', direction: 'ltr' }}
        />
      )}
      {drawn?.links.map(({ url, place }, index) => (
        <a
          key={index}
          href={url}
          aria-label={url}
          onClick={(event) => {
            event.preventDefault();
            onLinkPress(url);
          }}
          style={{ position: 'absolute', ...place }}
        />
      ))}
      {drawn && onEnd && <End onSeen={onEnd} />}
    </div>
  );
}

/** The lower edge of a page, which tells when it comes into view */
function End({ onSeen }: { onSeen: () => void }) {
  const line = useRef<HTMLDivElement>(null);
  // The observer is set up once, and reaches the newest `onSeen` through this.
  const tell = useEffectEvent(onSeen);
  useEffect(() => {
    const observer = new IntersectionObserver((changes) => changes.at(-1)!.isIntersecting && tell());
    observer.observe(line.current!);
    return () => observer.disconnect();
  }, []);
  return <div ref={line} style={{ position: 'absolute', bottom: 0 }} />;
}

async function drawPage(document: PDFDocumentProxy, number: number, width: number, canvas: HTMLCanvasElement, signal: AbortSignal) {
  const page = await document.getPage(number);
  // The page may have left the view while it was fetched, and would be drawn for nothing.
  signal.throwIfAborted();
  const size = page.getViewport({ scale: 1 });
  const viewport = page.getViewport({ scale: width / size.width });
  // On a larger canvas, iPhones draw nothing.
  const largest = 4096 ** 2;
  // A page of 1000 by 1400 at density 3 needs 12.6 million pixels, below the limit of 16.8
  // million, and keeps its 3. At 2000 by 2800 the root of 16,777,216 / 5,600,000 lowers it to
  // about 1.73.
  const density = Math.min(window.devicePixelRatio, 3, Math.sqrt(largest / (viewport.width * viewport.height)));
  canvas.width = Math.floor(viewport.width * density);
  canvas.height = Math.floor(viewport.height * density);
  const drawing = page.render({ canvas, viewport, transform: [density, 0, 0, density, 0, 0] });
  signal.addEventListener('abort', () => drawing.cancel());
  // Waiting for the drawing too keeps `onEnd` and the links back until the page can be seen.
  const [content, notes] = await Promise.all([page.getTextContent(), page.getAnnotations(), drawing.promise]);
  const links = (notes as { url?: string; rect: number[] }[]).flatMap(({ url, rect }): Link[] => {
    if (!url) return [];
    // PDF coordinates usually grow upwards and the canvas's downwards, so the converted corners
    // can change places. Hence the smaller value is the edge, and the difference loses its sign.
    const [x1, y1] = viewport.convertToViewportPoint(rect[0]!, rect[1]!) as [number, number];
    const [x2, y2] = viewport.convertToViewportPoint(rect[2]!, rect[3]!) as [number, number];
    return [{ url, place: { left: Math.min(x1, x2), top: Math.min(y1, y2), width: Math.abs(x2 - x1), height: Math.abs(y2 - y1) } }];
  });
  const text = content.items.map((item) => ('str' in item ? item.str + (item.hasEOL ? ' ' : '') : '')).join('');
  return { ratio: size.height / size.width, text, links };
}

/** Whether something stands in view, or little more than a screen away from it */
function useIsNear(target: React.RefObject<HTMLElement | null>): boolean {
  const [isNear, setNear] = useState(false);
  useEffect(() => {
    // The margin adds the scroller's own size on each side: in a view 800 high, pages within 800
    // above or below it count as near.
    const options = { root: findScroller(target.current!, 'Y'), rootMargin: '100%' };
    const observer = new IntersectionObserver((changes) => setNear(changes.at(-1)!.isIntersecting), options);
    observer.observe(target.current!);
    return () => observer.disconnect();
  }, [target]);
  return isNear;
}
