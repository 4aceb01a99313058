/*
 * Finds the colour in which to draw an asset: its colour code from the store, or else a fallback,
 * adjusted for contrast with the theme. The hooks for one asset and for many share the same lookup
 * and the same adjustment, so an asset looks alike in both.
 */
import { readColor, useIsDarkTheme, useTheme } from '@frontend/design-system-core';
import { shallowEqual, useSelector } from 'react-redux';
import { assetSelector, type StateWithAssets } from '../../../base/appLoading';
import { ensureHexColor, getContrastedColor } from './contrast';

export const resolveAssetColor = ({
  assetColor,
  fallbackColor,
  isDarkTheme,
}: {
  /**
   * An empty text counts as missing too, and gives way to the fallback.
   */
  assetColor: string | undefined;
  fallbackColor: string;
  /**
   * Contrast is measured against pure black or pure white, not against the surface that is really
   * behind the colour.
   */
  isDarkTheme: boolean;
}): string =>
  getContrastedColor(ensureHexColor(assetColor || fallbackColor), isDarkTheme ? '#000' : '#fff');

const colorCodeOf = (state: StateWithAssets, assetName: string) =>
  assetSelector(state, { assetName })?.metadata?.color_code;

/** An asset's own colour, readable in the present theme. */
export const useGetCoinColor = (assetName: string, fallbackColor: string): string =>
  resolveAssetColor({
    assetColor: useSelector((state: StateWithAssets) => colorCodeOf(state, assetName)),
    fallbackColor,
    isDarkTheme: useIsDarkTheme(),
  });

export function useGetCoinColors({
  assetNames,
  fallbackColor,
  fallbackColorsByAssetName,
}: {
  assetNames: readonly string[];
  fallbackColor: string;
  fallbackColorsByAssetName?: Readonly<Record<string, string>>;
}): Record<string, string> {
  const isDarkTheme = useIsDarkTheme();
  // The selector builds a new array each time it runs. Comparing entry by entry keeps other
  // changes in the store from rendering the component again.
  const codes = useSelector(
    (state: StateWithAssets) => assetNames.map((name) => colorCodeOf(state, name)),
    shallowEqual,
  );
  // Codes and names are matched by position, so both must come from the same `assetNames`. A name
  // given twice yields one entry.
  return Object.fromEntries(
    assetNames.map((name, index) => [
      name,
      resolveAssetColor({
        assetColor: codes[index],
        fallbackColor: fallbackColorsByAssetName?.[name] ?? fallbackColor,
        isDarkTheme,
      }),
    ]),
  );
}

export function useVorlanPlusBadgeColors() {
  const theme = useTheme();
  return {
    backgroundColor: readColor('badge', theme, 'vorlan+'),
    textColor: readColor('badge', theme, 'content-vorlan+'),
  };
}
