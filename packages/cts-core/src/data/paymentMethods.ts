import { isRestrictedAgainst } from '@frontend/asset-catalog-search';
import { isFiat } from '@frontend/formatting-core';
import { AssetMap } from '@frontend/trading-utils';
import type {
  AssetInfo,
  InstantPayAccount,
  InstantPayAsset,
} from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { Decimal } from 'decimal.js';
import type { InstantMethods } from './getInstantMethods';
import type { AccountBalance } from './getPortfolioDetail';
import { findPtlAsset, type PtlAssets } from './getPtlAssets';

interface Restricted {
  /** Whether this money may not buy the asset with that code. */
  isBarredFrom?: (code: string) => boolean;
}

export interface BalanceMethod extends Restricted {
  type: 'balance';
  code: string;
  name: string;
  /** "fiat", "stable_coin", "crypto" and so on. */
  category: string;
  assetClass: string;
  /** Only a "tradable" balance can pay. */
  status: string;
  /** Missing where it couldn't be loaded: the limits of an order still tell what can be spent. */
  balance?: string;
  balanceAsDisplay?: string;
  displayAssetCode: string;
}

interface Limited extends Restricted {
  /** The currency that it pays in. */
  asset: string;
  /** What is left of its buying limit. */
  max?: string;
  quota?: InstantPayAsset['quota'];
}

/** The same method in each other currency that it can pay in. */
type WithOthers<Method> = Method & { inOthers?: readonly Method[] };

export type AccountMethod<Type> = WithOthers<InstantPayAccount & Limited & { type: Type }>;
export type WalletMethod = WithOthers<
  Limited & { type: 'apple' | 'google'; google_pay_mid?: string }
>;

/** Balances by their codes, cards and banks by their `account_id`. */
export interface PaymentMethods {
  balance: ReadonlyMap<string, BalanceMethod>;
  creditCard: ReadonlyMap<string, AccountMethod<'creditCard'>>;
  achPlaid: ReadonlyMap<string, AccountMethod<'achPlaid'>>;
  sepaDirectDebitAdyen: ReadonlyMap<string, AccountMethod<'sepaDirectDebitAdyen'>>;
  fpsPlaid: ReadonlyMap<string, AccountMethod<'fpsPlaid'>>;
  ivy: ReadonlyMap<string, AccountMethod<'ivy'>>;
  apple?: WalletMethod;
  google?: WalletMethod;
}

export type PaymentMethod =
  | BalanceMethod
  | WalletMethod
  | AccountMethod<'creditCard'>
  | AccountMethod<'achPlaid'>
  | AccountMethod<'sepaDirectDebitAdyen'>
  | AccountMethod<'fpsPlaid'>
  | AccountMethod<'ivy'>;

interface Sources {
  displayAsset: string;
  /** The code of the balance that is to pay. */
  chosenBalance?: string;
  /** Missing where they couldn't be loaded. */
  balances?: readonly AccountBalance[];
  ptlAssets: PtlAssets;
  catalog: readonly AssetInfo[];
  methods: InstantMethods;
}

export const remainingOf = ({ maximum, spent }: NonNullable<InstantPayAsset['quota']>): string =>
  Decimal.max(0, Decimal.sub(maximum, spent)).toFixed();

/**
 * Either of two assets can name the other. Asked for the one that is bought: a customer's money against
 * all that is listed would be millions of pairs.
 */
const restrictionsOn =
  (code: string, ptlAssets: PtlAssets) =>
  (bought: string): boolean => {
    const listed = ptlAssets[bought];
    if (!listed) return false;
    const asset_class = listed.asset_class ?? 'currency';
    return (
      isRestrictedAgainst(listed, { asset: code, asset_class: 'currency' }) ||
      isRestrictedAgainst(findPtlAsset(ptlAssets, code), { asset: bought, asset_class })
    );
  };

const toLimited = ({ asset, quota }: InstantPayAsset, { ptlAssets }: Sources): Limited => ({
  asset,
  quota,
  max: quota && remainingOf(quota),
  isBarredFrom: restrictionsOn(asset, ptlAssets),
});

/** What can pay in several currencies pays in the customer's own, unless an order is in another. */
function preferOwn<Method extends Limited>(
  inEach: readonly Method[],
  { displayAsset }: Sources,
): WithOthers<Method> | undefined {
  const usual = inEach.find(({ asset }) => asset === displayAsset) ?? inEach[0];
  return usual && { ...usual, inOthers: inEach.filter((method) => method !== usual) };
}

