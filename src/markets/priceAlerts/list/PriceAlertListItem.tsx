/*
 * Shows one alert as a row with its condition and its distance from the live price, and lets the
 * customer change or delete it. A press opens `PriceAlertSheet`, which gets both actions as
 * callbacks, while a swipe deletes directly through the same `onDelete`. An edit goes through the
 * editor and comes back as an update of this alert. The callbacks here only track, show toasts and
 * close the editor; the cached list is changed by the mutations themselves.
 */
import type { Tone } from '@frontend/design-system-core';
import { ListItem, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { toPlainText, usePercentFormatter } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { GoneError, type MarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { getCurrentRoute, toCallbackParam, useRootNavigation } from '../../../base/navigation';
import { SwipeToDelete } from '../../../components/SwipeToDelete';
import { TradeListAssetIcon, useAssetPriceInfo } from '../../markets';

import { useArchivePriceAlertMutation, useUpdatePriceAlert } from '../mutations';
import { useTranslation } from '../texts';
import { showDone, showFailure } from '../toasts';
import { useOpenAlertEditor } from '../useOpenAlertEditor';
import { usePriceAlertFormatter } from './usePriceAlertFormatter';

/** The only part of a row that a tick renders. */
export function PercentageToTriggerPrice({
  base,
  quote,
  alertTriggerPrice,
  tone = 'neutral',
}: {
  base: string;
  quote: string;
  alertTriggerPrice: number;
  tone?: Tone;
}) {
  // Subscribed to here and not in the row, so a new price doesn't render the icon, the texts and
  // the swipe area again. An alert at 210 with a live price of 200 shows 210 / 200 - 1, which is
  // five per cent.
  const price = useAssetPriceInfo(base, quote)?.last;
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'exceptZero' });
  // Without a price, or at zero, there is nothing to divide by, so no distance is shown.
  if (!price) return null;
  return (
    <ListItem.RightPrimaryLabel tone={tone} type="label3">
      {formatPercent(alertTriggerPrice / price - 1)}
    </ListItem.RightPrimaryLabel>
  );
}

export const PriceAlertListItemSkeleton = () => (
  <ListItem icon={<TradeListAssetIcon asset="BTC" assetClass="currency" skeleton />}>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel skeleton skeletonWidth={100} />
      <ListItem.SecondaryLabel skeleton skeletonWidth={150} />
    </ListItem.Left>
  </ListItem>
);

export function PriceAlertListItem({ alert }: { alert: MarketAlertTrigger }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { base, quote, pairName, baseAssetName, alertTriggerPrice, priceFormatter } =
    usePriceAlertFormatter(alert);
  const openEditor = useOpenAlertEditor(base, quote);

  const leaveEditor = () => {
    // The customer may have left the editor before the answer arrives, and going back would then
    // close some other screen.
    if (getCurrentRoute() === 'PriceTargetView') navigation.goBack();
  };
  const { updateAlert } = useUpdatePriceAlert({
    onSuccess() {
      trackingPlan.priceAlertUpdated({ pair: pairName });
      showDone('UPDATED');
      leaveEditor();
    },
    onError(error) {
      showFailure('SAVE', error);
      // Trying again can't save an alert that no longer exists, so the editor closes. After other
      // errors it stays open for another try.
      if (error instanceof GoneError) leaveEditor();
    },
  });
  const archive = useArchivePriceAlertMutation({
    onSuccess() {
      trackingPlan.priceAlertDeleted({ pair: pairName });
      showDone('DELETED');
    },
    onError: (error) => showFailure('DELETE', error),
  });
  // While the alert is being deleted, the row takes neither a swipe nor a press, so it can't start
  // a second action on it.
  const isLeaving = archive.isPending;

  // Narrows the predicate to the two for which there are texts; whatever isn't `ge` reads as `le`.
  const predicate = alert.condition.predicate === 'ge' ? 'ge' : 'le';
  const condition = t(`NOTIFICATIONS.PRICE_ALERTS.CONDITION.${predicate}`, {
    price: priceFormatter(alertTriggerPrice),
  });
  const onDelete = () => archive.mutate({ id: alert.id });
  // The editor is handed the present trigger price, and the id is kept, so the answer changes this
  // alert instead of adding one.
  const onEdit = () =>
    openEditor((input) => updateAlert(alert.id, input), toPlainText(alertTriggerPrice));
  // React Navigation expects parameters that can be serialized, so the two functions go through
  // `toCallbackParam`. The condition is passed as finished text, as it reads in the row at the
  // time of the press.
  const openActions = () =>
    navigation.navigate('PriceAlertSheet', {
      name: baseAssetName,
      condition,
      onEdit: toCallbackParam(onEdit),
      onDelete: toCallbackParam(onDelete),
    });

  return (
    <SwipeToDelete
      enabled={!isLeaving}
      onDelete={onDelete}
      onPress={isLeaving ? undefined : openActions}
    >
      <ListItem icon={<TradeListAssetIcon asset={base} assetClass="currency" />}>
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{baseAssetName}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>{condition}</ListItem.SecondaryLabel>
        </ListItem.Left>
        <ListItem.Right>
          {archive.isPending ? (
            <LoadingSpinner size="sm" />
          ) : (
            <PercentageToTriggerPrice {...{ base, quote, alertTriggerPrice }} />
          )}
        </ListItem.Right>
      </ListItem>
    </SwipeToDelete>
  );
}
