/*
 * Merges the two authenticator setup events into the global `AnalyticsEvents` interface.
 */
import type { UserFlow } from '../two-factor/authenticator/registration';

declare global {
  interface AnalyticsEvents {
    authenticatorSetupStarted: { userFlow: UserFlow; slot: string };
    authenticatorSetupCompleted: { userFlow: UserFlow; slot: string };
  }
}
