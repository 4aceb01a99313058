import { flow$, fromObservableStore$, queryRequestParam } from '@frontend/app-core';
import { createInstantMethodsQueryOptions } from '@frontend/cts-core';
import { keepFailure } from '@frontend/hooks';
import { createPortfolioDetailQueryOptions } from '@frontend/portfolio-sdk';
import {
  createAuthenticatedZwebQueryObservableWithData,
  featureFlags$,
  getKey,
} from '@frontend/trade-foundation';
import { assetsMap$, ptlAssetsMap$ } from '../../../../base/observables';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';
import { selectHeldAssets } from '../../../../markets/markets';
import { WALLET_TYPE } from '../../../trade';

import { futuresOrdersStore$ } from '../futuresOrdersStore';
import { t } from '../texts';
import type { FuturesPaymentMethod } from '../types';
import {
  chooseDefaultMethod,
  isEnoughInDollars,
  toBalanceMethods,
  toInstantMethods,
} from './paymentMethods';

/** The phone's own wallet, by its name. */
export const getInstantName = (): string => t(`FUTURES.PAYMENT.WALLET.${WALLET_TYPE}`);

const assets$ = fromObservableStore$(assetsMap$);
const ptlAssets$ = fromObservableStore$(ptlAssetsMap$);
const isNonUSDAllowed$ = featureFlags$('nonUSDFuturesInstantEnabled');
const isInstantEnabled$ = futuresOrdersStore$.instantMethodExperiment.enabled;

/** In dollars, whatever the customer sees their portfolio in. */
const holdings$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createPortfolioDetailQueryOptions({
    params: { quoteCurrency: FUTURES_PAYMENT_CURRENCY },
    options: { select: selectHeldAssets },
  }),
);

/** Then it isn't known what can pay, and nothing is chosen. */
export const areHoldingsMissing$ = flow$(() => keepFailure(holdings$.get()).isError);
export const reloadHoldings = () => void holdings$.peek().refetch();

const balances$ = flow$(() => {
  const detail = holdings$.get().data;
  if (!detail) return undefined;
  const assets = assets$.get();
  const ptlAssets = ptlAssets$.get();
  if (Object.keys(assets).length > 0) {
    return toBalanceMethods({ holdings: detail.assets, assets, ptlAssets });
  }
  // Before the asset list is in, cash can't be told from crypto, whose amounts are typed in dollars.
  const dollars = detail.assets.filter(isEnoughInDollars);
  return dollars.length > 0
    ? toBalanceMethods({ holdings: dollars, assets, ptlAssets })
    : undefined;
});

const instantListing$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createInstantMethodsQueryOptions({
    params: { query: queryRequestParam },
    options: { enabled: isInstantEnabled$.get() },
  }),
);

export const isInstantMethodsLoading$ = flow$(
  () => isInstantEnabled$.get() && instantListing$.get().isPending,
);

const instantMethods$ = flow$((): FuturesPaymentMethod[] => {
  // Only one kind of wallet is offered here, and a phone has one of its own.
  if (!isInstantEnabled$.get() || WALLET_TYPE !== 'google') return [];
  return toInstantMethods(instantListing$.get().data, {
    name: getInstantName(),
    isNonUSDAllowed: isNonUSDAllowed$.get(),
  });
});

const NO_METHODS: FuturesPaymentMethod[] = [];

/** What can pay a futures order now. */
export const availablePaymentMethods$ = {
  availableMethods: flow$(() => balances$.get()?.map(({ method }) => method) ?? NO_METHODS),
  instantMethods: instantMethods$,
  /** Nothing until it is known which balance can pay. */
  defaultMethod: flow$(() => {
    const balances = balances$.get();
    return balances && chooseDefaultMethod(balances, instantMethods$.get());
  }),
};

/** The draft's method with what the list knows of it: a draft holds no balance. */
export const futuresSelectedPaymentMethod$ = flow$((): FuturesPaymentMethod | undefined => {
  const drafted = futuresOrdersStore$.activeForm.paymentMethod.get();
  if (!drafted || drafted.instant) return drafted ?? undefined;
  const key = getKey(drafted.asset);
  const listed = availablePaymentMethods$.availableMethods
    .get()
    .find(({ asset }) => getKey(asset) === key);
  return { ...drafted, ...listed };
});
