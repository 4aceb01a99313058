import type { TfaMethodType } from '@frontend/security-mobile';

export interface SignInParams {
  /** As it was typed on the way here. */
  username?: string;
  /** Called once the customer is in. */
  onSuccessfulLogin?: () => void;
}

export interface SignInTfaParams extends SignInParams {
  tfaMethod: TfaMethodType;
  tfaMethodId: string;
  noClose?: boolean;
}
