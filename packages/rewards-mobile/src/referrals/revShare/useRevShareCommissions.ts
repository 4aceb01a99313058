import {
  type CommissionRow,
  commissionSourceToRevShareFeeKey,
  getOpenFees,
  mapRevShareCommissions,
  type RevShareFees,
  useGetReferrerRevShareSummary,
} from '@frontend/rewards-core';
import type { CommissionSummary } from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../data/initiator';
import { useUserGeo } from '../data/useUserGeo';

interface CommissionOptions {
  /** A referee’s plan brings its own; a referrer’s are asked for. */
  commissionsSource?: CommissionSummary;
  feesPercentages: RevShareFees | undefined;
  isRefereeSide?: boolean;
}

/** What each kind of trading has brought, as far as its fees are shared where the customer lives. */
export function useRevShareCommissions(
  planName: string,
  { commissionsSource, feesPercentages = {}, isRefereeSide = false }: CommissionOptions,
) {
  const query = useGetReferrerRevShareSummary({
    params: { query: { plan_name: planName }, options: requestOptions },
    options: { enabled: !isRefereeSide && planName !== '' },
  });
  const openFees = getOpenFees(feesPercentages, useUserGeo());
  const isShared = ({ source, amount }: CommissionRow) =>
    amount > 0 || openFees[commissionSourceToRevShareFeeKey[source]] !== undefined;
  const summary = isRefereeSide ? commissionsSource : query.data;
  return { ...query, data: mapRevShareCommissions(summary, false, isShared) };
}
