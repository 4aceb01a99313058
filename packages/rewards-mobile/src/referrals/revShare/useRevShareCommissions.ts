import {
  type CommissionRow,
  commissionSourceToRevShareFeeKey,
  mapRevShareCommissions,
  type RevShareFees,
  useGetReferrerRevShareSummary,
} from '@frontend/rewards-core';
import type { CommissionSummary } from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../data/initiator';

interface CommissionOptions {
  /** A referee’s plan brings its own; a referrer’s are asked for. */
  commissionsSource?: CommissionSummary;
  feesPercentages: RevShareFees | undefined;
  isRefereeSide?: boolean;
}

/** What each kind of trading has brought, as far as the plan shares its fees. */
export function useRevShareCommissions(
  planName: string,
  { commissionsSource, feesPercentages = {}, isRefereeSide = false }: CommissionOptions,
) {
  const query = useGetReferrerRevShareSummary({
    params: { query: { plan_name: planName }, options: requestOptions },
    options: { enabled: !isRefereeSide && planName !== '' },
  });
  const isShared = ({ source, amount }: CommissionRow) =>
    amount > 0 || feesPercentages[commissionSourceToRevShareFeeKey[source]] !== undefined;
  const summary = isRefereeSide ? commissionsSource : query.data;
  return { ...query, data: mapRevShareCommissions(summary, false, isShared) };
}
