/*
 * Opens the asset selection screen and turns the chosen assets into a new split. The returned
 * function registers a handler and passes its id to the screen, so that the answer finds its way
 * back here. `changeAssets` then works out the shares, and `onChange` gets the result.
 */
import { getAssetColor } from '@frontend/design-system-ui-kit-mobile';
import { useAssets } from '@frontend/formatting-core';
import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { assetNameForAsset } from '../../../../markets/markets';

import {
  clearOrvaxAssetSelectionHandler,
  registerOrvaxAssetSelectionHandler,
} from '../../assetSelection/selectionHandlers';
import { changeAssets } from './shares';
import type { PortfolioBuilderAllocation } from './types';

/** Lets the customer choose the assets on a screen of their own. */
export function useAssetPicker(
  allocations: readonly PortfolioBuilderAllocation[],
  onChange: (allocations: PortfolioBuilderAllocation[]) => void,
) {
  const navigation = useRootNavigation();
  const { assets: infos } = useAssets();
  const requestId = useRef<string>(undefined);
  // The empty dependency list makes this run on unmount only, so that no selection is handed to a
  // card that is gone.
  useEffect(
    () => () => {
      if (requestId.current) clearOrvaxAssetSelectionHandler(requestId.current);
    },
    [],
  );

  // The answer comes after later renders may have changed the shares, so it must use the latest
  // `allocations` and `onChange`. The details built here are for new assets only, as kept ones
  // retain theirs.
  const take = useLatestCallback((assets: readonly string[]) =>
    onChange(
      changeAssets(allocations, assets, (asset) => ({
        id: asset,
        asset,
        name: assetNameForAsset({ asset, name: infos[asset]?.name }),
        color: getAssetColor(asset, true),
        assetClass: 'currency',
      })),
    ),
  );

  // Registering comes first because the screen needs the id as a parameter.
  return () => {
    requestId.current = registerOrvaxAssetSelectionHandler(take);
    navigation.navigate('OrvaxAssetSelection', {
      requestId: requestId.current,
      selectedAssets: allocations.map(({ asset }) => asset),
    });
  };
}
