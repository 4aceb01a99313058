/*
 * Fills one shared explainer layout with the texts of several information sheets. Some sheets are
 * fixed texts, while others read their route params and put formatted amounts, percentages or
 * asset names into the words. None of them loads data or changes anything, so what they show
 * depends on the params and the texts alone.
 */
import { parseDecimal, useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../base/navigation';
import { ExplainerPanel } from './PanelSheet';
import { useTranslation } from './texts';

export function PriceInfoPanel() {
  const { t } = useTranslation();
  const { tradeType, spread_percent, isEstimate } = useRouteParams<'PriceInfoPanel'>();
  const formatPercent = usePercentFormatter();
  // The param may be a number, a string or missing. Missing counts as 0, and a word such as 'none'
  // gives no decimal at all.
  const spread = parseDecimal(String(spread_percent ?? 0));
  // A buy and a sell speak of a price, a convert of a rate.
  const subject = tradeType === 'convert' ? 'RATE' : 'PRICE';
  // For an order that runs later the body changes to an estimate, but the title still uses
  // `subject`, as there is no LATER title.
  const text = isEstimate ? 'LATER' : subject;
  // Zero, negative and unreadable spreads all get the text without a spread. The param is in
  // percent and the formatter wants a fraction: '0.5' becomes '0.005', which is shown as 0.5%.
  // With `isEstimate` the key then ends in LATER_WITH_SPREAD.
  const body = spread?.gt(0)
    ? t(`INFO_PANEL.PRICE_INFO_PANEL.TEXT.${text}_WITH_SPREAD`, {
        formattedSpreadPercent: formatPercent(spread.div(100).toFixed()),
      })
    : t(`INFO_PANEL.PRICE_INFO_PANEL.TEXT.${text}`);
  const title = t(`INFO_PANEL.PRICE_INFO_PANEL.TITLE.${subject}`);
  return <ExplainerPanel body={body} bodyType="body1" title={title} />;
}

export function FeeHolidayInfoSheet() {
  const { t } = useTranslation();
  return (
    <ExplainerPanel
      body={t('PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_BODY')}
      title={t('PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_TITLE')}
      titleAlign="center"
    />
  );
}

export function QueuedOrderInfoPanelView() {
  const { t } = useTranslation();
  const params = useRouteParams<'QueuedOrderInfoPanel'>();
  // Formatted once, so that title and body name the same amount.
  const amount = useAssetFormatter(params.asset, { decimals: 'asset' })(params.amount);
  return (
    <ExplainerPanel
      body={t('PTL.QUEUED_ORDER_INFO_PANEL.TEXT', { amount })}
      title={t('PTL.QUEUED_ORDER_INFO_PANEL.TITLE', { amount })}
    />
  );
}

export function FractionalShareDisclaimerPanel() {
  const { t } = useTranslation();
  return (
    <ExplainerPanel
      body={t('PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.DESCRIPTION')}
      title={t('PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.TITLE')}
    />
  );
}

export function MarketHoursSpendAssetDisclaimerPanel() {
  const { t } = useTranslation();
  // These params go into the text as they are, so their names have to equal the placeholders
  // `spendAsset` and `receiveAsset`.
  const assets = useRouteParams<'MarketHoursSpendAssetDisclaimerPanel'>();
  return (
    <ExplainerPanel
      body={t('EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.BODY', { ...assets })}
      title={t('EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.TITLE')}
    />
  );
}

export function PDTRestrictedPanel() {
  const { t } = useTranslation();
  return (
    <ExplainerPanel
      body={t('EQUITIES.PDT_RESTRICTED_PANEL.BODY')}
      title={t('EQUITIES.PDT_RESTRICTED_PANEL.TITLE')}
    />
  );
}
