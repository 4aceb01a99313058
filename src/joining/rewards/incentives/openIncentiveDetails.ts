import type { IncentiveType } from '@frontend/rewards-mobile';
import { canOpenRoute, openRoute } from '../../../base/navigation';

const ROUTES = {
  depositMatch: 'DepositMatchIncentiveDetails',
  depositMatchLegacy: 'DepositMatchIncentiveDetailsLegacy',
  tradingCompetition: 'TradingCompetitionIncentiveDetails',
} as const;

/** A kind without a screen of its own, or with one that is switched off, has that of any plan. */
export function getDetailsRoute(type: IncentiveType) {
  const own = type in ROUTES ? ROUTES[type as keyof typeof ROUTES] : undefined;
  return own && canOpenRoute(own) ? own : 'UserActivationIncentiveDetails';
}

export const openIncentiveDetails = (type: IncentiveType, incentiveId: string): void =>
  openRoute(getDetailsRoute(type), { incentiveId });
