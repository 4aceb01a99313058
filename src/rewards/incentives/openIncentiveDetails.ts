import type { IncentiveType } from '@frontend/rewards-mobile';
import { canOpenRoute, openRoute } from '../../navigation/openRoute';

/** The first that is there. */
const ROUTES = {
  depositMatch: ['DepositMatchIncentiveDetails', 'DepositMatchIncentiveDetailsLegacy'],
  depositMatchLegacy: ['DepositMatchIncentiveDetailsLegacy'],
  tradingCompetition: ['TradingCompetitionIncentiveDetails'],
} as const;

/** A kind without a screen of its own has the one that can show any plan. */
export function getDetailsRoute(type: IncentiveType) {
  const own = type in ROUTES ? ROUTES[type as keyof typeof ROUTES] : [];
  return own.find((route) => canOpenRoute(route)) ?? 'UserActivationIncentiveDetails';
}

export const openIncentiveDetails = (type: IncentiveType, incentiveId: string): void =>
  openRoute(getDetailsRoute(type), { incentiveId });
