/*
 * Shows how much of a buying limit is used and what remains, for cards, the device wallet and
 * linked banks. Three small views fix the payment type; the shared view reads the asset from the
 * route, picks the matching quota out of the loaded methods and formats it. The panel itself only
 * displays strings, so it can also be used with amounts from elsewhere.
 */
import { data } from '@frontend/cts-core';
import { InfoSheet, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../../base/navigation';
import { LimitTable } from './LimitTable';
import { type BuyingLimitType, selectQuota } from './quotas';
import { useTranslation } from './texts';

interface BuyingLimitPanelProps {
  type: BuyingLimitType;
  /**
   * This and the next two are formatted already. Left out, they appear as a dash.
   */
  limit?: string;
  used?: string;
  available?: string;
  /**
   * When given, the sheet also asks whether the customer wants to buy more. The views below don't
   * pass it.
   */
  onFooterPress?: () => void;
}

export function BuyingLimitPanel({
  type,
  limit,
  used,
  available,
  onFooterPress,
}: BuyingLimitPanelProps) {
  // The type becomes part of a text key, CARD giving SUBHEADING_CARD, so a new type needs a
  // subheading too.
  const { t } = useTranslation();
  return (
    <InfoSheet
      actions={[{ text: t('PTL.BUYING_LIMIT.FOOTER_CTA'), onPress: onFooterPress }]}
      body={t(`PTL.BUYING_LIMIT.SUBHEADING_${type}`)}
      title={t('PTL.BUYING_LIMIT.HEADING')}
    >
      <LimitTable
        left={[t('PTL.BUYING_LIMIT.AVAILABLE'), available]}
        taken={[t('PTL.BUYING_LIMIT.USED'), used]}
        whole={[t('PTL.BUYING_LIMIT.LIMIT'), limit]}
      />
      {onFooterPress && <Text textAlign="center">{t('PTL.BUYING_LIMIT.FOOTER')}</Text>}
    </InfoSheet>
  );
}

function BuyingLimitView({ type }: { type: BuyingLimitType }) {
  // All three routes end up here, so each has to carry `assetName`, although the type names just
  // the card route.
  const { assetName } = useRouteParams<'TradeCardBuyingLimit'>();
  const format = useAssetFormatter(assetName);
  // Undefined while loading, and also when the method has no limit in this asset. The table shows
  // both cases as dashes, as with JPY for a linked bank.
  const { data: quota } = data.getInstantMethods.useGetInstantMethods({
    options: { select: (methods) => selectQuota(methods, type, assetName) },
  });
  return (
    <BuyingLimitPanel
      available={quota && format(quota.available)}
      limit={quota && format(quota.limit)}
      type={type}
      used={quota && format(quota.used)}
    />
  );
}

export const TradeCardBuyingLimitView = () => <BuyingLimitView type="CARD" />;
export const TradeWalletPayBuyingLimitView = () => <BuyingLimitView type="GOOGLE" />;
export const TradeACHPlaidBuyingLimitView = () => <BuyingLimitView type="ACH_PLAID" />;
