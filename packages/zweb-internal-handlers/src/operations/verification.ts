import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface KycFlow {
  name: string;
  title: string;
  type: 'onboarding' | 'remediation';
  modality: 'blocking' | 'non-blocking';
  status: 'blocked' | 'open' | 'pending' | 'processing' | 'completed';
  next: unknown;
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
  select: selectResult<Record<string, unknown>>,
});

export const { getDocuments, getDocumentsCacheKeys } = operation('getDocuments', {
  module: 'documents',
  method: 'GET',
  route: '/documents',
  select: selectResult<unknown>,
});
