import type { CodeProblem, StepUpSuccessAction, TfaMethodType } from '@frontend/security-mobile';
import type { CallbackParam } from '../../../base/navigation';

/** Of a route that comes back from a step-up. */
export interface GuardedParams {
  stepUpTokenSuccessAction?: StepUpSuccessAction;
}

export interface StepUpRequest {
  stepUpScope: string;
  /** The route that asked, with its parameters of that moment. */
  onSuccessRedirection?: {
    name: string;
    params?: object;
    stepUpTokenSuccessAction: StepUpSuccessAction;
  };
}

export interface StepUpParams extends StepUpRequest {
  /** For a caller that waits for the token, in place of a redirection. */
  onToken?: CallbackParam<[stepUpToken: string]>;
  /** These two once the customer has picked another method. */
  tfaMethod?: TfaMethodType;
  id?: string;
}

export interface OtherMethodsParams extends StepUpRequest {
  currentMethod: TfaMethodType;
  tfaMethodId: string;
}

export interface SlotCodeParams {
  slot: 'funds' | 'trade';
  method: TfaMethodType;
  /** Why the code before this one was refused. */
  problem?: CodeProblem;
  onCode: CallbackParam<[code: string]>;
}
