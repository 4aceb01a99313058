import { useState } from 'react';
import { type DerivedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A copy for rendering of a value of the UI thread. Only for values that seldom change. */
export function useMirrored<Value>(source: DerivedValue<Value>, initial: Value): Value {
  const [copy, setCopy] = useState(initial);
  useAnimatedReaction(
    () => source.get(),
    (value, previous) => {
      if (value !== previous) scheduleOnRN(setCopy, value);
    },
  );
  return copy;
}
