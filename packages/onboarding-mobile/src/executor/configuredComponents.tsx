/*
 * Renders the app's configured panel image, or nothing without one.
 */
import { config } from '../config';

export const DefaultPanelImage = () => null;

export function PanelImage(props: object) {
  const Image = config.panelImage ?? DefaultPanelImage;
  return <Image {...props} />;
}
