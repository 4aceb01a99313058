import { CHART_INTERVALS } from './chartIntervals';

const KEYS = Object.keys(CHART_INTERVALS);

/** Labels in the order of the interval table. */
const toTable = (labels: string) =>
  Object.fromEntries(
    labels.split(' ').map((label, index) => [`CHART.INTERVALS.${KEYS[index]}`, label]),
  );

export const sharedLanguages = {
  en: toTable('1H 4H 12H 24H 24H 1W 1M 3M 6M 1Y 5Y ALL'),
  de: toTable('1H 4H 12H 24H 24H 1W 1M 3M 6M 1J 5J MAX'),
  es: toTable('1H 4H 12H 24H 24H 1S 1M 3M 6M 1A 5A TODO'),
  fr: toTable('1H 4H 12H 24H 24H 1S 1M 3M 6M 1A 5A MAX'),
};
