import { useState } from 'react';
import { type DerivedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Renders the caller again with each change: for values that change seldom. */
export function useSharedValueState<Value>(shared: DerivedValue<Value>): Value {
  const [value, setValue] = useState(() => shared.get());
  useAnimatedReaction(
    () => shared.get(),
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setValue, current);
    },
    [shared],
  );
  return value;
}
