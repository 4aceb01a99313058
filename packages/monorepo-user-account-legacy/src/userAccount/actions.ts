/*
 * Defines the actions through which screens, effects and the stored account state talk to each
 * other. Loads and submissions are requests; the matching set, saved, submitted, refused or failed
 * actions report what came of them. Most carry their payload as given, but a few prepare it: the
 * profile loses its tax numbers, and a preference update gets an id that its outcome repeats.
 */
import type { AccountProfile, BaselRisk, PreferenceMap } from '@frontend/zweb-internal-handlers';
import { createAction, nanoid } from '@reduxjs/toolkit';
import type {
  AccountPart,
  CanadaClientCertificationStatus,
  PreferenceChange,
  StoredAccountProfile,
  StoredAccountSettings,
} from './types';

/**
 * The customer's choice as the certification form submits it, not the status that is stored.
 */
export type DeclarationSelection = 'enabled' | 'disabled';

/**
 * Carries no payload; its type also serves as the mark that the settings are loading.
 */
export const loadAccountSettings = createAction('USER_ACCOUNT/LOAD_ACCOUNT_SETTINGS');
export const setAccountSettings = createAction<StoredAccountSettings>(
  'USER_ACCOUNT/SET_ACCOUNT_SETTINGS',
);
export const loadAccountProfile = createAction('USER_ACCOUNT/LOAD_ACCOUNT_PROFILE');
/** Leaves the tax numbers out: nothing in the store may hold them. */
export const setAccountProfile = createAction(
  'USER_ACCOUNT/SET_ACCOUNT_PROFILE',
  ({ tax_id, ...profile }: AccountProfile): { payload: StoredAccountProfile } => ({
    payload: profile,
  }),
);
/**
 * One action for the three loads, told apart by `part`: 'settings', 'profile' or 'preferences'.
 */
export const accountLoadFailed = createAction(
  'USER_ACCOUNT/LOAD_FAILED',
  (part: AccountPart, error: unknown) => ({ payload: { part, error } }),
);
/**
 * Once this has stored a risk, a newly loaded profile starts no further look-up.
 */
export const setAccountBaselRisk = createAction<BaselRisk>('USER_ACCOUNT/SET_ACCOUNT_BASEL_RISK');

/**
 * Takes the keys to ask for; keys that are saved while the request runs are left out of its
 * result.
 */
export const loadAccountPreferences = createAction<readonly string[]>(
  'USER_ACCOUNT/LOAD_ACCOUNT_PREFERENCES',
);
/** Adds to the preferences that are known already. */
export const setAccountPreferences = createAction<PreferenceMap>(
  'USER_ACCOUNT/SET_ACCOUNT_PREFERENCES',
);
/**
 * Holds at once, and is taken back if the backend refuses it. A record of several entries is
 * changed by `changeAccountRecord`.
 */
export const updateAccountPreferences = createAction(
  'USER_ACCOUNT/UPDATE_ACCOUNT_PREFERENCES',
  (values: PreferenceChange['values']) => ({ payload: values, meta: { id: nanoid() } }),
);
/**
 * Has the `id` of the update it answers, since two changes of the same key can be under way
 * together and the values alone would not tell them apart.
 */
export const accountPreferencesSaved = createAction<PreferenceChange>(
  'USER_ACCOUNT/ACCOUNT_PREFERENCES_SAVED',
);
/** `isUnknown` where nobody could say whether the backend has it. */
export const accountPreferencesRefused = createAction<PreferenceChange & { isUnknown?: boolean }>(
  'USER_ACCOUNT/ACCOUNT_PREFERENCES_REFUSED',
);

export const loadMarginEligibilityDeclaration = createAction(
  'USER_ACCOUNT/LOAD_MARGIN_ELIGIBILITY_DECLARATION',
);
/** Takes the sentence that the customer confirmed. */
export const submitMarginEligibilityDeclaration = createAction<string>(
  'USER_ACCOUNT/SUBMIT_MARGIN_ELIGIBILITY_DECLARATION',
);
export const marginEligibilityDeclarationSubmitted = createAction(
  'USER_ACCOUNT/MARGIN_ELIGIBILITY_DECLARATION_SUBMITTED',
);
/**
 * The payload may be undefined, which leaves no error message.
 */
export const setMarginElibilityDeclarationError = createAction<string | undefined>(
  'USER_ACCOUNT/SET_MARGIN_ELIGIBILITY_DECLARATION_ERROR',
);
export const resetMarginElibilityDeclarationSuccess = createAction(
  'USER_ACCOUNT/RESET_MARGIN_ELIGIBILITY_DECLARATION_SUCCESS',
);

/**
 * Undefined is allowed as well, for a status that is not known.
 */
export const setCanadaClientCertificationStatus = createAction<
  CanadaClientCertificationStatus | undefined
>('USER_ACCOUNT/SET_CANADA_CLIENT_CERTIFICATION_STATUS');
/**
 * Takes the choice itself, 'enabled' or 'disabled', where the margin declaration takes a sentence.
 */
export const submitCanadaClientCertification = createAction<DeclarationSelection>(
  'USER_ACCOUNT/SUBMIT_CANADA_CLIENT_CERTIFICATION',
);
export const canadaClientCertificationSubmitted = createAction(
  'USER_ACCOUNT/CANADA_CLIENT_CERTIFICATION_SUBMITTED',
);
/**
 * Kept apart from the margin declaration's error, so that one form can't show or clear the message
 * of the other.
 */
export const setCanadaClientCertificationError = createAction<string | undefined>(
  'USER_ACCOUNT/SET_CANADA_CLIENT_CERTIFICATION_ERROR',
);
export const resetCanadaClientCertificationSuccess = createAction(
  'USER_ACCOUNT/RESET_CANADA_CLIENT_CERTIFICATION_SUCCESS',
);
