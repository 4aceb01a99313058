/*
 * Preselects a balance to pay for a pre-order and clears the choice when the screen goes away. The
 * selection lives in the Redux store, and three effects work on it in turn. The first removes a
 * method that isn't a balance; the store then holds nothing, which lets the second choose one as
 * soon as the balances are loaded. The third clears the selection on cleanup. The caller gets the
 * accepted assets and whether a balance is chosen yet.
 */
import type { AssetReference } from '@frontend/trading-utils';
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useSelectPaymentMethod } from '../payment/useSelectPaymentMethod';
import { ptlPaymentMethodSelector } from '../ptlSlice';

const DOLLAR: AssetReference = { asset: 'USD', asset_class: 'currency' };
/**
 * Accepted in addition to US dollars, but only for the class 'tokenized_asset'.
 */
const DIGITAL_DOLLARS: readonly AssetReference[] = [{ asset: 'USDG', asset_class: 'currency' }];

/** The money is set aside until the listing, which only a balance allows. */
export const IPO_PAYMENT_TYPES: readonly string[] = ['balance'];

/** Keeps a balance selected that can pay for a pre-order, while its amount is entered. */
export function useSelectPaymentMethodForIpo(assetClass: string | undefined) {
  // The two setters take different things: selectPaymentMethod gets an entry of
  // selectablePaymentMethods, while setPaymentMethod writes a plain type, currency and id.
  const { selectablePaymentMethods, selectPaymentMethod, setPaymentMethod } =
    useSelectPaymentMethod();
  const stored = useSelector(ptlPaymentMethodSelector);
  const balances = selectablePaymentMethods.data?.balance;
  // Memoized because the array is a dependency of the effect below. A new array on each render
  // would run that effect each time.
  const ipoAllowedAssets = useMemo(
    () => (assetClass === 'tokenized_asset' ? [DOLLAR, ...DIGITAL_DOLLARS] : [DOLLAR]),
    [assetClass],
  );

  useEffect(() => {
    // A card left over from an earlier trade, for instance, is cleared here. That changes stored,
    // and the next effect then runs with nothing selected.
    if (stored && !IPO_PAYMENT_TYPES.includes(stored.type)) setPaymentMethod(undefined);
  }, [stored, setPaymentMethod]);

  useEffect(() => {
    // Leaves an existing selection alone, and waits while the balances are still loading, since an
    // early run would fall back to dollars although a suitable balance may exist.
    if (stored || !balances) return;
    // Takes the first match in the order of the balances, not in the order of ipoAllowedAssets.
    // Code and asset class must both match, so an asset of another class with the same code
    // doesn't count.
    const allowed = [...balances.values()].find((method) =>
      ipoAllowedAssets.some(
        ({ asset, asset_class }) => method.code === asset && method.assetClass === asset_class,
      ),
    );
    // Without a suitable balance, US dollars are selected all the same, so the screen has a
    // currency to show. This also fills stored, which keeps the effect from choosing again.
    if (allowed) selectPaymentMethod(allowed);
    else setPaymentMethod({ type: 'balance', currency: DOLLAR.asset, id: DOLLAR.asset });
  }, [stored, balances, ipoAllowedAssets, selectPaymentMethod, setPaymentMethod]);

  // The returned function is the cleanup, so nothing is cleared on mount. It runs on unmount, and
  // also whenever selectPaymentMethod gets a new identity.
  useEffect(() => () => selectPaymentMethod(undefined), [selectPaymentMethod]);

  // False until the effects have put a balance in place, for example on the first render with an
  // empty store.
  return { ipoAllowedAssets, isChosen: stored?.type === 'balance' };
}
