/*
 * Opens the bitcoin vault sheet over the home tabs and stores that it was shown. The portfolio is
 * asked for only once the other conditions on the customer and the screen hold.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { type PortfolioDetailAnswer, usePortfolioDetail } from '@frontend/portfolio-sdk';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsSettledOnHomeTabs } from '../../base/navigation';
import { useBtcHybridStrategies } from '../../markets/earnRates';

const upsellShown = defineStoredValue('btc_vault_upsell_shown', {
  default: false,
  owner: 'customer',
});

/**
 * An asset without a class counts as a currency, while one coded BTC in another class is passed
 * over.
 */
const selectHoldsBitcoin = ({ data }: PortfolioDetailAnswer) =>
  data?.result?.assets?.some(
    ({ asset, class: assetClass = 'currency', cash_balance }) =>
      asset === 'BTC' && assetClass === 'currency' && Number(cash_balance) > 0,
  );

/** Tells each customer who holds bitcoin of the vault, once. */
export function useBtcVaultUpsellStartupTrigger(): void {
  const isVaultEnabled = useBooleanFlag('enableBtcVault');
  const customer = useSelector(userHashSelector);
  const [wasShown, setWasShown] = useStoredValue(upsellShown);
  // The hook has to come first: behind an && it would be skipped on some renders, which React
  // doesn't allow.
  const enabled = useIsSettledOnHomeTabs() && isVaultEnabled && customer !== undefined && !wasShown;
  const { data: holdsBitcoin } = usePortfolioDetail({
    options: { enabled, subscribed: enabled, select: selectHoldsBitcoin },
  });

  const { hasBtcHybridStrategies } = useBtcHybridStrategies();

  // The sheet is opened within the condition, so the flag is stored only if that succeeded.
  // Otherwise the next change of a dependency tries again.
  useEffect(() => {
    if (
      enabled &&
      holdsBitcoin &&
      hasBtcHybridStrategies &&
      openOverTabs('BtcVaultUpsellSheet', undefined)
    ) {
      setWasShown(true);
    }
  }, [enabled, holdsBitcoin, hasBtcHybridStrategies, setWasShown]);
}
