import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasJustTouchedPage } from '@/platform/device/userInput';
import { filmListeners, hasOpenPage, inactivityListeners } from '@/platform/utils/appEvents';

/** Milliseconds */
const INACTIVITY_PERIOD = 15 * 60_000;
const CHECK_PERIOD = 2_000;

function createWatch() {
  let lastCheck = Date.now();
  let absence = 0;
  let isReported = false;
  const restart = () => {
    absence = 0;
    isReported = false;
  };
  const check = () => {
    const now = Date.now();
    // Lessons have long texts and films, and a browser tells of no scrolling there.
    absence += (now - lastCheck) / (hasOpenPage() ? 2 : 1);
    lastCheck = now;
    if (!isReported && absence >= INACTIVITY_PERIOD) {
      isReported = true;
      inactivityListeners.notify();
    } else if (hasJustTouchedPage()) restart();
  };
  return {
    check,
    noteInput: () => {
      // Timers rest while the device sleeps: the next person's first touch, or the film that goes on, may come before the signal.
      check();
      restart();
      return false;
    },
  };
}

/** Tells the `inactivityListeners` when nobody has touched the app for a while. */
export function InactivityTimeout({ children }: { children: ReactNode }) {
  const [{ check, noteInput }] = useState(createWatch);
  useEffect(() => {
    const timer = setInterval(check, CHECK_PERIOD);
    return () => clearInterval(timer);
  }, [check]);
  useEffect(() => filmListeners.add(noteInput), [noteInput]);
  return (
    <View
      style={styles.app}
      onStartShouldSetResponderCapture={noteInput}
      onMoveShouldSetResponderCapture={noteInput}
      onKeyDownCapture={noteInput}
      // In browsers, the mouse's wheel is no touch.
      {...{ onWheel: noteInput }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
