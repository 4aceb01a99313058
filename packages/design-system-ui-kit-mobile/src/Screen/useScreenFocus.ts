import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone moves its screen reader to a new screen by itself. */
export function useScreenFocus(_screen: RefObject<View | null>): void {}
