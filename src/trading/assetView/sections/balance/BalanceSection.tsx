import { FailureMessage, Layout } from '@frontend/design-system-ui-kit-mobile';
import {
  DEFAULT_OBSCURE_MASK,
  type FormattableValue,
  useAssetFormatter,
  useQuoteAssetFormatter,
} from '@frontend/formatting-core';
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
  balance: BalanceSectionData;
}

/** Both give the mask while the customer hides their balances. */
function useBalanceFormatters(asset: PageAsset) {
  const isVisible = useSelector(balancesVisibilitySelector);
  const amount = useAssetFormatter(asset, { decimals: 'asset' });
  const worth = useQuoteAssetFormatter();
  return {
    isVisible,
    formatAmount: (value: FormattableValue) => (isVisible ? amount : amount.obscure)(value),
    formatWorth: (value: FormattableValue) => (isVisible ? worth : worth.obscure)(value),
  };
}

function Performance({ asset, balance: { assetPnL, averageBuyPrice } }: Props) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { isVisible, formatWorth } = useBalanceFormatters(asset);
  if (!assetPnL.upnl) return null;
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
        rightPrimaryLabel={formatWorth(assetPnL.costBasis)}
        onExplain={() => navigation.navigate('CostBasisBottomSheet')}
      />
      <StatListItem
        leftPrimaryLabel={t('UNREALIZED_RETURN.PANEL.HEADING')}
        rightPrimaryLabel={isVisible ? assetPnL.upnl : DEFAULT_OBSCURE_MASK}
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
  const { formatAmount } = useBalanceFormatters(asset);
  const tiedUp = total && availableToTrade ? Decimal.sub(total, availableToTrade) : undefined;
  if (!tiedUp?.gt(0)) return null;

  const available = {
    leftPrimaryLabel: t('AVAILABLE_TO_TRADE.PANEL.HEADING'),
    rightPrimaryLabel: formatAmount(availableToTrade),
  };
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

function Holding({ asset, balance }: Props) {
  const { t } = useTranslation();
  const { formatAmount, formatWorth } = useBalanceFormatters(asset);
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
  if (hideBalanceIcon && balance.total === '0') return null;
  const Figures = hideBalanceIcon ? Holding : CashBalance;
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
          <Performance asset={asset} balance={balance} />
        </>
      )}
    </Section>
  );
}
