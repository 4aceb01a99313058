import { useFlow, useTap } from '@frontend/app-core';
import { getBorvikLoanBalance } from '@frontend/consumer-loans';
import { useTypeStyle } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useFormattedAsset } from '@frontend/formatting-core';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { HiddenHeroPrice } from '../../../components/balances';
import { HeroFigure } from '../../../components/HeroFigure';
import { usePortfolioBalances, usePortfolioSummary } from '../../../markets/balances';

import type { BalanceSelection$ } from '../performance/balanceSelection';
import { useTranslation } from '../texts';

/** The largest type in which a text of that length fits a narrow phone. */
function typeFor({ length }: string) {
  if (length <= 11) return 'heading1';
  return length <= 15 ? 'heading2' : 'heading3';
}

interface HeroBalanceProps {
  /** Where the screen has a chart to scrub. */
  balanceObservable$?: BalanceSelection$;
  balancesHidden: boolean;
  quoteAsset: string;
}

const hasBorrowed$ = defineLastAnswer('has_borrowed', [true, false]);

/** What is lent stands among the customer's assets, but is to be given back. */
function Borrowed({ quoteAsset }: { quoteAsset: string }) {
  const { t } = useTranslation();
  const { data, isLoading } = usePortfolioSummary();
  const borrowed = getBorvikLoanBalance(data);
  const amount = useFormattedAsset(borrowed, quoteAsset);
  const hasBorrowed = useLastAnswer(hasBorrowed$, data && borrowed !== 0);
  if (!hasBorrowed || !(data || isLoading)) return null;
  return (
    <Text skeleton={!data} spacingBottom={2} testID="Borrowed" tone="neutral" type="body2">
      {t('PORTFOLIO.BORROWED', { amount })}
    </Text>
  );
}

/** The portfolio's total, or what it was at the finger on the chart. */
export function HeroBalance({ balanceObservable$, balancesHidden, quoteAsset }: HeroBalanceProps) {
  const { balance, isLoading } = usePortfolioBalances();
  const selected = useTap(useFlow(() => balanceObservable$?.balance.get(), [balanceObservable$]));
  const format = useAssetFormatter(quoteAsset);
  // As high as the hidden total, so that nothing below moves when it is hidden.
  const minHeight = useTypeStyle('heroNumber').lineHeight;

  return (
    <>
      <Layout justify="center" style={{ minHeight }} testID="TotalValue">
        {balancesHidden ? (
          <HiddenHeroPrice skeleton={isLoading} />
        ) : (
          <HeroFigure
            format={format}
            skeleton={isLoading}
            type={typeFor(format(balance))}
            value={selected ?? balance}
          />
        )}
      </Layout>
      {!balancesHidden && <Borrowed quoteAsset={quoteAsset} />}
    </>
  );
}
