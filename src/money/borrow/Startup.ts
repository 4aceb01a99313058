/*
 * Runs the margin call trigger for as long as it is mounted, and draws nothing.
 */
import { useMarginCallStartupTrigger } from './useMarginCallStartupTrigger';

export function Startup() {
  useMarginCallStartupTrigger();
  return null;
}
