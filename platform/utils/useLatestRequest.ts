import { useEffect, useRef, useState } from 'react';
import { defer, finalize, first, type ObservableInput, type Subscription } from 'rxjs';
import { useInternetReachable } from './InternetContext';

type State<Activity> = { activity?: Activity; error?: unknown; isPartMissing?: boolean };

/** Takes an answer, and says so where a part of it is missing. */
type Take<Answer> = (answer: Answer) => boolean | void;

/**
 * Asks for what a page shows, one request at a time. Only the answer to the latest counts. A request that fails changes nothing
 * that is on show: the same is asked for again by `retry`, and by itself once the app is in front and online.
 */
export function useLatestRequest<Activity extends string = 'loading'>(start?: Activity, complaint = 'A part of a page is not loaded') {
  const [state, setState] = useState<State<Activity>>({ activity: start });
  const latest = useRef<{ again: (isForPart?: boolean) => Promise<void>; request?: Subscription }>(undefined);
  useEffect(() => () => latest.current?.request?.unsubscribe(), []);

  function ask<Answer>(activity: Activity, load: () => ObservableInput<Answer>, take?: Take<Answer>, isForPart = false): Promise<void> {
    latest.current?.request?.unsubscribe();
    // Nobody waits for a part: all else is there.
    const partMissing = isForPart ? { isPartMissing: true } : undefined;
    setState(partMissing ?? { activity });
    return new Promise((resolve) => {
      const own: typeof latest.current = { again: (forPart) => ask(activity, load, take, forPart) };
      latest.current = own;
      own.request = defer(load)
        .pipe(first(), finalize(resolve))
        .subscribe({
          next: (answer) => setState({ isPartMissing: take?.(answer) === true }),
          error: (error: unknown) => {
            console.warn(complaint, error);
            setState(partMissing ?? { error });
          },
        });
    });
  }

  /** Whoever asked last no longer wants to know. */
  const stop = () => {
    latest.current?.request?.unsubscribe();
    latest.current = undefined;
    setState({});
  };
  const retry = () => latest.current?.again(state.isPartMissing);
  const isRetried = Boolean(state.error || state.isPartMissing);
  useInternetReachable(() => {
    if (isRetried) void retry();
  });

  return {
    /** What is being asked for, if anything */
    activity: state.activity,
    error: state.error,
    /** Whether the same is asked for again by itself, as it failed or lacks a part */
    isRetried,
    ask,
    stop,
    retry,
  };
}
