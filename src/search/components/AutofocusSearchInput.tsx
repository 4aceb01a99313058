import {
  SearchInput,
  type SearchInputProps,
  type TextInputHandle,
} from '@frontend/design-system-ui-kit-mobile';
import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useRef } from 'react';

/** Waits until its screen has slid in: a keyboard that rises meanwhile makes both stutter. */
export function AutofocusSearchInput(props: SearchInputProps) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const field = useRef<TextInputHandle>(null);
  useFocusEffect(
    useCallback(() => {
      if (navigation.getState().type !== 'stack') return undefined;
      return navigation.addListener('transitionEnd', ({ data }) => {
        if (!data.closing) field.current?.focus();
      });
    }, [navigation]),
  );
  return <SearchInput {...props} ref={field} />;
}
