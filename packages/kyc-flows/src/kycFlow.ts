/*
 * Ranks and inspects KYC flows, and passes the flow types on to importers. Sorting compares type
 * first, then modality, then status, with the lower number of each table in front, and the active
 * remediation flow is simply the head of that order. The remaining helpers read one flow, or find
 * its namesake in a newer list, and give false, null or an empty list where data is absent.
 */
import type {
  KycFlow,
  KycFlowModality,
  KycFlowStatus,
  KycFlowType,
  KycUserAction,
} from '@frontend/zweb-internal-handlers';
import { replaceEqualDeep } from '@tanstack/react-query';

export type {
  DocumentRejection,
  DocumentVerification,
  KycAnswers,
  KycDataSchema,
  KycFlow,
  KycFlowContext,
  KycFlowModality,
  KycFlowStatus,
  KycFlowType,
  KycUserAction,
  UiSchemaVariants,
} from '@frontend/zweb-internal-handlers';

type MaybeFlow = KycFlow | null | undefined;

export const flowHasDataSchema = ({ next }: KycFlow): boolean =>
  Object.keys(next?.data_schema?.properties ?? {}).length > 0;

export const isFlowToCollectDocs = ({ title }: Pick<KycFlow, 'title'>): boolean =>
  title.endsWith('_docs');

export const isFlowViewable = (flow: MaybeFlow): boolean =>
  !!flow && (flowHasDataSchema(flow) || isFlowToCollectDocs(flow));

export const getUpdatedFlow = (flow: MaybeFlow, flows: readonly KycFlow[] | null | undefined) =>
  (flow?.name && flows?.find(({ name }) => name === flow.name)) || null;

export const flowHasUserAction = (flow: KycFlow, action: KycUserAction): boolean =>
  flow.next?.user_action === action;

/**
 * `replaceEqualDeep` hands back its first argument when both are deeply equal, so the identity
 * test amounts to a deep comparison. Null and undefined count as different.
 */
export const flowEquality = (a: MaybeFlow, b: MaybeFlow): boolean => replaceEqualDeep(a, b) === a;

export const isFlowDue = ({ status }: KycFlow): boolean => status !== 'completed';

export const getDueDocuments = ({ next }: KycFlow) =>
  next?.document_verifications?.verifications.filter(({ status }) => status === 'needed') ?? [];

const typePrecedence: Record<KycFlowType, number> = { remediation: 0, onboarding: 1 };

export const modalityPrecedence: Record<KycFlowModality, number> = {
  blocking: 0,
  'non-blocking': 1,
};

export const statusPrecedence: Record<KycFlowStatus, number> = {
  blocked: 0,
  open: 1,
  pending: 2,
  processing: 3,
  completed: 4,
};

const orderOf = ({ modality }: KycFlow) => (modality ? modalityPrecedence[modality] : Number.NaN);

function compareFlows(a: KycFlow, b: KycFlow): number {
  // Two onboarding flows give 1 - 1 = 0 and keep their given order, whatever their modality and
  // status.
  if (a.type === 'onboarding' || b.type === 'onboarding')
    return typePrecedence[a.type] - typePrecedence[b.type];
  // Status decides only within one modality, so a completed blocking flow still precedes an open
  // non-blocking one (0 - 1 = -1). If just one flow has a modality, the next line gives NaN, which
  // `sortFlows` turns into 0.
  if (a.modality === b.modality) return statusPrecedence[a.status] - statusPrecedence[b.status];
  return orderOf(a) - orderOf(b);
}

/** In the order in which they are worked off. A value that the tables lack decides nothing. */
export const sortFlows = (flows: readonly KycFlow[]): KycFlow[] =>
  [...flows].sort((a, b) => compareFlows(a, b) || 0);

export const getActiveRemediationFlow = (flows: readonly KycFlow[]): KycFlow | null =>
  sortFlows(flows.filter(({ type }) => type === 'remediation'))[0] ?? null;
