import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones, `accessibilityViewIsModal` or `BelowOverlays` keeps the screen reader inside. */
export function useFocusTrap(_frame: RefObject<View | null>) {}
