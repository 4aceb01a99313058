/*
 * Shows what can be done with one asset after a long press: trade it, watch it, set an alert or
 * move funds. Hooks supply the callbacks, `handlers` gathers them by action name, and an action
 * without a handler gets no row. A press is tracked first and then either toggles the star in
 * place or closes the panel and goes on.
 */
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useCloseThen, useOptionalRoute, useRouteParams } from '../../../base/navigation';
import { useAssetName, useFundingWays } from '../../../markets/markets';
import { useFavourite } from '../../../markets/search';
import { useFuturesOrderCallbacks } from '../../../trading/futures';

import { useActionButtons } from '../useActionButtons';
import { useTradingNote } from '../useTradingNote';
import { ACTIONS, type ActionName, LONG_PRESS_MENU_ICON } from './actions';
import { LongPressRow } from './LongPressRow';

/**
 * The rows that are disabled while trading is off; alerts, the watchlist and funding stay usable.
 */
const TRADES: readonly ActionName[] = ['BUY', 'SELL', 'FUTURES'];

export function LongPressPanelView() {
  const { asset, filterCategory, from } = useRouteParams<'LongPressAssetPanel'>();
  const closeThen = useCloseThen();
  const { buy, sell } = useActionButtons('long-press-', asset);
  const { isFavourite, toggleFavourite } = useFavourite(asset);
  const { note, isTradingDisabled } = useTradingNote();
  const { canDeposit, canWithdraw } = useFundingWays(asset);
  const isCurrency = asset.asset_class === 'currency';
  const hasFutures = useOptionalRoute('FuturesContractSelect') !== undefined;
  const { predict } = useFuturesOrderCallbacks(asset);
  const openFunding = useOptionalRoute('FundingModal');
  const openAlert = useOptionalRoute('PriceAlertCreation');

  // Gives undefined for an asset that isn't a currency or when there is no funding route, and that
  // hides the row.
  const fund = (screen: 'DeeplinkFunding' | 'Withdraw') =>
    openFunding && isCurrency
      ? () => openFunding({ screen, params: { assetName: asset.asset } })
      : undefined;

  // An asset that can't be traded keeps its rows: a press says why.
  const handlers: Record<ActionName, (() => unknown) | undefined> = {
    BUY: () => buy(),
    SELL: () => sell(),
    FUTURES: isCurrency && hasFutures ? predict : undefined,
    PRICE_ALERT: openAlert && isCurrency ? () => openAlert({ asset: asset.asset }) : undefined,
    WATCHLIST: toggleFavourite,
    DEPOSIT: canDeposit ? fund('DeeplinkFunding') : undefined,
    WITHDRAW: canWithdraw ? fund('Withdraw') : undefined,
  };

  function onPress(action: ActionName) {
    trackingPlan.longPressActionPressed({ action, asset: asset.asset, from });
    // The star changes in place, so the panel stays open to show it. The other actions wait for
    // the panel to close, and their handler exists because the filter below removed the rows
    // without one.
    if (action === 'WATCHLIST') toggleFavourite();
    else closeThen(handlers[action]);
  }

  // Without a `filterCategory`, each category is compared with itself and passes. With `TRANSFER`,
  // only DEPOSIT and WITHDRAW can remain, and only if they have handlers.
  const actions = ACTIONS.filter(
    ({ name, category }) => handlers[name] && category === (filterCategory ?? category),
  );
  return (
    <BottomSheet description={note} isScreensPanel title={useAssetName(asset) ?? asset.asset}>
      {actions.map(({ name, icon }) => (
        <LongPressRow
          key={name}
          disabled={isTradingDisabled && TRADES.includes(name)}
          icon={LONG_PRESS_MENU_ICON[icon]}
          isFavourite={isFavourite}
          name={name}
          onPress={onPress}
        />
      ))}
    </BottomSheet>
  );
}
