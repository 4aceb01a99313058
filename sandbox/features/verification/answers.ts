/*
 * Answers the app's verification requests from the customer's standing in the sandbox world.
 * Reading, submitting and resetting all look the flow up by the id in the path, and a change is
 * followed by a fresh `describe`, so the reply shows where the customer stands afterwards.
 * Attributes, the tier table and documents are put together for each request.
 */
import { FlowNames } from '@frontend/kyc-flows/table';
import { TIER_TABLE } from '@frontend/kyc-flows/tiers';
import {
  getDocuments,
  getKycAttributes,
  getKycFlow,
  getKycFlows,
  getTierTableInfo,
  resetKycFlow,
  submitKycFlow,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asRecord, isTrue } from '../../core/input';
import { mayBorrow } from '../loans/offers';
import type { Resident } from './defineFlow';
import { documentsOf, REQUIRED_DOCUMENTS, type StoredDocument, SUB_TYPES } from './documents';
import { findFlow, flowsOf, isVerified, mifidProductsOf } from './standing';

/** A seeded customer who is verified, or under review, showed a passport before the world began. */
function uploadedBy(resident: Resident): StoredDocument[] {
  const verified = isVerified(resident);
  const sent = documentsOf(resident);
  // An identity document that the customer sent themselves wins, whatever its status, so no
  // made-up passport appears beside it.
  if (sent.some(({ type_code }) => type_code === 'Identity')) return sent;
  const isReviewed = findFlow(resident, FlowNames.Intermediate).status === 'pending';
  if (!verified && !isReviewed) return sent;
  const id = `passport-${resident.customer.username}`;
  const status = verified ? 'VERIFIED' : 'REVIEW';
  // A new array, because `sent` is the stored list itself: adding to that would turn the passport
  // into a real upload on the next call.
  return [{ id, status, type_code: 'Identity', sub_type_key: SUB_TYPES.passport }, ...sent];
}

export const verificationAnswers = [
  answer(getKycFlows, (call) =>
    flowsOf(call)
      .filter(({ step }) => step || isTrue(call.query.include_completed))
      .map((flow) => flow.describe()),
  ),
  answer(getKycFlow, (call) => findFlow(call, call.path.id).describe()),
  answer(submitKycFlow, (call) => {
    const flow = findFlow(call, call.path.id);
    flow.submit(asRecord(call.body));
    return flow.describe();
  }),
  answer(resetKycFlow, (call) => {
    const flow = findFlow(call, call.path.id);
    flow.restart();
    return flow.describe();
  }),
  answer(getKycAttributes, (call) => ({
    'mifid-product': mifidProductsOf(call),
    ...(mayBorrow(call) && { 'trade-borvik': true }),
  })),
  answer(getTierTableInfo, ({ query }) =>
    TIER_TABLE.map(({ requirements, limits }, index) => {
      // With `country=US` the row at index 1 gets `ssn` after its own fields; other rows and
      // countries stay as the table has them.
      const asksSsn = index === 1 && query.country === 'US';
      const fields = [...requirements.fields, ...(asksSsn ? ['ssn'] : [])];
      return { requirements: { ...requirements, fields }, limits };
    }),
  ),
  answer(getDocuments, (call) => ({
    documents_required: REQUIRED_DOCUMENTS,
    documents_uploaded: uploadedBy(call),
  })),
];
