import { type ReactElement, useRef } from 'react';
import { View } from 'react-native';
import { useTypedKeys } from './useTypedKeys';

interface Pressed {
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
}

/** Around the main button of a form whose keypad does the typing: a real keyboard's Enter presses it too. */
export function PressedByEnter({ children }: { children: ReactElement<Pressed> }) {
  const frame = useRef<View>(null);
  const { disabled, loading, onPress } = children.props;
  useTypedKeys(frame, (key) => {
    if (key !== 'Enter' || disabled || loading) return false;
    onPress?.();
    return true;
  });
  return <View ref={frame}>{children}</View>;
}
