/*
 * Assembles the verification feature from its answers, routes, situations and controls. The
 * situations are gathered from the flows themselves, so a flow exported from `./flows` brings its
 * own along. The controls find a customer by e-mail and act on their progress in one flow.
 */
import { FlowNames } from '@frontend/kyc-flows/table';
import { defineFeature } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { verificationAnswers } from './answers';
import type { FlowDefinition } from './defineFlow';
import { SUB_TYPES } from './documents';
import * as flows from './flows';
import { searchAnswers } from './searches';
import { addDocument, findFlow } from './standing';
import { readMultipartBodies, uploadAnswers, uploadSituations } from './uploads';

/**
 * Gives never for a flow without a `situations` table, so such a flow adds no key to the union.
 */
type SituationsOf<Flow> = Flow extends { situations: infer Table } ? keyof Table & string : never;

/**
 * `Object.assign` skips undefined, so flows without situations do no harm. If two flows used the
 * same key, the later text would win.
 */
const situations: Record<SituationsOf<(typeof flows)[keyof typeof flows]>, string> = Object.assign(
  {},
  ...Object.values<FlowDefinition>(flows).map((flow) => flow.situations),
);

/** Without a name, the verification of the account itself. */
interface Target {
  email: string;
  flow?: string;
}

/**
 * Refuses an unknown address before any flow is looked up.
 */
function progressOf(world: World, { email, flow = FlowNames.Intermediate }: Target) {
  const customer = customersState(world).find((one) => one.email === email);
  if (!customer) throw new Refusal('Unknown customer');
  return findFlow({ world, customer }, flow);
}

export const verification = defineFeature({
  answers: [...verificationAnswers, ...searchAnswers, ...uploadAnswers],
  routes: readMultipartBodies,
  situations: { ...situations, ...uploadSituations },
  controls: {
    /** Ends a review or a wait in the customer's favour, or skips a step. */
    passFlowStep: (world, target: Target) => progressOf(world, target).advance(),
    // Without a reason it reports `unreadable`, and it never passes on remarks.
    rejectFlowStep: (world, target: Target & { reason?: string }) =>
      progressOf(world, target).reject(target.reason ?? 'unreadable', []),
    /** Sends whatever documents the flow's step waits for. */
    sendDocuments(world, target: Target) {
      // The list is drawn up once, before the first document is added, so documents that a
      // following step needs aren't sent.
      const progress = progressOf(world, target);
      for (const type of progress.neededDocuments())
        addDocument(progress.run, type, SUB_TYPES.passport);
    },
  },
});
