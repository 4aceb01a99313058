/*
 * Runs the first-steps reminder hook from a component that renders nothing.
 */
import { useFtueFullscreenBanner } from './useFtueFullscreenBanner';

export function Startup() {
  useFtueFullscreenBanner();
  return null;
}
