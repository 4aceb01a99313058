/*
 * Shows the trading actions as a bottom sheet, for trading in general or for one asset or order
 * type. `getTradingActions` decides which actions there are and in what order, while the handlers
 * decide which of them can be shown here. A press closes the sheet first and then runs its
 * handler. Below the actions come an offer of the membership and, in the general panel only, the
 * quick trades.
 */
import { BottomSheet, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useCloseThen, useOptionalRoute } from '../../base/navigation';
import { useAssetUses, useIsEquitiesEnabled } from '../../markets/markets';
import { useFuturesOrderCallbacks } from '../../trading/futures';
import type { TradeOptions } from '../../trading/trade';

import { ActionRow } from './ActionRow';
import { ACTION_ICON, getTradingActions, type TradingAction } from './actions';
import { useExperiment271, useLeverageTradingExperiementEnabled } from './experiments';
import type { ActionPanelParams } from './feature';
import { MembershipYieldRow } from './MembershipYieldRow';
import { QuickTradeWrapper } from './QuickTradeWrapper';
import { useTranslation } from './texts';
import { useActionButtons } from './useActionButtons';
import { usePreloadBuySearchAssets } from './usePreloadBuySearchAssets';
import { useTradingNote } from './useTradingNote';

/**
 * Options handed to the trade buttons. An order type of 'recurring' preselects a weekly interval,
 * and 'custom' a custom order.
 */
const PRESELECTIONS = {
  recurring: { preselectRecurringOrderInterval: 'week' },
  custom: { preselectCustomOrder: true },
} satisfies Record<string, TradeOptions>;

export function TradingActionPanel({ orderType, asset }: ActionPanelParams) {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const { buy, sell, convert } = useActionButtons('action-panel-', asset);
  // The route is optional, so undefined means it isn't available and the futures action is left
  // out.
  const hasFutures = useOptionalRoute('FuturesContractSelect') !== undefined;
  const { predict } = useFuturesOrderCallbacks(asset);
  const openPlans = useOptionalRoute('SubscriptionPlans');
  const { note, isTradingDisabled } = useTradingNote();
  const { isVariantA: putsRecurringSecond } = useExperiment271();
  const hasLeverageLabel = useLeverageTradingExperiementEnabled();
  // Serves as the subtitle's context only without an order type: 'custom' stays 'custom' with
  // equities enabled, while no order type gives 'equities'.
  const offer = useIsEquitiesEnabled().enabled ? 'equities' : undefined;
  // Skipped when the asset is already given or trading is disabled.
  usePreloadBuySearchAssets({ enabled: !asset && !isTradingDisabled });

  // Undefined without an order type, in which case the buttons are called with no options.
  const preselection = orderType && PRESELECTIONS[orderType];
  const { canBuy, canSell } = useAssetUses(asset);
  // An undefined handler removes the row, since the list is filtered by this record. If the asset
  // can't be bought, BUY, CONVERT and RECURRING all go. Disabled trading differs: the rows stay,
  // but can't be pressed. RECURRING passes the weekly preselection whatever the panel's order
  // type, and the record's type requires an entry for each action type.
  const handlers: Record<TradingAction['itemType'], (() => unknown) | undefined> = {
    BUY: canBuy ? () => buy(preselection) : undefined,
    SELL: canSell ? () => sell(preselection) : undefined,
    CONVERT: canBuy ? () => convert(preselection) : undefined,
    RECURRING: canBuy ? () => buy(PRESELECTIONS.recurring) : undefined,
    PREDICT: hasFutures ? predict : undefined,
  };
  const actions = getTradingActions({ orderType, asset }, { putsRecurringSecond });

  return (
    <BottomSheet
      description={note}
      isScreensPanel
      scrollable
      title={t('ACTION_PANEL.TITLE', { context: orderType })}
    >
      {actions
        .filter(({ itemType }) => handlers[itemType])
        .map(({ itemType, icon }) => (
          <ActionRow
            key={itemType}
            disabled={isTradingDisabled}
            icon={ACTION_ICON[icon]}
            onPress={() => closeThen(handlers[itemType])}
            subtitle={t(`ACTION_PANEL.${itemType}.SUBTITLE`, { context: orderType ?? offer })}
            title={t(`ACTION_PANEL.${itemType}.TITLE`, {
              context: asset && 'asset',
              asset: asset?.asset ?? '',
            })}
          >
            {itemType === 'PREDICT' && hasLeverageLabel && (
              <ListItem.RightBadge text={t('ACTION_PANEL.PREDICT.LEVERAGE')} tone="brand" />
            )}
          </ActionRow>
        ))}
      {openPlans && (
        <MembershipYieldRow asset={asset?.asset} onPress={() => closeThen(openPlans)} />
      )}
      {!orderType && !asset && !isTradingDisabled && <QuickTradeWrapper />}
    </BottomSheet>
  );
}
