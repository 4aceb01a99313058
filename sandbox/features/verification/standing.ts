import { FlowNames, KycAttributesData, KycTags } from '@frontend/kyc-flows/table';
import { Refusal } from '../../core/refusal';
import { isIn } from '../trade/situations';
import type { FlowDefinition, Resident } from './defineFlow';
import { documentsOf, type StoredDocument } from './documents';
import * as definitions from './flows';
import { Progress } from './progress';

// What the rest of the backend may ask of a customer's verification.

const rankOf = (flow: FlowDefinition) => (flow.name === FlowNames.Intermediate ? 0 : 1);

/** The verification of the account itself comes before any other. */
const FLOWS = Object.values<FlowDefinition>(definitions).toSorted(
  (one, other) => rankOf(one) - rankOf(other),
);

export const flowsOf = (resident: Resident): Progress[] =>
  FLOWS.flatMap((flow) => Progress.of(resident, flow) ?? []);

export function findFlow(resident: Resident, name: string | undefined): Progress {
  const progress = flowsOf(resident).find(({ flow }) => flow.name === name);
  if (!progress) throw new Refusal('Unknown flow', { status: 404 });
  return progress;
}

export const isVerified = (resident: Resident): boolean =>
  !findFlow(resident, FlowNames.Intermediate).step;

/** The one right to trade: whatever trades asks it, by whichever road. */
export const mayTrade = (resident: Resident): boolean =>
  !isIn(resident, 'tradingLocked') &&
  !flowsOf(resident).some(
    ({ flow, step }) => step && (flow.barsTrading ?? flow.modality === 'blocking'),
  );

export const isDue = (resident: Resident, name: string): boolean =>
  flowsOf(resident).some(({ flow, step }) => step && flow.name === name);

/** The fields of the profile that follow from the flows. */
export function standingOf(resident: Resident) {
  const flows = flowsOf(resident);
  const verified = isVerified(resident);
  const tags = new Set([
    ...(mayTrade(resident) ? [KycTags.Trading] : []),
    ...flows.flatMap(({ flow, step }) => (step ? step.tags : flow.grants?.tags) ?? []),
  ]);
  const coolOff = flows.find(({ step }) => step?.tags?.includes(KycTags.CoolOff));
  return {
    // The app counts the cool-off from the day of the account, and the seeded ones are years old.
    ...(coolOff && { created_time: Math.floor(coolOff.enteredAt / 1000) }),
    access: { user_kyc: [...tags].join(' ') },
    tier: verified ? 3 : 0,
    tier_bucket: verified ? 'intermediate' : 'none',
  };
}

/** The facts of the lifecycle preference that follow from the flows. */
export function lifecycleOf(resident: Resident) {
  const verified = isVerified(resident);
  return {
    current_tier: verified ? 3 : 0,
    needs_remediation: flowsOf(resident).some(
      ({ flow, step }) => step && flow.type === 'remediation',
    ),
    is_pending_verification: findFlow(resident, FlowNames.Intermediate).status === 'pending',
    can_fund_fiat: verified,
    can_fund_crypto: verified,
    can_withdraw_fiat: verified,
    can_withdraw_crypto: verified,
    can_trade: mayTrade(resident),
  };
}

export const mifidProductsOf = (resident: Resident): number =>
  flowsOf(resident)
    .filter(({ step }) => !step)
    .map(({ flow }) => KycAttributesData['mifid-status'][flow.grants?.mifidProduct ?? ''] ?? 0)
    .reduce((bits, bit) => bits | bit, 0);

/** Takes in one document, given by the sub-type of each side, for every flow that waits for it. */
export function addDocument(resident: Resident, type: string, ...subTypes: number[]): void {
  const documents = documentsOf(resident);
  const waiting = flowsOf(resident).filter((flow) => flow.neededDocuments().includes(type));
  if (waiting.length === 0) throw new Refusal('Invalid arguments', { field: 'document_type' });
  const sides = subTypes.map(
    (sub_type_key, side): StoredDocument => ({
      id: `document-${documents.length + side + 1}`,
      status: 'REVIEW',
      type_code: type,
      sub_type_key,
    }),
  );
  documents.push(...sides);
  for (const flow of waiting) flow.receive(sides);
}
