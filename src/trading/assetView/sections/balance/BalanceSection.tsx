/*
 * Shows what the customer holds of the page's asset: the balance, the part that can be traded and
 * how the holding has performed. `BalanceSection` reads the data once and hands the same object to
 * its parts, each of which drops out by itself when it has nothing to tell. The balance comes
 * either as a large figure with an icon or as two rows, depending on `useHideAssetInfo`. A failure
 * takes the place of all parts, but only while no total is known.
 */
import { FailureMessage, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useOwnText, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../../base/navigation';
import { balancesVisibilitySelector } from '../../../../base/preferences';
import { HiddenHeroPrice } from '../../../../components/balances';
import { HeroFigure } from '../../../../components/HeroFigure';
import { changeTrend, TradeAssetIcon } from '../../../../markets/markets';
import type { PageAsset } from '../../params';
import { useHideAssetInfo } from '../../useHideAssetInfo';
import { Section } from '../Section';
import { StatListItem } from '../StatListItem';
import { sectionTexts } from '../texts';

import { type BalanceSectionData, useBalanceSectionData } from './useBalanceSectionData';

const { useTranslation } = sectionTexts;

interface Props {
  asset: PageAsset;
  /**
   * The result of a single hook call in `BalanceSection`, so that all rows show the same state.
   */
  balance: BalanceSectionData;
}

/**
 * Shared by the rows for the holding and for its tradable part, so that amounts of the asset are
 * written alike in both.
 */
const useAmountFormatter = (asset: PageAsset) =>
  useAssetFormatter(asset, { decimals: 'asset', isOwn: true });

function Performance({ balance: { assetPnL, averageBuyPrice } }: Pick<Props, 'balance'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useQuoteAssetFormatter({ isOwn: true });
  const showOwn = useOwnText();
  // Stands below the hooks, because React needs the same hook calls on each render. Without an
  // unrealized return the average price and the cost basis are left out as well.
  if (!assetPnL.upnl) return null;
  // Derived from the value rather than from the formatted text, and used for the amount, the
  // percentage and the arrow, so the three can't disagree.
  const tone = changeTrend(assetPnL.value);
  return (
    <>
      <StatListItem
        leftPrimaryLabel={t('AVERAGE_BUY_PRICE.PANEL.HEADING')}
        rightPrimaryLabel={averageBuyPrice}
        onExplain={() => navigation.navigate('AverageBuyPriceBottomSheet')}
      />
      <StatListItem
        leftPrimaryLabel={t('COST_BASIS.LABEL')}
        rightPrimaryLabel={format(assetPnL.costBasis)}
        onExplain={() => navigation.navigate('CostBasisBottomSheet')}
      />
      <StatListItem
        leftPrimaryLabel={t('UNREALIZED_RETURN.PANEL.HEADING')}
        rightPrimaryLabel={showOwn(assetPnL.upnl)}
        rightPrimaryLabelTone={tone}
        rightSecondaryLabel={assetPnL.upnlPercentage}
        rightSecondaryLabelTone={tone}
        showTrendArrow
        onExplain={() => navigation.navigate('UnrealizedReturnBottomSheet')}
      />
    </>
  );
}

/** Only where a part of the balance is tied up. */
function AvailableToTrade({ asset, balance: { total, availableToTrade } }: Props) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatAmount = useAmountFormatter(asset);
  // A total of '2' with '0.5' available leaves 1.5 tied up. The text '0' is truthy, so a balance
  // that is tied up entirely still gets through; only a missing or empty value ends in undefined.
  const tiedUp = total && availableToTrade ? Decimal.sub(total, availableToTrade) : undefined;
  // Drops the row for an unknown difference, for 0 and for a negative one.
  if (!tiedUp?.gt(0)) return null;

  // Used in the row and again in its sheet, so both show the same text. In the sheet it comes
  // without `onExplain`, which keeps the label there from opening the sheet again.
  const available = {
    leftPrimaryLabel: t('AVAILABLE_TO_TRADE.PANEL.HEADING'),
    rightPrimaryLabel: formatAmount(availableToTrade),
  };
  // Travels as a navigation parameter, so an open sheet keeps the amounts from the moment of the
  // tap. `toFixed()` without an argument writes 0.00000001 in full, where `toString()` would give
  // 1e-8.
  const availableToTradeContent = (
    <Layout>
      <StatListItem {...available} />
      <StatListItem
        leftPrimaryLabel={t('ASSET_DETAIL.BALANCE.NOT_AVAILABLE')}
        rightPrimaryLabel={formatAmount(tiedUp.toFixed())}
      />
    </Layout>
  );
  return (
    <StatListItem
      {...available}
      onExplain={() =>
        navigation.navigate('AvailableToTradeBottomSheet', { availableToTradeContent })
      }
    />
  );
}

/** The customer's own currency has no price, so its balance is the page's figure. */
function CashBalance({ asset, balance }: Props) {
  // When balances are switched to hidden, a placeholder replaces the whole figure, including its
  // loading state.
  const format = useQuoteAssetFormatter();
  return (
    <Layout align="center" gap={4} horizontal spacingVertical={3}>
      <TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="xl" />
      {useSelector(balancesVisibilitySelector) ? (
        <HeroFigure
          format={format}
          skeleton={balance.isLoading}
          type="heading3"
          value={balance.total}
        />
      ) : (
        <HiddenHeroPrice />
      )}
    </Layout>
  );
}

/**
 * Two rows for the same holding: its worth in the quote currency first, then the amount of the
 * asset itself.
 */
function Holding({ asset, balance }: Props) {
  const { t } = useTranslation();
  const formatAmount = useAmountFormatter(asset);
  const formatWorth = useQuoteAssetFormatter({ isOwn: true });
  return (
    <>
      <StatListItem
        isLoading={balance.isLoading}
        leftPrimaryLabel={t('ASSET_DETAIL.BALANCE.VALUE')}
        rightPrimaryLabel={formatWorth(balance.quoteTotal)}
      />
      <StatListItem
        isLoading={balance.isLoading}
        leftPrimaryLabel={t('ASSET_DETAIL.BALANCE.AMOUNT')}
        rightPrimaryLabel={formatAmount(balance.total)}
      />
    </>
  );
}

export function BalanceSection({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const balance = useBalanceSectionData({ asset });
  const { hideBalanceIcon } = useHideAssetInfo(asset.asset, asset.asset_class);
  // Compares with the text '0', so a total that is still unknown keeps the section, with its
  // loading or failure state. A balance shown with the icon stays even when it is zero.
  if (hideBalanceIcon && balance.total === '0') return null;
  const Figures = hideBalanceIcon ? Holding : CashBalance;
  // A refresh that fails after a total has arrived leaves the known figures in place. The retry
  // goes through the `refetch` that comes with the balance.
  return (
    <Section testID="AssetBalance" title={t('ASSET_DETAIL.BALANCE.TITLE')}>
      {balance.total === undefined && balance.isFailing ? (
        <FailureMessage
          title={t('ASSET_DETAIL.BALANCE.ERROR')}
          onRetry={() => void balance.refetch()}
        />
      ) : (
        <>
          <Figures asset={asset} balance={balance} />
          <AvailableToTrade asset={asset} balance={balance} />
          <Performance balance={balance} />
        </>
      )}
    </Section>
  );
}
