import type { ViewProps } from 'react-native';

/** A drawing is a picture with a text, or nothing that a screen reader has to stop at. */
export const chartAccessibility = (accessibilityLabel: string | undefined): ViewProps =>
  accessibilityLabel
    ? { accessible: true, accessibilityRole: 'image', accessibilityLabel }
    : { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' };
