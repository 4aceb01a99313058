import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

/** For a screen with a keypad of its own, which the last screen's keyboard would cover. */
export function useCloseNativeKeyboard(): void {
  useEffect(() => Keyboard.dismiss(), []);
}

/** Gives an input its focus back when the customer returns to a screen on which it had it. */
export function useOpenKeyboardOnScreenForeground<Input extends { focus(): void }>() {
  const navigation = useNavigation();
  const inputRef = useRef<Input>(null);
  const hadFocus = useRef(false);
  // Leaving the screen blurs the input too, and that must not count.
  const record = (hasFocus: boolean) => {
    if (navigation.isFocused()) hadFocus.current = hasFocus;
  };

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => hadFocus.current && inputRef.current?.focus(), 0);
      return () => clearTimeout(timer);
    }, []),
  );
  return { inputRef, onFocus: () => record(true), onBlur: () => record(false) };
}
