/*
 * Opens the Bitcoin vault's upsell sheet over the home tabs when the conditions for it are met.
 * They are gathered into one flag, which also holds back the portfolio query, so holdings are
 * fetched only for a customer who could still be shown the sheet. Once it has opened, a stored
 * mark for that customer turns the flag off again.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { type PortfolioDetailAnswer, usePortfolioDetail } from '@frontend/portfolio-sdk';
import { persistentStorage } from '@frontend/storage';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { useEffect } from 'react';
import { useMMKVBoolean } from 'react-native-mmkv';
import { useSelector } from 'react-redux';
import { useIsSettledOnHomeTabs } from '../home/startup/useIsSettledOnHomeTabs';
import { openOverTabs, useHasRootRoute } from '../navigation';

/** A digest, since the key outlasts the sign-out and must not tell who was here. */
const getShownKey = (customer = '') =>
  `btc_vault_upsell_shown_${bytesToHex(sha256(utf8ToBytes(customer)))}`;

/**
 * An entry without a class counts as a currency. Missing data gives undefined, which the effect
 * treats like holding none.
 */
const selectHoldsBitcoin = ({ data }: PortfolioDetailAnswer) =>
  data?.result?.assets?.some(
    ({ asset, class: assetClass = 'currency', cash_balance }) =>
      asset === 'BTC' && assetClass === 'currency' && Number(cash_balance) > 0,
  );

/** Tells each customer who holds bitcoin of the vault, once. */
export function useBtcVaultUpsellStartupTrigger(): void {
  const isVaultEnabled = useBooleanFlag('enableBtcVault');
  const hasVault = useHasRootRoute('VaultIntroScreen');
  const customer = useSelector(userHashSelector);
  const [wasShown, setWasShown] = useMMKVBoolean(getShownKey(customer), persistentStorage);
  // The hook has to stay first in this chain: behind another condition it would be skipped on some
  // renders, which React forbids.
  const enabled =
    useIsSettledOnHomeTabs() && isVaultEnabled && hasVault && customer !== undefined && !wasShown;
  const { data: holdsBitcoin } = usePortfolioDetail({
    options: { enabled, subscribed: enabled, select: selectHoldsBitcoin },
  });

  useEffect(() => {
    // The mark is set only when openOverTabs reports success, so a sheet that could not open isn't
    // taken as shown.
    if (enabled && holdsBitcoin && openOverTabs('BtcVaultUpsellSheet', undefined)) {
      setWasShown(true);
    }
  }, [enabled, holdsBitcoin, setWasShown]);
}
