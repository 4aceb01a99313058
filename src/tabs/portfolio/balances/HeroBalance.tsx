import { useFlow, useTap } from '@frontend/app-core';
import { useTypeStyle } from '@frontend/design-system-core';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { HeroFigure } from '../../../components/HeroFigure';
import type { BalanceSelection$ } from '../performance/balanceSelection';
import { HiddenHeroPrice } from './HiddenHeroPrice';
import { usePortfolioBalances } from './usePortfolioHoldings';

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

/** The portfolio's total, or what it was at the finger on the chart. */
export function HeroBalance({ balanceObservable$, balancesHidden, quoteAsset }: HeroBalanceProps) {
  const { balance, isLoading } = usePortfolioBalances();
  const selected = useTap(useFlow(() => balanceObservable$?.balance.get(), [balanceObservable$]));
  const format = useAssetFormatter(quoteAsset);
  // As high as the hidden total, so that nothing below moves when it is hidden.
  const minHeight = useTypeStyle('heroNumber').lineHeight;

  return (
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
  );
}
