/*
 * Picks the colour of an asset's chart and holds on to it while new data loads. Shares are
 * coloured by their change and other assets by their coin colour, with the brand colour where
 * neither is there.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { useState } from 'react';
import { ensureHexColor, useGetCoinColor } from '../markets';

interface ChartedChange {
  assetName: string;
  assetClass: string | undefined;
  percentChange?: number;
  isLoading?: boolean;
}

/**
 * No change at all counts as a gain and is green; an unknown change gives no colour, so that the
 * brand colour steps in.
 */
function colorOfChange(percentChange: number | undefined) {
  if (percentChange === undefined) return undefined;
  return percentChange >= 0 ? Foundation.color.green[300] : Foundation.color.red[400];
}

/** A coin has its own colour, and a share that of its change. While loading, the last one stays. */
export function useChartColor({
  assetName,
  assetClass,
  percentChange,
  isLoading,
}: ChartedChange): [string] {
  const brand = readColor('TYPE&ICONS', useTheme(), 'brand');
  const coinColor = useGetCoinColor(assetName, brand);
  const isShare = assetClass === 'equity' || assetClass === 'tokenized_asset';
  const color = ensureHexColor((isShare ? colorOfChange(percentChange) : coinColor) || brand);

  // Until a first load is done, the brand colour is shown.
  const [remembered, setRemembered] = useState(() => ensureHexColor(brand));
  // React allows setting state while rendering, and renders again at once; the comparison is what
  // ends that loop.
  if (!isLoading && remembered !== color) setRemembered(color);
  return [isLoading ? remembered : color];
}