/** A method's accounts stand under each of its currencies, or once for all of them. */
function accountsOf<Type extends string>(
  type: Type,
  sources: Sources,
): ReadonlyMap<string, AccountMethod<Type>> {
  const method = sources.methods[type];
  const asset = method?.asset ?? (type === 'sepaDirectDebitAdyen' ? 'EUR' : undefined);
  const offers = method?.assets ?? (asset ? [{ asset }] : []);
  const accounts = (method?.disabled ? [] : offers).flatMap((offer: InstantPayAsset) => {
    const limited = toLimited(offer, sources);
    return (offer.accounts ?? method?.accounts ?? []).map((account) => ({
      ...account,
      ...limited,
      type,
    }));
  });
  const ids = new Set(accounts.map(({ account_id }) => account_id));
  return new Map(
    [...ids].flatMap((id) => {
      const account = preferOwn(
        accounts.filter(({ account_id }) => account_id === id),
        sources,
      );
      return account ? [[id, account] as const] : [];
    }),
  );
}

function walletOf(type: WalletMethod['type'], sources: Sources): WalletMethod | undefined {
  const method = sources.methods[type];
  const inEach = (method?.disabled ? [] : (method?.assets ?? [])).map((offer) => ({
    ...toLimited(offer, sources),
    type,
    google_pay_mid: offer.googlePayMID,
  }));
  return preferOwn(inEach, sources);
}

const byReference = weakMapMemoize(
  (catalog: readonly AssetInfo[]) =>
    new AssetMap(
      catalog.map((info) => [
        { asset: info.asset, asset_class: info.asset_class ?? 'currency' },
        info,
      ]),
    ),
);

type Held = Pick<AccountBalance, 'asset' | 'class'> &
  Partial<Pick<AccountBalance, 'amount' | 'amount_in_display'>>;

/** The largest first. The display currency and the chosen one are there even with nothing in them. */
function balancesOf({ displayAsset, chosenBalance, balances, ptlAssets, catalog }: Sources) {
  const isHeld = (code: string) =>
    balances?.some((held) => held.asset === code && (held.class ?? 'currency') === 'currency');
  const none = balances && { amount: '0', amount_in_display: '0' };
  const others = [...new Set([displayAsset, chosenBalance ?? displayAsset])]
    .filter((code) => !isHeld(code))
    .map((asset) => ({ asset, class: 'currency', ...none }));
  const held: readonly Held[] = [...(balances ?? []), ...others];
  const infos = byReference(catalog);
  const methods = held.map(
    ({ asset, class: assetClass = 'currency', ...balance }): BalanceMethod => {
      const info = infos.get({ asset, asset_class: assetClass });
      return {
        type: 'balance',
        code: asset,
        name: info?.name ?? asset,
        category:
          info?.subclass ?? (assetClass === 'currency' && isFiat(asset) ? 'fiat' : 'crypto'),
        assetClass,
        status: findPtlAsset(ptlAssets, asset, assetClass)?.status ?? 'unknown',
        balance: balance.amount,
        balanceAsDisplay: balance.amount_in_display,
        displayAssetCode: displayAsset,
        isBarredFrom: restrictionsOn(asset, ptlAssets),
      };
    },
  );
  const worthOf = ({ balanceAsDisplay = '0' }: BalanceMethod) => new Decimal(balanceAsDisplay);
  methods.sort((one, other) => worthOf(other).cmp(worthOf(one)));
  // By its code, a balance is that of the coin, whoever has more of a share with the same one.
  const isCurrency = ({ assetClass }: BalanceMethod) => assetClass === 'currency';
  const coins = new Set(methods.filter(isCurrency).map(({ code }) => code));
  return new Map(
    methods
      .filter((method) => isCurrency(method) || !coins.has(method.code))
      .map((method) => [method.code, method]),
  );
}

export const toPaymentMethods = (sources: Sources): PaymentMethods => ({
  balance: balancesOf(sources),
  creditCard: accountsOf('creditCard', sources),
  achPlaid: accountsOf('achPlaid', sources),
  sepaDirectDebitAdyen: accountsOf('sepaDirectDebitAdyen', sources),
  fpsPlaid: accountsOf('fpsPlaid', sources),
  ivy: accountsOf('ivy', sources),
  apple: walletOf('apple', sources),
  google: walletOf('google', sources),
});
