import { parseDecimal, usePercentIntervalFormatter } from '@frontend/formatting-core';
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { getStrategyApy } from '../model/predicates';
import { useAutoEarnStrategies } from '../views/useEarnStrategies';

type Rated = Pick<EarnStrategy, 'apr_estimate' | 'promotions'>;

/** That of the promotion, where there is one. */
const estimateOf = ({ promotions, apr_estimate }: Rated) =>
  promotions?.[0]?.apr_estimate ?? apr_estimate;

const toFraction = (percent: string | undefined): number | undefined => {
  const fraction = Number(percent) / 100;
  return Number.isFinite(fraction) ? fraction : undefined;
};

export function useFormatStrategyAPR() {
  const format = usePercentIntervalFormatter();
  return (strategy: Rated): string => {
    const estimate = estimateOf(strategy);
    return format(toFraction(estimate?.low), toFraction(estimate?.high));
  };
}

export function useFormatStrategyAPY() {
  const format = usePercentIntervalFormatter();
  return (strategy: EarnStrategy): string => {
    const apy = getStrategyApy(strategy) / 100;
    return format(apy, apy);
  };
}

/** What the asset earns by itself at best, in percent. */
export function useEarnAPR({ asset }: { asset: string }): number | undefined {
  const { strategies } = useAutoEarnStrategies();
  const strategy = strategies.find((each) => each.asset === asset);
  return parseDecimal(strategy && estimateOf(strategy)?.high)?.toNumber();
}
