import type { TfaMethodType } from '@frontend/security-mobile';

export interface SignInParams {
  /** Called once the customer is in. */
  onSuccessfulLogin?: () => void;
}

export interface SignInTfaParams extends SignInParams {
  tfaMethod: TfaMethodType;
  tfaMethodId: string;
  noClose?: boolean;
}
