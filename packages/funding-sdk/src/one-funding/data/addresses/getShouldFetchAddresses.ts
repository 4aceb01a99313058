import type { FundingFlowKey } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { getIsFxMethod } from '../../../core/utils';
import type { AssetSelection } from '../selections';

/** These work with a linked account, or at the provider. */
const FLOWS_WITHOUT_ADDRESSES: ReadonlySet<FundingFlowKey | undefined> = new Set([
  'EtanaCustodyDeposit',
  'IdealDeposit',
  'InteracETransferDeposit',
  'PayPalDeposit',
  'PlaidEUDeposit',
  'PlaidUSDeposit',
  'PlaidUSWithdrawalRTP',
] as const);

export const getShouldFetchAddresses = ({
  mode,
  asset,
  flowKey,
  name: methodName,
}: AssetSelection & Partial<Pick<FundingSDKMethod, 'flowKey' | 'name'>>) =>
  Boolean(mode && asset) &&
  !FLOWS_WITHOUT_ADDRESSES.has(flowKey) &&
  // What such a method needs to know, it asks each time.
  !getIsFxMethod({ methodName, flowKey });
