import { useEffect, useEffectEvent, useRef } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { type HostInstance, Platform } from 'react-native';
import { useScrollIntoView } from '@/platform/components/page/ScrollIntoView';
import type { ErrorAnchorListener } from './ErrorAnchor';

/** Brings the topmost wrong field into view when the form is sent, and in browsers gives it the focus, which tells its error. The fields take the returned function as `onRef`. */
export function useErrorAnchors<Values extends FieldValues>({ formState: { submitCount } }: UseFormReturn<Values>): ErrorAnchorListener {
  const anchors = useRef(new Map<string, HostInstance>());
  const scrollIntoView = useScrollIntoView();

  const showFirst = useEffectEvent(() => {
    const [first] = [...anchors.current.values()].sort((a, b) => (follows(a, b) ? 1 : -1));
    if (!first) return;
    scrollIntoView(first);
    if (Platform.OS !== 'web') return;
    const place = first as unknown as HTMLElement;
    (place.querySelector<HTMLElement>('input, textarea') ?? place.querySelector<HTMLElement>('button, [role=checkbox]'))?.focus({
      preventScroll: true,
    });
  });
  useEffect(() => {
    if (submitCount > 0) showFirst();
  }, [submitCount]);

  return (name, view) => {
    if (view) anchors.current.set(name, view);
    else anchors.current.delete(name);
  };
}

const follows = (a: HostInstance, b: HostInstance): boolean => Boolean(b.compareDocumentPosition(a) & 4);
