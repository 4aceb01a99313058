/*
 * Shows one scheduled order as a row with its name, amount, timing and at most one note.
 * `useOrderDescription` supplies the words, `useNote` the note, and `ErrorActionItem` the frame
 * with its mark. A press goes to the caller's handler, while a swipe opens the cancel panel.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import type { ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../../base/navigation';
import { TradeListAssetIcon } from '../../../../markets/markets';

import { useTranslation } from '../texts';
import { useOrderDescription } from '../useOrderDescription';
import { usePaymentMethodLabel } from '../usePaymentMethodLabel';
import { useIsMissingPaymentMethod } from '../useScheduledOrderError';
import { ErrorActionItem } from './ErrorActionItem';
import { OrderLabels } from './OrderLabels';

/**
 * Typed as plain strings so that `includes` also accepts a trigger type outside the list.
 */
const KNOWN_TRIGGERS: readonly string[] = ['time', 'price', 'market_open'];

interface ScheduledActionItemProps extends Pick<ListItemProps, 'verticalPaddingSize'> {
  action: SanitizedScheduledAction;
  onPress: (action: SanitizedScheduledAction) => void;
  showNextOccurrence?: boolean;
}

/** The one thing that is most worth knowing beside when the order runs. */
function useNote(action: SanitizedScheduledAction, showNextOccurrence: boolean) {
  const { t } = useTranslation();
  const { type, status, trigger, nextOccurrence, paymentData, spendAsset } = action;
  const formatDate = useDateTimeFormatter('medium', 'date', { year: false });
  const isMissingPaymentMethod = useIsMissingPaymentMethod(action);
  const paidWith = usePaymentMethodLabel(paymentData.funding_type, spendAsset.asset);
  // The order of these checks is their priority: a paused order that also lacks its payment method
  // reads as paused.
  if (status === 'paused') return t('ORDERS.STATUS.paused');
  if (isMissingPaymentMethod) return t('ORDERS.NO_PAYMENT_METHOD');
  // Only timed orders go on to a date. Of the others a buy names what pays for it, and a sale gets
  // no note.
  if (trigger.type !== 'time') return type === 'buy' ? paidWith : undefined;
  if (!showNextOccurrence || !nextOccurrence) return undefined;
  return t('ORDERS.NEXT', { date: formatDate({ unixTimestamp: nextOccurrence }) });
}

/** A recurring, price-target or queued order. A swipe asks whether to cancel it. */
export function ScheduledActionItem({
  action,
  onPress,
  verticalPaddingSize,
  showNextOccurrence = false,
}: ScheduledActionItemProps) {
  const navigation = useRootNavigation();
  const { asset, name, amount, when } = useOrderDescription(action);
  const note = useNote(action, showNextOccurrence);
  // Stands after the hooks, which React needs in the same order on each render. Without it an
  // unknown trigger would read as waiting for the market to open.
  if (!KNOWN_TRIGGERS.includes(action.trigger.type)) return null;
  return (
    <ErrorActionItem
      action={action}
      icon={<TradeListAssetIcon asset={asset.asset} assetClass={asset.asset_class} />}
      verticalPaddingSize={verticalPaddingSize}
      onPress={() => onPress(action)}
      onSwipe={() => navigation.navigate('ConfirmCancelOrderPanel', { action, fromSwipe: true })}
    >
      <OrderLabels {...{ name, amount, when, note }} />
    </ErrorActionItem>
  );
}
