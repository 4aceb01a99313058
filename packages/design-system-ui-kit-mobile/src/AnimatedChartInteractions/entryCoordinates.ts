import { placeOf } from '../LineGraph/lineGraphGeometry';
import { fractionOf, type SeriesBounds, seriesBounds } from '../primitives';
import { type ChartEntry, hasValue } from '../SvgChart/ChartEntry';
import { useChartInteractions } from './chartInteractionsContext';

/** The least and the greatest value of the chart's series. */
export const useValueBounds = (): SeriesBounds =>
  seriesBounds(
    useChartInteractions()
      .data.filter(hasValue)
      .map(({ y }) => y),
  );

/** The greatest value stands at 0, and so does a missing one. */
export function fractionFromTop(y: number | undefined, bounds: SeriesBounds): number {
  'worklet';
  return y === undefined ? 0 : 1 - fractionOf(y, bounds);
}

/** Where an entry of the chart's series stands, as fractions of the chart's width and height. */
export function useCoordsByEntry(
  entry: ChartEntry | undefined,
): { x: number; y: number } | undefined {
  const { data } = useChartInteractions();
  const bounds = useValueBounds();
  if (!entry || data.length === 0) return undefined;
  const index = data.findIndex(({ x, y }) => x === entry.x && y === entry.y);
  return { x: placeOf(index, data.length), y: fractionFromTop(entry.y, bounds) };
}

/** Where a value stands, as a fraction of the chart's height from the top. */
export const useYByEntryY = (y: number | undefined): number => fractionFromTop(y, useValueBounds());
