/*
 * Builds a web link that carries the choices of a funding flow in the app. Pro and the ordinary
 * site get the same facts in different shapes: on Pro, mode and asset stand in the fragment after
 * the query, while the ordinary link has everything in the query.
 */
import { PUBLIC_WEB_DOMAIN, PUBLIC_WEB_HOST } from '@frontend/linking';
import type { FundingMode } from '../../../core/constants';

interface TravelRuleUrlParams {
  mode: FundingMode;
  asset: string;
  method: string;
  network: string;
  address?: string;
  inputAmount?: string | number;
  travelRuleEligibilityId?: string;
}

/**
 * Leaves out undefined values, which would otherwise appear as the word 'undefined'. Zero and
 * empty strings stay: an undefined address with an inputAmount of 0 gives 'inputAmount=0'.
 */
const toQuery = (values: Record<string, string | number | undefined>) =>
  new URLSearchParams(
    Object.entries(values).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, String(value)]],
    ),
  );

/** Where the verification can be finished outside the app. */
export function generateTravelRuleUrlForMobile(
  isPro: boolean,
  params: TravelRuleUrlParams,
): string {
  const { mode, asset, method, network, address, inputAmount } = params;
  const origin = { travelRule: 'true', source: 'mobile' };
  // The link says eligibilityId where the parameters say travelRuleEligibilityId.
  const optional = { address, inputAmount, eligibilityId: params.travelRuleEligibilityId };
  if (isPro) {
    const query = toQuery({ ...origin, method, network, ...optional });
    return `https://pro.${PUBLIC_WEB_DOMAIN}/app/portfolio/overview?${query}#dialog/funding/${mode}/${asset}/${method}`;
  }
  const query = toQuery({ funding: mode, asset, network, method, ...origin, ...optional });
  return `${PUBLIC_WEB_HOST}/c/portfolio?${query}`;
}
