import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** A document is due while "needed"; a reason says why an earlier upload was rejected. */
const documentVerifications = shape.record({
  verifications: shape.list(
    shape.record({ status: shape.text, reason: shape.optional(shape.text) }),
  ),
});

const kycFlow = shape.record({
  name: shape.text,
  title: shape.text,
  type: shape.oneOf<'onboarding' | 'remediation'>(),
  modality: shape.oneOf<'blocking' | 'non-blocking'>(),
  status: shape.oneOf<'blocked' | 'open' | 'pending' | 'processing' | 'completed'>(),
  next: shape.optional(
    shape.record({ document_verifications: shape.optional(documentVerifications) }),
  ),
});
export type KycFlow = TypeOf<typeof kycFlow>;

export interface KycAttributes {
  /** One bit for each MiFID product whose onboarding the customer has completed. */
  'mifid-product'?: number;
  /** Present for customers who may borrow. */
  'trade-borvik'?: unknown;
  [name: string]: unknown;
}

export interface VerificationDocuments {
  /** By tier. */
  documents_required?: Record<
    number,
    { code: string; sub_types: { key: number; requires_back: boolean }[] }[]
  >;
  documents_uploaded?: {
    id: string;
    status: 'VERIFIED' | 'REVIEW' | 'UNPROCESSED' | 'CHECK' | 'FAILED';
    sub_type_key: number;
    type_code: string;
  }[];
}

export const { getKycFlows, getKycFlowsCacheKeys, createGetKycFlowsQueryOptions, useGetKycFlows } =
  query('getKycFlows', {
    module: 'kyc',
    method: 'GET',
    route: '/kyc/flows',
    query: ['include_completed', 'preferred_asset_name'],
    select: resultOf(shape.list(kycFlow)),
  });

export const {
  getKycAttributes,
  getKycAttributesCacheKeys,
  createGetKycAttributesQueryOptions,
  useGetKycAttributes,
} = query('getKycAttributes', {
  module: 'kyc',
  method: 'GET',
  route: '/kyc/attributes',
  select: selectResult<KycAttributes>,
});

export const { getDocuments, getDocumentsCacheKeys } = operation('getDocuments', {
  module: 'documents',
  method: 'GET',
  route: '/documents',
  select: selectResult<VerificationDocuments>,
});
