/*
 * Joins the fixed list of programmes with what the SDK knows about the customer: eligibility, what
 * is switched on, and the strategies behind each programme. The result is a list ready to show,
 * and a query that tells how its loading went.
 */
import {
  requestOptions,
  useAutoEarnEligibility,
  useAutoEarnMetadata,
  useAutoEarnStrategies,
  useGetAutoAllocateStatus,
} from '@frontend/earn-sdk';
import { usePercentFormatter } from '@frontend/formatting-core';
import { getHighestRate, useIsAprToApyEnabled } from '../../../markets/earnRates';

import { PROGRAMS, type ProgramType } from './programs';

const SHOWN_ASSETS = 4;

/** The programmes that are open to the customer, with what they earn on. */
export function usePrograms() {
  const preferApy = useIsAprToApyEnabled();
  const formatPercent = usePercentFormatter();
  const { strategies } = useAutoEarnStrategies();
  const status = useGetAutoAllocateStatus({ params: { options: requestOptions } });
  const { eligibleAutoEarnTypes } = useAutoEarnEligibility();
  const metadata = useAutoEarnMetadata();
  // Typed as a full record, so a programme added to PROGRAMS won't compile until it has its flag
  // here.
  const isOn: Record<ProgramType, boolean> = {
    staking: metadata.isStakingAutoEarnActive,
    opt_in_rewards: metadata.isOptInRewardsAutoEarnActive,
    base_rewards: metadata.isBaseRewardsAutoEarnActive,
  };
  const programs = PROGRAMS.filter(({ type }) => eligibleAutoEarnTypes.includes(type)).map(
    (program) => {
      const own = strategies.filter(({ yield_source }) => yield_source.type === program.type);
      const highestRate = getHighestRate(own, preferApy);
      const assets = own.map(({ asset }) => asset);
      // With five assets the first four are named and an ellipsis follows. Rates are in per cent,
      // so 5 goes to the formatter as 0.05; a highest rate of 0 leaves rate undefined.
      return {
        ...program,
        isOn: isOn[program.type],
        assets:
          assets.slice(0, SHOWN_ASSETS).join(', ') + (assets.length > SHOWN_ASSETS ? '…' : ''),
        rate: highestRate > 0 ? formatPercent(highestRate / 100) : undefined,
      };
    },
  );
  // Loading and error fields are those of the status request. Its data is replaced by the
  // programmes, but only once it has some.
  return { programs, query: { ...status, data: status.data && programs } };
}

export type Program = ReturnType<typeof usePrograms>['programs'][number];
