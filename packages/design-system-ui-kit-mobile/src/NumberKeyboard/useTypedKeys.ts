import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Hears a real keyboard while the keypad is in front; `onKey` says whether it took the key. */
export function useTypedKeys(
  _keypad: RefObject<View | null>,
  _onKey: (key: string) => boolean,
  _onPaste?: (text: string) => void,
): void {}
