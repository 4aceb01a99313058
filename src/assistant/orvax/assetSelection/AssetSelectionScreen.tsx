/*
 * Keeps a draft of the chosen coins while the customer searches and toggles rows, and hands it
 * over only when Done is pressed. The handler that takes the choice is found by the request id
 * from the route. Leaving in another way drops the handler, so the caller then hears nothing.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useDisplayCurrency } from '../../../markets/markets';
import {
  HeaderAction,
  SearchHeader,
  SearchResults,
  SearchScreen,
  useCoinResults,
  useSearchControls,
  useSearchViewData,
} from '../../../markets/search';

import { AssetSelectionRow } from './AssetSelectionRow';
import type { OrvaxAssetSelectionParams } from './params';
import {
  clearOrvaxAssetSelectionHandler,
  consumeOrvaxAssetSelectionHandler,
} from './selectionHandlers';
import { useTranslation } from './texts';

const MAX_ASSETS = 10;

/** Lets the customer choose the coins of a card, and gives them back to it. */
export function AssetSelectionScreen({ route }: { route: { params: OrvaxAssetSelectionParams } }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { requestId, selectedAssets } = route.params;
  // The route's list is only the starting value; later changes of the parameter don't reach the
  // draft.
  const [selected, setSelected] = useState(selectedAssets);
  const controls = useSearchControls();
  const data = useSearchViewData({ variant: 'buy' });
  const priceFormatter = usePriceFormatter(useDisplayCurrency());
  // AssetSelectionRow adds the sign itself, and a second one would show if this formatter wrote it
  // too.
  const percentFormatter = usePercentFormatter({ sign: 'never' });

  // Runs when the screen unmounts or gets another request id. After a confirmed choice the handler
  // is already gone, and deleting it again does no harm.
  useEffect(() => () => clearOrvaxAssetSelectionHandler(requestId), [requestId]);

  // New coins go to the end, so the order of choosing is kept. With 10 chosen, an eleventh changes
  // nothing but shows the toast, while removing still works. That the last coin stays is ensured
  // by the row's lock, not here.
  function toggle(asset: string) {
    if (selected.includes(asset)) setSelected(selected.filter((other) => other !== asset));
    else if (selected.length < MAX_ASSETS) setSelected([...selected, asset]);
    else {
      ToastService.show({ text: t('ORVAX_CHAT.ASSET_SELECTION.TOO_MANY', { count: MAX_ASSETS }) });
    }
  }

  function confirm() {
    // Consuming removes the handler, so a second press can't deliver the choice twice. If there is
    // none, the screen just goes back.
    consumeOrvaxAssetSelectionHandler(requestId)?.(selected);
    navigation.goBack();
  }

  const done = <HeaderAction text={t('ORVAX_CHAT.ASSET_SELECTION.DONE')} onPress={confirm} />;
  return (
    <SearchScreen
      header={
        <SearchHeader
          {...controls}
          headerRight={done}
          title={t('ORVAX_CHAT.ASSET_SELECTION.TITLE')}
        />
      }
    >
      <SearchResults
        controls={controls}
        renderAsset={(asset) => {
          const isSelected = selected.includes(asset.asset);
          return (
            <AssetSelectionRow
              // The last one stays, or there would be nothing to split.
              isLocked={isSelected && selected.length === 1}
              isSelected={isSelected}
              item={{ asset }}
              percentFormatter={percentFormatter}
              priceFormatter={priceFormatter}
              onToggle={toggle}
            />
          );
        }}
        results={useCoinResults(data, controls.searchTerm)}
      />
    </SearchScreen>
  );
}
