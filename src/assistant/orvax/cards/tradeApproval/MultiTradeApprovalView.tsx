/*
 * Shows a basket of trades that are approved together: its assets, their total, what pays, the
 * fee, and a list of the single trades that can be unfolded. The hook derives all this from the
 * item and holds the one piece of state, whether the list is open. The view formats the total and
 * hands the trades to `Legs`. If the basket has no single total, both the total and the toggle are
 * left out and the list is always open.
 */
import { Button, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useState } from 'react';
import type { MultiTradeApprovalItem } from '../../projection/types';
import { addUp } from '../../projection/v2Quote';
import { useAgentWords } from '../../useAgentWords';
import { AssetStack } from '../AssetStack';
import { DetailRow } from '../DetailRow';
import { HeadlineAmount } from '../HeadlineAmount';
import { ApprovalPaymentMethodIconView } from './ApprovalPaymentMethodIconView';
import {
  deriveMultiTradeAssetSummary,
  deriveMultiTradeLegAmountDecimals,
  deriveMultiTradePrimaryAmount,
} from './approvalRules';
import { useApprovalPaymentMethodIcon } from './paymentMethods';
import { ApprovalSummaryRow, FormattedTradeAmount, TradeDetailRows } from './pieces';
import { useTranslation } from './texts';

export function useMultiTradeApprovalViewController(item: MultiTradeApprovalItem) {
  const { t } = useTranslation();
  const { id, legs, quoteType, paymentMethodLabel, totalFee } = item;
  const [isExpanded, setIsExpanded] = useState(false);
  // Six different assets give four names for the icons and a label like "BTC, ETH, SOL, ADA, +2".
  // Without any legs the label is empty, and the general title takes its place.
  const { visibleAssetNames, label } = deriveMultiTradeAssetSummary(legs);
  // In a purchase the received amount keeps the asset's full decimals and the spent one is
  // shortened for display; in a sale it is the other way round.
  const decimals = deriveMultiTradeLegAmountDecimals(quoteType);
  // A fee named for the whole basket goes before the sum of the legs' fees, even if the two
  // differ. The keys of the legs contain their position because the same asset may be traded twice
  // in one basket.
  return {
    visibleAssetNames,
    assetSummaryLabel: label || t('ORVAX_CHAT.MULTI_TRADE_APPROVAL.TITLE'),
    assetsLabel: t('ORVAX_CHAT.MULTI_TRADE_APPROVAL.ASSETS'),
    totalLabel: t('ORVAX_CHAT.MULTI_TRADE_APPROVAL.YOUR_TOTAL'),
    primaryAmount: deriveMultiTradePrimaryAmount(item),
    fee: totalFee ?? addUp(legs.map(({ quote }) => quote.fee)),
    spendAmountDecimals: decimals.spend,
    receiveAmountDecimals: decimals.receive,
    paymentMethodLabel: useAgentWords()(paymentMethodLabel),
    paymentMethodIcon: useApprovalPaymentMethodIcon(paymentMethodLabel),
    isExpanded,
    expandLabel: t('ORVAX_CHAT.MULTI_TRADE_APPROVAL.VIEW'),
    collapseLabel: t('ORVAX_CHAT.MULTI_TRADE_APPROVAL.HIDE'),
    // Works from the latest state rather than the one of this render, so two quick presses open
    // the list and close it again.
    onToggleExpanded: () => setIsExpanded((isOpen) => !isOpen),
    legs: legs.map(({ asset, quote: { spend, receive } }, place) => ({
      key: `${id}-${asset}-${place}`,
      asset,
      spend,
      receive,
    })),
  };
}

type MultiTradeApprovalViewProps = ReturnType<typeof useMultiTradeApprovalViewController>;

/**
 * The received amount stands above the spent one in sales as well as in purchases; only their
 * decimals change places.
 */
const Legs = ({
  legs,
  spendAmountDecimals,
  receiveAmountDecimals,
}: Pick<MultiTradeApprovalViewProps, 'legs' | 'spendAmountDecimals' | 'receiveAmountDecimals'>) =>
  legs.map(({ key, asset, spend, receive }) => (
    <DetailRow key={key} label={asset}>
      <Text textAlign="right" type="label3">
        <FormattedTradeAmount {...receive} decimals={receiveAmountDecimals} />
      </Text>
      <Text textAlign="right" tone="neutral" type="body4">
        <FormattedTradeAmount {...spend} decimals={spendAmountDecimals} />
      </Text>
    </DetailRow>
  ));

/**
 * The props not named here are gathered in `legs`: the trades themselves and the two settings for
 * decimals, which is just what `Legs` takes. A new prop that is not destructured here would be
 * passed on to it too.
 */
export function MultiTradeApprovalView({
  visibleAssetNames,
  assetSummaryLabel,
  assetsLabel,
  totalLabel,
  primaryAmount,
  fee,
  paymentMethodLabel,
  paymentMethodIcon,
  isExpanded,
  expandLabel,
  collapseLabel,
  onToggleExpanded,
  ...legs
}: MultiTradeApprovalViewProps) {
  // A hook has to run on every render, so it is called even without a primary amount. Its result
  // is then not used.
  const total = useFormattedAsset(primaryAmount?.amount, primaryAmount?.asset);
  return (
    <>
      <Layout align="center" gap={4} horizontal>
        <AssetStack assets={visibleAssetNames} />
        <Text flexShrink={1} type="label2">
          {assetSummaryLabel}
        </Text>
      </Layout>
      {primaryAmount && (
        <Layout gap={1}>
          <Text tone="neutral" type="label3">
            {totalLabel}
          </Text>
          <HeadlineAmount>{total}</HeadlineAmount>
        </Layout>
      )}
      <Divider dashed />
      <ApprovalSummaryRow
        icon={<ApprovalPaymentMethodIconView icon={paymentMethodIcon} />}
        label={paymentMethodLabel}
      />
      <Divider dashed />
      <TradeDetailRows details={fee && [{ label: 'FEE', value: fee }]} />
      <Layout align="center" horizontal justify="between">
        <Text tone="neutral" type="body3">
          {assetsLabel}
        </Text>
        {primaryAmount && (
          <Button
            emphasis="none"
            size="sm"
            text={isExpanded ? collapseLabel : expandLabel}
            onPress={onToggleExpanded}
          />
        )}
      </Layout>
      {/* Without a total, only these say what is agreed to. */}
      {(isExpanded || !primaryAmount) && <Legs {...legs} />}
    </>
  );
}

export const MultiTradeVariant = ({ item }: { item: MultiTradeApprovalItem }) => (
  <MultiTradeApprovalView {...useMultiTradeApprovalViewController(item)} />
);
