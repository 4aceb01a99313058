/** The position that a margin opens. */
export const calculateSize = (margin: number, leverage: number): number => margin * leverage;
