import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import type {
  DeclarationEntry,
  UserDeclaration,
  UserDeclarationPayload,
} from '@frontend/zweb-internal-handlers';
import type { UnknownAction } from '@reduxjs/toolkit';
import type { DeclarationSelection } from '../userAccount/actions';
import { accountProfileCountrySelector } from '../userAccount/selectors';
import type { CanadaClientCertificationStatus, StateWithUserAccount } from '../userAccount/types';
import type { marginEligibilityTexts } from './texts';

export type MarginEligibilityStatus =
  'NOT_REQUIRED' | 'NOT_ENROLLED' | 'APPROVED' | 'SHUTOFF_PENDING' | 'REJECTED' | 'PENDING';

type Sentences = Record<DeclarationSelection, TextKey<typeof marginEligibilityTexts>>;

/** Translation keys of the sentences that a customer can confirm. */
export const MARGIN_ELIGIBILITY_CONFIRMATION_SENTENCES: { US: Sentences; CA: Sentences } = {
  US: {
    enabled: 'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.ENABLED',
    disabled: 'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.DISABLED',
  },
  CA: {
    enabled: 'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.ENABLED',
    disabled: 'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.DISABLED',
  },
};

const BODIES: {
  [Country in keyof typeof MARGIN_ELIGIBILITY_CONFIRMATION_SENTENCES]: (
    selection: DeclarationSelection,
  ) => UserDeclarationPayload;
} = {
  US: (selection) => ({ eligible_contract_participant: selection }),
  CA: (selection) => ({ permitted_client_canada: { selection } }),
};

export const isDeclarationRequiredInCountry = (
  country: string | undefined,
): country is keyof typeof BODIES => country === 'US' || country === 'CA';

/** Empty where no declaration is asked for, or for a sentence that is not the country's. */
export function getMarginEligibilityRequestBody(
  state: StateWithUserAccount,
  sentence: string,
): UserDeclarationPayload {
  const country = accountProfileCountrySelector(state);
  if (!isDeclarationRequiredInCountry(country)) return {};
  const { enabled, disabled } = MARGIN_ELIGIBILITY_CONFIRMATION_SENTENCES[country];
  if (sentence === enabled) return BODIES[country]('enabled');
  return sentence === disabled ? BODIES[country]('disabled') : {};
}

export function getMarginEligibilityStatus(
  declaration: { result?: UserDeclaration } | undefined,
  profile: { country?: string } | undefined,
  isLoaded: boolean,
): MarginEligibilityStatus | undefined {
  if (!isLoaded) return undefined;
  const record = declaration?.result ?? {};
  const entry =
    profile?.country === 'US'
      ? record.eligible_contract_participant
      : (record.permitted_client_canada ?? record.permitted_client_ontario);
  if (!isDeclarationRequiredInCountry(profile?.country) || !entry?.declaration) {
    return 'NOT_REQUIRED';
  }
  return toStatus(entry);
}

const STATUS_BY_REVIEW: Record<string, MarginEligibilityStatus> = {
  'shutoff-pending': 'SHUTOFF_PENDING',
  rejected: 'REJECTED',
  'user-rejected': 'REJECTED',
  pending: 'PENDING',
};

function toStatus({ declaration, status = '' }: DeclarationEntry) {
  if (declaration === 'unset') return 'NOT_ENROLLED';
  const isAccepted = status === 'pending' || status === 'approved';
  return declaration === 'enabled' && isAccepted ? 'APPROVED' : STATUS_BY_REVIEW[status];
}

/** The older entry for Ontario counts only where the one for all of Canada is absent. */
export function getCanadaClientCertificationStatus({
  permitted_client_canada,
  permitted_client_ontario,
}: UserDeclaration): CanadaClientCertificationStatus | undefined {
  const entry = [permitted_client_canada, permitted_client_ontario].find(
    (each) => each?.declaration !== undefined,
  );
  if (!entry) return undefined;
  if (entry.declaration === 'unset') return { aggregate: 'some_unset' };
  return { aggregate: toStatus(entry) === 'REJECTED' ? 'rejected' : 'all_set' };
}

/** For the filter of an effect, which hands over the action too. */
export const shouldLoadDeclaration = (
  _action: UnknownAction,
  state: StateWithUserAccount & StateWithAuth & StateWithAuthenticationEncrypted,
): boolean =>
  isAuthenticatedSelector(state) &&
  isDeclarationRequiredInCountry(accountProfileCountrySelector(state));
