/*
 * Sets out what a vendor's component is given; every member is optional, so a component has to
 * manage without any of them.
 */
import type { Answers } from '@frontend/kyc-flows';
import type { createPlaidKycAutofillTracking } from '../plaid/autofillTracking';

export interface VendorComponentProps {
  onExit?: () => void;
  /** Rejects when the server doesn't take the answers. */
  onDone?: (answers: Answers) => Promise<void>;
  linkToken?: string;
  linkTokenLayer?: string;
  phoneNumber?: string;
  trackingPlan?: ReturnType<typeof createPlaidKycAutofillTracking>;
}
