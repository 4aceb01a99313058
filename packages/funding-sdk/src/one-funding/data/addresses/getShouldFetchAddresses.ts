import type { FundingFlowKey } from '../../../core/constants';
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
}: AssetSelection & { flowKey?: FundingFlowKey }) =>
  Boolean(mode && asset) && !FLOWS_WITHOUT_ADDRESSES.has(flowKey);
