import { useIsDarkTheme, withOpacity } from '@frontend/design-system-core';
import { GradientView, useScreenBackgroundColor } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';

const LOCATIONS = [0, 0.95];

/** Fills what holds it. Both designs draw this one gradient, with the risk warning or without. */
export function NavBarBackground() {
  const top = useIsDarkTheme() ? 'rgba(0, 0, 0, 1)' : 'rgba(255, 255, 255, 1)';
  const bottom = withOpacity(useScreenBackgroundColor(), 0.8);
  return (
    <GradientView colors={[top, bottom]} locations={LOCATIONS} style={StyleSheet.absoluteFill} />
  );
}

export {
  NavBarBackground as LegacyNavBarBackgroundBase,
  NavBarBackground as RevampedNavBarBackgroundBase,
  NavBarBackground as NavBarBackgroundWithGBDisclaimer,
};
