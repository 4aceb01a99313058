/*
 * Draws one run of an order as a list row with its result, date and amounts. Amounts and the link
 * to the receipt both hang on `details`, so a run without them has an empty right side and can't
 * be pressed.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { Check, Close } from '@frontend/design-system-icons';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter, usePtlAssetFormatter } from '@frontend/formatting-core';
import type { ScheduledOccurrence } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../../base/navigation';
import { useTranslation } from './texts';

/** One run of an order, which leads to its receipt. */
export function OccurrenceRow({
  action,
  occurrence: { time, status, error, details },
}: {
  action: SanitizedScheduledAction;
  occurrence: ScheduledOccurrence;
}) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  // The formatters come from hooks and so run even without details. Their results go unused then,
  // as the right side isn't drawn.
  const spent = usePtlAssetFormatter(action.spendAsset, { isOwn: true })(details?.spend.amount);
  const received = usePtlAssetFormatter(action.receiveAsset, { isOwn: true })(
    details?.receive.amount,
  );
  // The traded asset goes first. Selling 2 shares for 50 USD puts the shares on top and the USD
  // below; buying them takes the received side first and gives the same order.
  const [traded, other] = action.type === 'sell' ? [spent, received] : [received, spent];
  // A bundle has no units.
  const isBundle = action.receiveAsset.asset_class === 'bundle';
  // Any other status is drawn as a failure, with the error as the translation's context to pick a
  // more specific text.
  const hasRun = status === 'successful';
  return (
    <ListItem
      icon={
        <ListItem.CircleIcon icon={hasRun ? Check : Close} tone={hasRun ? 'neutral' : 'negative'} />
      }
      onPress={
        details &&
        (() =>
          navigation.navigate('TransactionReceipt', {
            id: details.ref_id,
            hideManageRecurring: true,
          }))
      }
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>
          {hasRun
            ? t(`ORDER_DETAILS.HISTORY.${action.type}`)
            : t('ORDER_DETAILS.HISTORY.FAILED', { context: error })}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{formatDate({ unixTimestamp: time })}</ListItem.SecondaryLabel>
      </ListItem.Left>
      {details && (
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{isBundle ? spent : traded}</ListItem.RightPrimaryLabel>
          {!isBundle && <ListItem.SecondaryLabel>{other}</ListItem.SecondaryLabel>}
        </ListItem.Right>
      )}
    </ListItem>
  );
}
