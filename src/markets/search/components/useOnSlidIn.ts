import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';

/** Each time that the screen has come to rest in a stack. `onSlidIn` must keep its identity. */
export function useOnSlidIn(onSlidIn: () => void): void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  useFocusEffect(
    useCallback(() => {
      if (navigation.getState().type !== 'stack') return undefined;
      return navigation.addListener('transitionEnd', ({ data }) => {
        if (!data.closing) onSlidIn();
      });
    }, [navigation, onSlidIn]),
  );
}
