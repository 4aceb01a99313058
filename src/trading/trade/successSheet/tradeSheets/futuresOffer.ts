/*
 * Decides whether a sell is followed by a futures offer, and builds that sheet's content. The
 * eligibility hook combines onboarding, readiness, a matching instrument and the lack of a
 * position with the experiment's variant. The router calls it to choose the sheet, and the content
 * calls it again for the variant and ticker. If that second answer is no, the standard content is
 * used unchanged.
 */
import { useExperiment } from '@frontend/statsig';
import { useOptionalRoute } from '../../../../base/navigation';
import {
  useConsumerFuturesOnboarding,
  useFuturesInstrument,
  useHasPositionForSymbol$,
  useIsFuturesReady,
} from '../../../../markets/futures';
import { useGetAssetInfoMap } from '../../../../markets/markets';

import type { TradeSuccessParams } from '../../success/TradeSuccessParams';
import type { SuccessSheetProps } from '../pieces';
import {
  listActions,
  type MaybeAction,
  useLeavingAction,
  VIEW_DETAILS_ACTION_ID,
} from '../successSheetActions';
import { useTranslation } from '../texts';
import { useTradeSuccessSheetParams } from './standardContent';

/**
 * The variants with a title text of their own; any other value means no offer.
 */
const VARIANTS = ['A', 'B', 'C'] as const;

export function useRevampedTradeFuturesSellExperimentEnabled({
  assetName,
  tradeType,
}: {
  assetName: string;
  tradeType: TradeSuccessParams['type'];
}) {
  const instrument = useFuturesInstrument(assetName);
  const { isComplete } = useConsumerFuturesOnboarding();
  const isReady = useIsFuturesReady();
  // The hook has to run even without an instrument. isEligible tests for the instrument itself, so
  // the result for the fallback symbol doesn't count.
  const hasPosition$ = useHasPositionForSymbol$(instrument?.base ?? '');
  // peek() takes the position as it stands at this render, without subscribing to later changes.
  const isEligible = isComplete && isReady && instrument !== undefined && !hasPosition$.peek();
  // Automatic start follows isEligible, so users who couldn't take the offer aren't started in the
  // experiment by this call.
  const { variant } = useExperiment('perps_ptl_sell_success_sheet_v1', {
    autoStartExperiment: isEligible,
  });
  return {
    shouldShowRevampedTradeFuturesSellExperiment:
      tradeType === 'sell' && isEligible && VARIANTS.some((known) => known === variant),
    isOnExperiment: isEligible,
    variant,
    instrument,
    assetInfo: useGetAssetInfoMap().data?.[assetName],
  };
}

function useFuturesSellUpsell(assetName: string): MaybeAction {
  const { t } = useTranslation();
  const leaving = useLeavingAction();
  // May be undefined, in which case the action is built without a press handler.
  const openPosition = useOptionalRoute('FuturesPositionSheet');
  const offer = useRevampedTradeFuturesSellExperimentEnabled({ assetName, tradeType: 'sell' });
  // Finding the value in VARIANTS narrows its type to 'A', 'B' or 'C', which the title key below
  // needs.
  const variant = VARIANTS.find((known) => known === offer.variant);
  const ticker = offer.instrument?.symbol;
  if (!offer.shouldShowRevampedTradeFuturesSellExperiment || !variant || !ticker) return undefined;
  return leaving(
    {
      iconKey: 'Perps',
      title: t(`SUCCESS.SHEET.SELL.FUTURES.TITLE.${variant}`, { asset: assetName }),
      description: t('SUCCESS.SHEET.SELL.FUTURES.DESCRIPTION'),
    },
    openPosition && (() => openPosition({ ticker })),
  );
}

export function useRevampedTradeFuturesSellExperimentParams(
  trade: TradeSuccessParams,
): SuccessSheetProps | undefined {
  const standard = useTradeSuccessSheetParams(trade);
  const offer = useFuturesSellUpsell(trade.amounts.spend.asset);
  // Without an offer the standard sheet stays whole. With one, its actions shrink to the offer and
  // the details link, while heading and onDismiss are kept.
  if (!offer || !standard) return standard;
  const viewDetails = standard.actions?.find(({ id }) => id === VIEW_DETAILS_ACTION_ID);
  return { ...standard, actions: listActions(offer, viewDetails) };
}
