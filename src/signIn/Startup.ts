/*
 * Runs the session-sharing hook in a component that renders nothing.
 */
import { useSessionSharing } from '@frontend/security-mobile';

export function Startup() {
  useSessionSharing();
  return null;
}
