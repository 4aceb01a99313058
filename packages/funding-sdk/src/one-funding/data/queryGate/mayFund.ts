import { isRecord } from '@frontend/guards';
import type { AccountSettings } from '@frontend/zweb-internal-handlers';

/** False for a member of a domain who shares the verification of its master account. */
export function getIsAccountKYCOwner(settings: AccountSettings | undefined): boolean {
  if (!settings?.domain_name || !settings.domain_master) return true;
  return (
    settings.domain_master.trim() === settings.account_id.trim() ||
    settings.domain_settings?.shares_kyc === false
  );
}

/** Nothing while the lifecycle doesn't say. */
export function getMayFund(
  isAuthenticated: boolean,
  settings: AccountSettings | undefined,
  lifecycle: unknown,
): boolean | undefined {
  if (!isAuthenticated) return false;
  if (!getIsAccountKYCOwner(settings) && !settings?.domain_settings?.extended_topology)
    return false;
  if (!isRecord(lifecycle)) return undefined;
  const { can_fund_crypto, can_fund_fiat, can_withdraw_crypto, can_withdraw_fiat } = lifecycle;
  if (can_fund_crypto || can_fund_fiat || can_withdraw_crypto || can_withdraw_fiat) return true;
  return can_withdraw_fiat === false ? false : undefined;
}
