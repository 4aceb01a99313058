/*
 * Describes the funding methods open to a customer, in the two record shapes that the endpoints
 * return. Each answer takes the matching methods from the catalogue and maps them one by one,
 * adding limits, fees, activation and network details for that caller. The fields common to both
 * shapes are built once. The remaining answers reduce the same catalogue to its assets or list the
 * networks.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { isFiat } from '../../seeds/assets';
import { activationOf } from './activation';
import { methodsOf } from './catalogue';
import { type Direction, type FundingMethod, methodIdOf } from './catalogue/method';
import { NETWORKS, type Network } from './catalogue/networks';
import { depositAddressesOf, MAX_DEPOSIT_ADDRESSES } from './depositAddresses';
import { fixedFeeOf } from './fees';
import { methodLimitsOf, periodLimitsOf } from './limits';
import { type Caller, isIn } from './situations';

const toNetworkInfo = (network: Network): api.FundingNetworkInfo => ({
  id: network.id,
  name: network.name,
  confirmation_time: network.confirmationTime,
  confirmations: network.confirmations,
  caip2_id: network.caip2Id,
});

/**
 * Activation is spread last, so a field of the same name there would win.
 */
const commonFieldsOf = (caller: Caller, method: FundingMethod) => ({
  name: method.name,
  limits: methodLimitsOf(caller, method),
  sort_weight: method.sortWeight,
  ...activationOf(caller, method),
});

/**
 * Both shapes use this for withdrawals; the situation `addressStepUp` swaps confirmation by email
 * for a second factor.
 */
const addressFormOf = (caller: Caller, { fields }: FundingMethod) => ({
  fields,
  address_verification_method: isIn(caller, 'addressStepUp') ? 'step-up-tfa' : 'email',
});

const typeOf = ({ network }: FundingMethod) => network?.name ?? 'Bank transfer';

function depositFieldsOf(caller: Caller, method: FundingMethod): Partial<api.FundingMethodV0> {
  const { network } = method;
  const common = { type_id: network ? '1' : '2', type: typeOf(method) };
  if (!network) {
    // Bank details are held back until the method is active. The list is then empty, whereas an
    // active method without `information` has none at all.
    const isActive = !activationOf(caller, method).needs_activation;
    return { ...common, information: isActive ? method.information?.(caller) : [] };
  }
  // On a network, `information` holds the customer's deposit addresses instead of bank details,
  // whether or not the method is active.
  return {
    ...common,
    deposit_network_info: toNetworkInfo(network),
    information: depositAddressesOf(caller, method),
    max_funding_ids: MAX_DEPOSIT_ADDRESSES,
  };
}

const withdrawalFieldsOf = (
  caller: Caller,
  method: FundingMethod,
): Partial<api.FundingMethodV0> => ({
  type_name: typeOf(method),
  withdrawal_network_info: method.network && toNetworkInfo(method.network),
  information: method.information?.(caller),
  ...addressFormOf(caller, method),
});

/**
 * Later spreads win: the fields for the direction can replace the common ones, and the method's
 * own `record` can replace anything. Period limits are listed only for cash.
 */
const toMethodV0 = (caller: Caller, method: FundingMethod): api.FundingMethodV0 => ({
  ...commonFieldsOf(caller, method),
  id: methodIdOf(method),
  asset: method.asset.asset,
  asset_class: method.asset.assetClass,
  fee: fixedFeeOf(caller.world, method).toFixed(),
  fee_percentage: method.feePercentage,
  network_id: method.network?.id,
  funding_limits: isFiat(method.asset)
    ? periodLimitsOf(caller, method.direction, method.asset)
    : undefined,
  ...(method.direction === 'deposit' ? depositFieldsOf : withdrawalFieldsOf)(caller, method),
  ...method.record?.(caller),
});

function enrichmentOf(caller: Caller, method: FundingMethod) {
  // Only the first entry counts. A method without `information`, or with an empty list, falls back
  // to `{}` and so has no enrichment.
  const { plaid_banks_info, miscellaneous } = method.information?.(caller)[0] ?? {};
  return miscellaneous && { ...miscellaneous, bank_accounts: plaid_banks_info };
}

/**
 * Unlike the older shape, this takes nothing but `bank_codes` from the method's `record`, so
 * another override there doesn't show up here.
 */
const toMethodV1 = (caller: Caller, method: FundingMethod): api.FundingMethodV1 => ({
  ...commonFieldsOf(caller, method),
  method_id: methodIdOf(method),
  fsg_enrichment: enrichmentOf(caller, method),
  asset: { name: method.asset.asset, class: method.asset.assetClass },
  type_name: typeOf(method),
  fee: { amount: fixedFeeOf(caller.world, method).toFixed() },
  network: method.network && toNetworkInfo(method.network),
  bank_codes: method.record?.(caller).bank_codes,
  withdrawal: method.direction === 'withdraw' ? addressFormOf(caller, method) : undefined,
});

const listV0 = (direction: Direction) => (call: CustomerCall) => {
  const methods = methodsOf(call, direction, call.query);
  // An empty result is an error in this version, while the V1 list answers with empty `items`.
  if (methods.length === 0) throw new Refusal('No funding method');
  return methods.map((method) => toMethodV0(call, method));
};

function methodsInPath(call: CustomerCall) {
  const { direction } = call.path;
  // The direction comes from the path as text; this check also narrows it to the two values that
  // `methodsOf` is given.
  if (direction !== 'deposit' && direction !== 'withdraw') {
    throw new Refusal('Invalid arguments', { field: 'direction' });
  }
  return methodsOf(call, direction, call.query);
}

export const methodAnswers = [
  answer(api.getDepositMethods, listV0('deposit')),
  answer(api.getWithdrawalMethods, listV0('withdraw')),
  answer(api.listFundingMethodsV1, (call) => ({
    items: methodsInPath(call).map((method) => toMethodV1(call, method)),
  })),
  answer(api.listFundingAssetsV1, (call) => {
    const byClass: Record<string, { name: string }[]> = {};
    // The set drops repeats by identity, so an asset offered by three methods is named once,
    // provided that they share one asset object.
    for (const { asset, assetClass } of new Set(methodsInPath(call).map(({ asset }) => asset))) {
      byClass[assetClass] = [...(byClass[assetClass] ?? []), { name: asset }];
    }
    return byClass;
  }),
  answer(api.listFundingNetworksV1, () => ({ items: Object.values(NETWORKS).map(toNetworkInfo) })),
];
