/*
 * Stacks the small print of the order review: when the order will run, what a tokenized asset is,
 * and the terms. The last part is always there, while the first two depend on the order. A payment
 * by achPlaid swaps the plain terms for the customer's leave to debit the account, which has its
 * own link to them.
 */
import type { ScheduledOrderType } from '@frontend/cts-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import type { AssetReference } from '@frontend/trading-utils';
import type { LegacyPaymentMethod } from '../../payment/methods';
import type { TradeType } from '../../router/params';
import { linkTo, SmallPrint } from './smallPrint';
import { Trans, useTranslation } from './texts';
import { useAchPlaidDisclaimer } from './useAchPlaidDisclaimer';
import { useTarsel } from './useTarsel';

interface TradeDisclaimersProps {
  asset: AssetReference;
  tradeType: TradeType;
  isMarketUnavailable: boolean;
  paymentMethod?: LegacyPaymentMethod;
  scheduledOrderType?: ScheduledOrderType;
  /**
   * Picks a variant of the timing text: 'custom' with 'sl' reads the text under 'custom_sl'.
   */
  tradeAssistantOrderType?: 'sl' | 'tp';
}

export function TradeDisclaimers({
  asset,
  tradeType,
  isMarketUnavailable,
  paymentMethod,
  scheduledOrderType,
  tradeAssistantOrderType,
}: TradeDisclaimersProps) {
  const { t } = useTranslation();
  const { tosLink } = useTarsel();
  const { makeDisclaimerContent } = useAchPlaidDisclaimer({ orderType: scheduledOrderType });
  // A schedule wins over a closed market: a 'recurring' order shows its own text even while the
  // market is unavailable. With neither, no timing text is shown.
  const timing = scheduledOrderType ?? (isMarketUnavailable ? 'queued' : undefined);
  return (
    <Layout gap={2} spacingHorizontal={5}>
      {timing && (
        <SmallPrint type="body3">
          {t(`PTL.CONFIRM.DISCLAIMER.${timing}`, { context: tradeAssistantOrderType })}
        </SmallPrint>
      )}
      {asset.asset_class === 'tokenized_asset' && tradeType !== 'sell' && (
        <SmallPrint>{t('PTL.CONFIRM.DISCLAIMER.TOKENIZED')}</SmallPrint>
      )}
      <SmallPrint>
        {paymentMethod?.type === 'achPlaid' ? (
          makeDisclaimerContent({
            TermsOfServiceElement: (
              <Text accessibilityRole="link" textDecorationLine="underline" tone="brand" />
            ),
          })
        ) : (
          <Trans
            components={{ terms: linkTo(() => openInAppBrowser(tosLink)) }}
            i18nKey="PTL.CONFIRM.DISCLAIMER.TERMS"
          />
        )}
      </SmallPrint>
    </Layout>
  );
}
