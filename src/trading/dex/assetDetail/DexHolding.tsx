/*
 * Shows what the stored wallet holds of one token, or a prompt to open the wallet where none is
 * marked as open. DexHolding reads the stored `hasDexWallet` flag and mounts one of two branches,
 * so Position and its query start once the flag is set. The prompt is exported because the order
 * and transaction lists, which read the same flag, show it too.
 */
import { Button, Layout, QueryState, Text } from '@frontend/design-system-ui-kit-mobile';
import { type DexToken, useDexTokenPositionQuery } from '@frontend/dex-trading';
import {
  useAssetFormatter,
  useFormattingSettings,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useStoredValue } from '@frontend/storage';
import { hasDexWallet } from '../../../markets/balances';
import { changeTrend } from '../../../markets/markets';
import { Section, StatListItem } from '../../assetView';

import { formatPercentLabel } from '../formats';
import { useTranslation } from '../texts';
import { useTokenQuantityFormatter } from '../useTokenQuantityFormatter';
import { useEnterWallet } from '../wallet/useEnterWallet';

/** Nobody knows what a wallet holds before its owner has entered it. */
export function ClosedWallet() {
  const { t } = useTranslation();
  // `isEntering` keeps the button in its loading state while the wallet is being opened. The
  // callback handed to `enterWallet` is empty, as this prompt has no step of its own to take
  // afterwards.
  const { enterWallet, isEntering } = useEnterWallet();
  return (
    <Layout gap={4} spacingBottom={2}>
      <Text tone="neutral" type="body2">
        {t('DEX.WALLET.CLOSED')}
      </Text>
      <Button
        emphasis="medium"
        loading={isEntering}
        onPress={() => enterWallet(() => {})}
        size="lg"
        text={t('DEX.WALLET.ENTER')}
      />
    </Layout>
  );
}

/**
 * Mounted for an open wallet, so its query needs no `enabled` switch. The `position &&` guard
 * below keeps the rows from reading fields of a null position.
 */
function Position({ token }: { token: DexToken }) {
  const { t } = useTranslation();
  const { tokenId, currency: quoteAsset, symbol } = token;
  const format = useAssetFormatter(quoteAsset, { isOwn: true });
  // Handed on to `formatPercentLabel`, which is called inside the render callback, where no hook
  // may run. The percentage takes its tone from the sum gained or lost, so both labels of the
  // return row have one colour.
  const { numberFormat } = useFormattingSettings();
  const formatPrice = usePriceFormatter(quoteAsset);
  const formatAmount = useTokenQuantityFormatter(symbol, { isOwn: true });
  // Asks for figures in the same currency that the formatters above are built with. Change one
  // without the other and the sums would carry the wrong currency.
  const query = useDexTokenPositionQuery({ tokenId, quoteAsset });
  return (
    <QueryState
      empty={{ body: t('DEX.ASSET_DETAIL.HOLDING.EMPTY', { asset: symbol }) }}
      failure={{ title: t('DEX.ASSET_DETAIL.HOLDING.ERROR') }}
      name="On-chain holding"
      query={query}
    >
      {(position) =>
        position && (
          <>
            <StatListItem
              leftPrimaryLabel={t('DEX.ASSET_DETAIL.HOLDING.VALUE')}
              rightPrimaryLabel={format(position.value)}
            />
            <StatListItem
              leftPrimaryLabel={t('DEX.ASSET_DETAIL.HOLDING.AMOUNT')}
              rightPrimaryLabel={formatAmount(position.quantity)}
            />
            <StatListItem
              leftPrimaryLabel={t('DEX.ASSET_DETAIL.HOLDING.AVERAGE_PRICE')}
              rightPrimaryLabel={formatPrice(position.averageEntryPrice)}
            />
            <StatListItem
              leftPrimaryLabel={t('DEX.ASSET_DETAIL.HOLDING.RETURN')}
              rightPrimaryLabel={format(position.unrealizedPnl)}
              rightPrimaryLabelTone={changeTrend(position.unrealizedPnl)}
              rightSecondaryLabel={formatPercentLabel(
                position.unrealizedPnlPercentage,
                numberFormat,
              )}
              rightSecondaryLabelTone={changeTrend(position.unrealizedPnl)}
            />
          </>
        )
      }
    </QueryState>
  );
}

/** What the customer's wallet holds of the token. */
export function DexHolding({ token }: { token: DexToken }) {
  const { t } = useTranslation();
  const [hasWallet] = useStoredValue(hasDexWallet);
  return (
    <Section testID="DexHolding" title={t('DEX.ASSET_DETAIL.HOLDING.TITLE')}>
      {hasWallet ? <Position token={token} /> : <ClosedWallet />}
    </Section>
  );
}
