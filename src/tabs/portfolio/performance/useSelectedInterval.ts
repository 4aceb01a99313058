/*
 * Hands out a callback that tracks, stores and confirms by touch the choice of an interval.
 */
import { selectionAsync } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  type ChartIntervalKey,
  getChartInterval,
  setPortfolioChartIntervalKey,
} from '@frontend/portfolio-sdk';
import { useDispatch } from 'react-redux';

/** Gives the function that a choice of the chart's interval calls. */
export function useSelectedInterval() {
  const dispatch = useDispatch();
  return (intervalKey: ChartIntervalKey) => {
    // An interval without a tracked range, such as '5Y', is stored all the same; only the event is
    // left out.
    const timeRangeSelected = getChartInterval(intervalKey)?.trackedRange;
    if (timeRangeSelected) trackingPlan.portfolioChartTimeRangeChanged({ timeRangeSelected });
    dispatch(setPortfolioChartIntervalKey(intervalKey));
    void selectionAsync();
  };
}
