/*
 * Renders views that the configuration supplies by name, and shows nothing but reports the gap
 * when one is absent.
 */
import { useEffect } from 'react';
import { captureMissingOnboardingComponent, config } from '../../config';

function Configured({ name }: { name: 'cameraSwitch' | 'noCameraPermissionsView' }) {
  const Component = config[name];
  // Reporting in an effect keeps rendering pure and avoids a report on each render.
  useEffect(() => {
    if (!Component) captureMissingOnboardingComponent(name);
  }, [Component, name]);
  return Component ? <Component /> : null;
}

export const NoCameraPermissionsView = () => <Configured name="noCameraPermissionsView" />;

export const SwitchCameraIcon = () => <Configured name="cameraSwitch" />;
