import type { Persisted } from '@frontend/app-core';
import type {
  AccountProfile,
  AccountSettings,
  BaselRisk,
  PreferenceMap,
} from '@frontend/zweb-internal-handlers';

/** The profile as the store keeps it: without the tax numbers, which stay with the backend. */
export interface StoredAccountProfile extends Omit<AccountProfile, 'tax_id'> {
  /** When the UK financial-promotion assessment was completed, in seconds since the epoch. */
  fin_prom_completed_time?: number | string;
}

/** A restriction that the account is under for a while. */
export interface AccountFlagLayer {
  active: boolean;
  period_expired: boolean;
  /** Withdrawals stay open although the period has expired. */
  temporary_withdrawals?: boolean;
}

export interface StoredAccountSettings extends AccountSettings {
  domain_id?: string;
  is_vip?: boolean;
  vorlan_labs?: boolean;
  vorlan_labs_eligible?: boolean;
  /** Method of the second factor at sign-in; none when the account has no second factor. */
  tfa_method?: string;
  /** The backend waits for documents that prove the customer's identity. */
  needs_id_verify?: boolean;
  flag_layers?: AccountFlagLayer[];
}

export interface SubmitState {
  error?: string;
  success: boolean;
}

export interface CanadaClientCertificationStatus {
  aggregate: 'some_unset' | 'rejected' | 'all_set';
}

export interface PreferenceChange {
  id: string;
  values: Readonly<Record<string, unknown>>;
}

export type AccountPart = 'settings' | 'preferences' | 'profile';

export interface UserAccountState {
  accountProfile?: StoredAccountProfile;
  accountSettings?: StoredAccountSettings;
  /** The keys that were loaded so far, as the backend holds them. */
  accountPreferences?: PreferenceMap;
  /** Changes that the backend has not answered, the oldest first. They hold already. */
  unsavedPreferences: PreferenceChange[];
  /** How often each key was saved: what a load compares to find what is newer than its answer. */
  preferenceSaves: Record<string, number>;
  /** How the last load of each part ended. */
  loads: { [Part in AccountPart]?: 'loaded' | 'failed' };
  /** They were loaded for this customer, though a later load may have failed. */
  arePreferencesKnown: boolean;
  /** In milliseconds since the epoch. */
  lastAccountFetch?: number;
  baselRisk?: BaselRisk;
  marginEligibilityDeclaration: SubmitState & { isLoading: boolean };
  canadaClientCertification: SubmitState & { status?: CanadaClientCertificationStatus };
}

export interface StateWithUserAccount {
  userAccount: UserAccountState & Persisted;
}
