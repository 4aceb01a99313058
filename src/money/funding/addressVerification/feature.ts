import type { CodeProblem, TfaMethodType, TfaOption } from '@frontend/security-mobile';
import type { CallbackParam } from '../../../base/navigation';
import { defineFeature, modal, sheet } from '../../../base/registry';

export interface AddressProof {
  otp: string;
  otp_id: string;
}

interface TfaViewParams {
  tfaMethod: TfaMethodType;
  tfaMethodId: string;
  /** These stay when the list hands over another method. */
  tfaOptions?: readonly TfaOption[];
  onProof?: CallbackParam<[proof: AddressProof]>;
  /** Why the proof before this one was refused, and of which method that was. */
  refused?: { id: string; problem: CodeProblem };
}

export const routes = {
  root: {
    AddressVerificationOneFundingTfaView: modal<TfaViewParams>(),
    AddressVerificationOneFundingTfaListPanel: sheet<{
      tfaMethodId: string;
      tfaOptions: readonly TfaOption[];
    }>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
