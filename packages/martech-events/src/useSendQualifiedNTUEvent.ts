import { calcTotalFees, useGetPortfolioTransactionsV2 } from '@frontend/portfolio-sdk';
import { useEffect, useEffectEvent, useMemo } from 'react';
import {
  appsFlyerMappings,
  getPurchaseValue,
  type MarTechEvent,
  type MarTechPlatform,
} from './attribution';
import { trackingPlan } from './trackingPlan';

const DEFAULT_THRESHOLD = 1;

const TRANSACTIONS_REQUEST = {
  query: { quote: { asset: 'USD', class: 'currency' } },
  options: { headers: { 'x-initiated-through': '@frontend/martech-events' } },
};

interface QualifiedNTUOptions {
  enabled: boolean;
  attributionProps?: Record<string, unknown>;
  /** In US dollars of paid fees, which must be exceeded. */
  qntuThreshold?: number;
  onEventFired?: (event: MarTechEvent) => void;
  platform: MarTechPlatform;
  /** Has to turn `enabled` off: the hook itself does not remember that it has sent the event. */
  onDone: () => void;
}

/** Tells the attribution service of a new customer who has begun to pay fees. */
export function useSendQualifiedNTUEvent({
  enabled,
  attributionProps,
  qntuThreshold = DEFAULT_THRESHOLD,
  onEventFired,
  platform,
  onDone,
}: QualifiedNTUOptions) {
  const { data, refetch } = useGetPortfolioTransactionsV2({
    params: TRANSACTIONS_REQUEST,
    options: { enabled },
  });
  const transactions = data?.transactions;
  const totalFees = useMemo(() => calcTotalFees(transactions ?? []), [transactions]);

  const sendWhenQualified = useEffectEvent((fees: number): boolean => {
    if (!(fees > qntuThreshold)) return false;
    const properties = {
      version: 2,
      qntuThreshold,
      ...attributionProps,
      af_revenue: getPurchaseValue('qualifiedNTU', platform),
    };
    void trackingPlan.qualifiedNTU(properties, {
      appsFlyerEventName: appsFlyerMappings.qualifiedNTU,
    });
    return true;
  });

  useEffect(() => {
    if (!enabled || !sendWhenQualified(totalFees)) return;
    onEventFired?.('qualifiedNTU');
    onDone();
  }, [enabled, totalFees, onEventFired, onDone]);

  return { recheckQualifiedNTUCriteria: refetch };
}
