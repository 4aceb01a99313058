import {
  operationKeyPrefix,
  type TravelRuleEligibilityResult,
  type WithdrawalAddressRequest,
} from '@frontend/zweb-internal-handlers';
import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';
import type { QueryClient } from '@tanstack/react-query';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { selectPayPalAccounts, selectPlaidBanksInfo } from '../../../core/utils/linkedAccounts';
import * as api from '../../../operations';
import { requestOptions as options } from '../../../requestOptions';

// What a change has led to, after its answer was lost. Each gives nothing if it wasn't made.

/** The answer that a change would have had, out of the list that it shows in. */
function pick<Row>(
  { data, ...answer }: ZwebResponse<LegacyBody<Row[]>>,
  isWanted: (row: Row) => boolean | undefined,
): ZwebResponse<LegacyBody<Row>> | undefined {
  const result = data.result.find(isWanted);
  return result && { ...answer, data: { result } };
}

/** Where the backend doesn't tell which are new, nobody can say whether one was made. */
function findNewAddress<Row extends { is_new?: boolean }>(rows: readonly Row[]): Row | undefined {
  const found = rows.find(({ is_new }) => is_new);
  if (!found && rows.some(({ is_new }) => is_new === undefined))
    throw new Error('No address says whether it is new');
  return found;
}

export async function findNewDepositAddress({
  payload,
  query,
}: Parameters<typeof api.createDepositAddress>[0]) {
  const answer = await api.getDepositAddresses({ query: { ...query, ...payload }, options });
  const result = findNewAddress(answer.data.result);
  return result && { ...answer, data: { result } };
}

export async function findClaimedAddress({
  payload,
}: Parameters<typeof api.claimFundingDepositAddressV1>[0]) {
  const answer = await api.listFundingClaimedAddressesV1({ payload, options });
  const data = findNewAddress(answer.data.addresses ?? []);
  return data && { ...answer, data };
}

/**
 * An older address may have the same name, so its details have to be the ones that were sent. Customers
 * of an exchange share an address: without the tag, their coins would be lost.
 */
export const findSavedAddress = async ({
  payload: { name, asset, asset_class, method, ...details },
}: {
  payload: WithdrawalAddressRequest;
}) =>
  pick(
    await api.listWithdrawalAddresses({ query: { asset, asset_class, method }, options }),
    ({ id, info }) =>
      id === name &&
      ['tag', 'memo'].every((field) => !details[field] || field in info) &&
      Object.entries(info).every(
        ([field, value]) => details[field] === undefined || details[field] === value,
      ),
  );

export const isAddressDeleted = async ({
  path,
  query,
}: Parameters<typeof api.deleteWithdrawalAddress>[0]) =>
  !(await api.listWithdrawalAddresses({ query, options })).data.result.some(
    ({ id }) => id === path.id,
  );

/** As the screens ask for it: it is about the withdrawal that they are preparing. */
export async function readEligibility(
  queryClient: QueryClient,
): Promise<TravelRuleEligibilityResult> {
  const queryKey = operationKeyPrefix(api.getTravelRuleEligibilityCacheKeys());
  const [shown] = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
  const query = shown?.queryKey.at(-1) as object | undefined;
  if (!query) throw new Error('No withdrawal is being prepared');
  return (await api.getTravelRuleEligibility({ query, options })).data.result;
}

export const isVerified = async (queryClient: QueryClient): Promise<boolean> =>
  !(await readEligibility(queryClient)).is_eligible;

/** The banks and the PayPal accounts that a method can take money from, or send it to. */
export async function readLinkedAccounts(
  sdkMethod: Pick<FundingSDKMethod, 'asset' | 'name' | 'mode'> | undefined,
) {
  const getMethods =
    sdkMethod?.mode === FundingMode.Withdraw ? api.getWithdrawalMethods : api.getDepositMethods;
  const { data } = await getMethods({ query: { asset: sdkMethod?.asset }, options });
  const found = data.result.find(({ name }) => name === sdkMethod?.name);
  if (!found) throw new Error('The method is not offered now');
  return {
    payPal: selectPayPalAccounts(found)?.filter(({ status }) => status === 'active') ?? [],
    banks: selectPlaidBanksInfo(found) ?? [],
  };
}
