/*
 * Gathers what Latin American payment methods need to know about a customer: the tax number for
 * the method's country, and the bank and document details typed into the COP forms. Much of the
 * input is typed as unknown or optional, so the helpers check its shape and fall back to empty
 * values. getLatamDetails finally merges the form values and the chosen bank into one flat record.
 */
import { isRecord } from '@frontend/guards';
import type { AccountProfile } from '@frontend/zweb-internal-handlers';
import { METHOD_NAMES } from '../constants/methodNames';
import type { CopFlowState, FundingMethodModel, FundingSDKPublicState } from '../types';
import { isValidCpfOrCnpj } from './latamValidators';

const COUNTRIES: Partial<Record<string, string>> = {
  [METHOD_NAMES.PAYAMIGO_PIX]: 'BR',
  [METHOD_NAMES.PAYAMIGO_AR_OBT]: 'AR',
  [METHOD_NAMES.PAYAMIGO_SPEI]: 'MX',
  [METHOD_NAMES.PAYAMIGO_COP]: 'CO',
  [METHOD_NAMES.PAYAMIGO_COP_DEPOSIT]: 'CO',
};

/**
 * A missing method name is looked up as an empty key, so it ends at the fallback just like a
 * method that isn't listed.
 */
export const getCountryForMethod = (
  methodName: string | undefined,
  fallback?: string,
): string | undefined => COUNTRIES[methodName ?? ''] ?? fallback;

/** The tax number that the method's country has given the customer, as far as we know it. */
export function getTaxId(
  { tax_id: taxIds = [], country: residence }: Pick<AccountProfile, 'tax_id' | 'country'>,
  methodName: string | undefined,
): { value: string; country: string } {
  const country = getCountryForMethod(methodName, residence);
  // Once a country is known, only a number from that country will do; a PIX method with just an MX
  // number on file gives two empty texts. The first number is taken only if neither the method nor
  // the residence names a country.
  const entry = country ? taxIds.find((each) => each.country === country) : taxIds[0];
  return { value: entry?.value ?? '', country: entry?.country ?? '' };
}

/** A number that can take the place of the customer's answer: one of another country can't. */
export function getKnownCpf(
  profile: Pick<AccountProfile, 'tax_id' | 'country'>,
  methodName: string | undefined,
): string | undefined {
  // The second choice ignores the country, so the check below is what decides whether that number
  // can serve as a CPF or CNPJ.
  const cpf = getTaxId(profile, methodName).value || profile.tax_id?.[0]?.value;
  return isValidCpfOrCnpj(cpf) ? cpf : undefined;
}

type FormValues = FundingSDKPublicState['inputFormValues'];

/**
 * Either of the two fields is enough, even with an undefined value, because only the presence of
 * the key is tested.
 */
export const isCopInputFormValues = (values: unknown): values is Record<string, unknown> =>
  isRecord(values) && ('document_type' in values || 'document_number' in values);

export function getCopFormValues(values: unknown): {
  document_type?: unknown;
  document_number?: unknown;
} {
  // Copies just the two document fields, so other form values don't travel along.
  if (!isCopInputFormValues(values)) return {};
  const { document_type, document_number } = values;
  return { document_type, document_number };
}

export const getCopPhoneNumber = (values: FormValues): string =>
  typeof values?.phone_number === 'string' ? values.phone_number : '';

type BankCodes = { code: string; name: string }[];

/**
 * Checks only that bank_codes is a list; the entries themselves aren't inspected.
 */
export const isCopMethodModel = (
  method: unknown,
): method is FundingMethodModel & { bank_codes: BankCodes } =>
  isRecord(method) && Array.isArray(method.bank_codes);

export const getCopBankCodes = (method: unknown): BankCodes =>
  isCopMethodModel(method) ? method.bank_codes : [];

export function getCopFlowSpecificState(
  flowSpecific: FundingSDKPublicState['flowSpecific'],
): CopFlowState {
  const { PayAmigoCopDeposit, PayAmigoCopWithdrawal } = flowSpecific ?? {};
  // Takes the first flow with a chosen bank or any account details, deposit before withdrawal. An
  // empty object doesn't count, so a blank deposit can't hide a filled withdrawal. Both values
  // come from the same flow and are never mixed.
  const { selectedBank, bankAccountDetails } =
    [PayAmigoCopDeposit, PayAmigoCopWithdrawal].find(
      (state) =>
        Object.keys(state?.selectedBank ?? {}).length > 0 ||
        Object.keys(state?.bankAccountDetails ?? {}).length > 0,
    ) ?? {};
  return { selectedBank, bankAccountDetails };
}

/** All that the customer has said of themselves and their account, as a request carries it. */
export function getLatamDetails({
  inputFormValues,
  flowSpecific,
}: FundingSDKPublicState): Record<string, unknown> {
  const { selectedBank, bankAccountDetails } = getCopFlowSpecificState(flowSpecific);
  // Later entries win: account details override form values of the same name, and the chosen
  // bank's code overrides both. Without a chosen bank, a bank_code from the earlier values is
  // kept.
  return {
    ...inputFormValues,
    ...bankAccountDetails,
    ...(selectedBank && { bank_code: selectedBank.code }),
  };
}
