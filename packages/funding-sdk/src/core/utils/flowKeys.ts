/*
 * Decides which funding flow runs a method, from its name, the direction and whether the asset is
 * fiat. The method table is filtered by direction first, then matched by listed names and by
 * family patterns. A method that the table does not know gets the standard flow for its direction
 * and kind of asset, so there is a flow for any name.
 */
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import { METHOD_TABLE, type MethodRow } from '../constants/methodTable';
import type { FundingMethodModel } from '../types';
import { pickByPreference } from './values';

const ROWS = Object.entries(METHOD_TABLE) as [FundingFlowKey, MethodRow][];

const STANDARD_FLOWS = {
  deposit: { fiat: 'StandardFiatDeposit', crypto: 'StandardCryptoDeposit' },
  withdraw: { fiat: 'StandardFiatWithdrawal', crypto: 'StandardCryptoWithdrawal' },
} as const;

export function getFlowKey({
  mode,
  isFiat,
  methodModel: { name },
}: {
  mode: FundingMode;
  isFiat: boolean;
  methodModel: Pick<FundingMethodModel, 'name'>;
}): FundingFlowKey {
  // Filtering by mode first lets one name lead to different flows for deposits and withdrawals. A
  // row without a family can match by its names alone.
  const listed = pickByPreference(
    ROWS.filter(([, row]) => row.mode === mode),
    [([, row]) => row.names.includes(name), ([, row]) => row.family?.test(name) ?? false],
  );
  return listed?.[0] ?? STANDARD_FLOWS[mode][isFiat ? 'fiat' : 'crypto'];
}
