import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, TextProps } from 'react-native';

/** A text that can be pressed is a link, and the keyboard reaches and follows it. */
export function pressableTextProps({ onPress, accessibilityRole = 'link' }: TextProps): TextProps {
  if (!onPress) return {};
  const keyboardProps = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') onPress(event as unknown as GestureResponderEvent);
    },
  };
  return { accessibilityRole, ...keyboardProps };
}
