import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface KycFlow {
  name: string;
  title: string;
  type: 'onboarding' | 'remediation';
  modality: 'blocking' | 'non-blocking';
  status: 'blocked' | 'open' | 'pending' | 'processing' | 'completed';
  next?: {
    document_verifications?: {
      /** A document is due while "needed"; a reason says why an earlier upload was rejected. */
      verifications: { status: string; reason?: string }[];
    };
  };
}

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
    select: selectResult<KycFlow[]>,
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
