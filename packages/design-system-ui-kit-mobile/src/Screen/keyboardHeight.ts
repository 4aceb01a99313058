import { useKeyboardState } from 'react-native-keyboard-controller';

export const useKeyboardHeight = (): number => useKeyboardState((state) => state.height);
