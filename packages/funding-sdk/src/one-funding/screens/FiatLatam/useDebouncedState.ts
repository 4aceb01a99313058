import { useMemo, useState } from 'react';
import { debounceAsync } from '../../../core/utils/debounceAsync';

/** Text that is stored, without the blanks around it, once no more has come for a moment. */
export function useDebouncedState(initial = '', delayMs = 50) {
  const [text, setText] = useState(initial);
  const setDebounced = useMemo(
    () => debounceAsync(async (next: string) => setText(next.trim()), delayMs),
    [delayMs],
  );
  return [text, setDebounced] as const;
}
