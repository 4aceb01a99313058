import {
  SearchInput,
  type SearchInputProps,
  type TextInputHandle,
} from '@frontend/design-system-ui-kit-mobile';
import { useCallback, useRef } from 'react';
import { useOnSlidIn } from './useOnSlidIn';

/** Waits until its screen has slid in: a keyboard that rises meanwhile makes both stutter. */
export function AutofocusSearchInput(props: SearchInputProps) {
  const field = useRef<TextInputHandle>(null);
  useOnSlidIn(useCallback(() => field.current?.focus(), []));
  return <SearchInput {...props} ref={field} />;
}
