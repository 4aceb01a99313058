import { isPrimitive, type Selector, trackSelector } from '@legendapp/state';
import { useState, useSyncExternalStore } from 'react';

/** Follows whatever the selector has read last, which may be something else after each render. */
function createObserver<Value>() {
  let selector: Selector<Value>;
  let shown: Value;
  let version = 0;
  let stop: (() => void) | undefined;
  let renderAnew: (() => void) | undefined;

  const read = (): Value => {
    stop?.();
    const { value, dispose } = trackSelector(selector, update);
    stop = dispose;
    return value;
  };
  function update({ value }: { value: unknown }) {
    const next = read();
    // An object of an observable is changed in place, and is then what is told here.
    if (next === shown && (isPrimitive(next) || next !== value)) return;
    version += 1;
    renderAnew?.();
  }
  return {
    read(latest: Selector<Value>): Value {
      selector = latest;
      shown = read();
      return shown;
    },
    getVersion: () => version,
    subscribe(onChange: () => void) {
      renderAnew = onChange;
      // A hidden tab unsubscribes. What it missed meanwhile shows as it comes back.
      if (!stop) version += 1;
      return () => {
        stop?.();
        stop = undefined;
      };
    },
  };
}

/**
 * What an observable holds; the screen renders again when it changes. The library's own hook stays
 * silent for good once its tab was hidden, and would bring 10 kB to the start.
 */
export function useObserved<Value>(selector: Selector<Value>): Value {
  'use no memo'; // It has to be read in every render.
  const [{ read, subscribe, getVersion }] = useState(createObserver<Value>);
  const value = read(selector);
  useSyncExternalStore(subscribe, getVersion, getVersion);
  return value;
}
