/*
 * Draws a button that opens price alert creation at a price picked on the chart. It stays away
 * when alerts can't be created for the asset, when the creation route isn't available, or when no
 * price text results.
 */
import { BellPlus } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { limitSignificantDigits, toPlainText, usePriceFormatter } from '@frontend/formatting-core';
import { useOptionalRoute } from '../../../base/navigation';

import { useCanCreatePriceAlerts } from '../header/BellIcon';
import type { PageAsset } from '../params';
import { useTranslation } from '../texts';

interface AlertAtTargetProps {
  asset: PageAsset;
  /** Picked on the chart, in the currency that it had then. */
  target: { price: number; quote: string };
}

export function AlertAtTarget({ asset, target }: AlertAtTargetProps) {
  const { t } = useTranslation();
  // Taken from the target and not from the page: after a change of currency, the old number would
  // otherwise be paired with the new one.
  const { quote } = target;
  const openCreation = useOptionalRoute('PriceAlertCreation');
  const canCreate = useCanCreatePriceAlerts({ asset });
  const formatPrice = usePriceFormatter(quote);
  // The same shortened price goes on the button and to the creation screen, so the alert starts
  // from the number that was read.
  const price = limitSignificantDigits(toPlainText(target.price) ?? '');
  if (!canCreate || !openCreation || !price) return null;
  return (
    <Button
      emphasis="medium"
      iconStart={BellPlus}
      size="lg"
      spacingHorizontal={5}
      spacingTop={4}
      text={t('ASSET_DETAIL.CHART.ALERT_AT', { price: formatPrice(price) })}
      onPress={() => openCreation({ asset: asset.asset, quote, price })}
    />
  );
}
