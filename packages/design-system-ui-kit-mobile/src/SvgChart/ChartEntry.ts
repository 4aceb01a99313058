/** One point of a series, which is an array in time order, oldest first. */
export interface ChartEntry {
  /** The position on the time axis; on time charts the time in Unix seconds. */
  x: number;
  /** The value, such as a price or a balance. */
  y: number;
}

/** Whether an entry can be drawn: the others leave a gap in the line. */
export const hasValue = ({ y }: ChartEntry): boolean => typeof y === 'number' && Number.isFinite(y);
