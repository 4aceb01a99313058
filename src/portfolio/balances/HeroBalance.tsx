/*
 * Shows one large amount, split into parts so that its fraction can be dimmed. Hidden balances are
 * replaced by another component before anything is formatted.
 */
import { useTap } from '@frontend/app-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { BalanceSelection$ } from '../performance/balanceSelection';
import { HiddenHeroPrice } from './HiddenHeroPrice';

/**
 * The separator and the digits after it: of 12.34, the ".34" is dimmed. Each occurs at most once
 * in a number, so the type can serve as React key.
 */
const FRACTION = new Set(['decimal', 'fraction']);

interface HeroBalanceProps {
  balance: string | undefined;
  balanceObservable$: BalanceSelection$;
  balancesHidden: boolean;
  quoteAsset: string;
}

/** The portfolio's total, or what it was at the finger on the chart. */
export function HeroBalance({
  balance,
  balanceObservable$,
  balancesHidden,
  quoteAsset,
}: HeroBalanceProps) {
  const selected = useTap(balanceObservable$.balance);
  const format = useAssetFormatter(quoteAsset);
  const shown = selected ?? balance;
  const isLoading = shown === undefined;
  // Stands below the hooks, which must run in the same order on each render, whether balances are
  // hidden or not.
  if (balancesHidden) return <HiddenHeroPrice skeleton={isLoading} />;

  const parts = isLoading ? [] : format.toParts(shown);
  return (
    <Text
      type="heading1"
      accessibilityRole="header"
      adjustsFontSizeToFit
      numberOfLines={1}
      skeleton={isLoading}
      skeletonWidth={200}
    >
      {parts.map(({ type, value }) =>
        FRACTION.has(type) ? (
          <Text key={type} tone="dimmed">
            {value}
          </Text>
        ) : (
          value
        ),
      )}
    </Text>
  );
}
