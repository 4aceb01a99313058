import type { ViewProps } from 'react-native';

/** Lets those who cannot drag use a control that a plain tap must not set off. */
export const activationProps = (activate: () => void): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: activate,
  role: 'button',
});
