/*
 * Turns the bank details of the selected method into rows to read and copy. The exported getters
 * each pass their own flow key to getBankRows, which takes the method's first info item and that
 * flow's settings. From these mapAddressBankInfo picks the field order and leaves out empty
 * fields, and buildCopyableGroup wraps the rows in one group. The text shown and the text copied
 * travel side by side, because they can differ.
 */
import type {
  FundingBankDetails,
  FundingSDKInfoItemGroup,
  FundingSDKMethod,
  TranslateFn,
} from '../../types';
import { formatIBAN } from '../formatIBAN';
import { formatSortCode } from '../formatSortCode';
import { getMethodFirstInfoItem } from '../linkedAccounts';

export const BANK_DETAILS_PREFIX = 'Deposit.FlatDepositBankDetails';

export type CopyableRow = [
  label: string,
  field: { value: string; copyValue: string; required?: boolean },
];

/** Rows that are copied one by one; with a `copyLabel`, also all at once. Nothing without rows. */
export function buildCopyableGroup(
  rows: readonly CopyableRow[],
  copyLabel?: string,
): FundingSDKInfoItemGroup | undefined {
  if (rows.length === 0) return undefined;
  // Uses the copied form of each value, with the label on the line above it and a blank line
  // between rows.
  const all = rows.map(([label, { copyValue }]) => `${label}\n${copyValue}`).join('\n\n');
  // The visible text goes in secondaryLabel, so value.text stays empty and value only carries what
  // is copied. Only an undefined copyLabel leaves out the copy entry; an empty one would still add
  // it.
  return {
    groupTitle: '',
    items: rows.map(([label, { value, copyValue, required }]) => ({
      label,
      secondaryLabel: value,
      value: { text: '', copyText: copyValue, required },
    })),
    ...(copyLabel !== undefined && { copy: { label: copyLabel, value: all } }),
  };
}

type Field = keyof FundingBankDetails;

/**
 * The order within these lists is the order on screen. A field that is in none of them is never
 * shown, so a new bank detail has to be added here too.
 */
const ACCOUNT: Field[] = [
  'iban',
  'account',
  'sort_code',
  'routing',
  'bsb',
  'transit',
  'bic',
  'swift',
];
const PLACE: Field[] = ['bank', 'bank_address', 'address'];

/** Money sent to a shared account is lost without its reference, so that comes first. */
const SHARED_ACCOUNT_ORDER: Field[] = ['reference', 'name_on_account', ...ACCOUNT, ...PLACE];
const VIRTUAL_ACCOUNT_ORDER: Field[] = ['name_on_account', ...ACCOUNT, 'reference', ...PLACE];

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Shown as people read it, and copied as the forms of banks take it. */
function present(field: Field, text: string) {
  // Blanks are removed before formatting, so the grouping doesn't depend on how the number was
  // stored. A sort code keeps its stored form when copied: "12 34 56" is shown as "12-34-56" but
  // copied as "12 34 56".
  if (field === 'iban')
    return {
      value: formatIBAN(withoutBlanks(text)),
      copyValue: withoutBlanks(text),
    };
  return { value: field === 'sort_code' ? formatSortCode(text) : text, copyValue: text };
}

export function mapAddressBankInfo({
  info,
  accountId,
  isReferenceRequired,
  useDedicatedOrder,
  translateFn,
}: {
  info: FundingBankDetails;
  accountId?: string;
  isReferenceRequired: boolean;
  useDedicatedOrder: boolean;
  translateFn: TranslateFn;
}): CopyableRow[] {
  // Without the requirement the reference is dropped even if the bank details contain one. With
  // it, an empty reference falls back to the account id, and if that is missing too the row
  // disappears.
  const details = {
    ...info,
    reference: isReferenceRequired ? info.reference || accountId : undefined,
  };
  // Returning an empty list for a blank field makes flatMap skip it, so the remaining rows keep
  // their order without gaps.
  return (useDedicatedOrder ? VIRTUAL_ACCOUNT_ORDER : SHARED_ACCOUNT_ORDER).flatMap(
    (field): CopyableRow[] => {
      const text = details[field];
      return text
        ? [
            [
              translateFn(`${BANK_DETAILS_PREFIX}.Fields.${field}`),
              { ...present(field, text), required: field === 'reference' },
            ],
          ]
        : [];
    },
  );
}

export interface BankInfoSource {
  selectedSDKMethod: FundingSDKMethod | undefined;
  shouldUseDedicatedFieldsOrderForVirtualAccounts?: boolean;
  translateFn: TranslateFn;
}

function getBankRows(
  flowKey: 'StandardFiatDeposit' | 'BillPayApayloDeposit' | 'EtanaConnectDeposit',
  source: BankInfoSource,
): CopyableRow[] {
  const {
    selectedSDKMethod: method,
    shouldUseDedicatedFieldsOrderForVirtualAccounts: isDedicated = false,
    translateFn,
  } = source;
  const info = getMethodFirstInfoItem(method);
  if (!method || !info) return [];
  // A method without settings for this flow counts as needing no reference and having no virtual
  // accounts. The dedicated order needs both the method's support and the caller's flag; either
  // alone gives the shared order.
  const { isReferenceRequired = false, supportsVirtualAccounts = false } =
    method.flowSpecificInfo[flowKey] ?? {};
  return mapAddressBankInfo({
    info,
    accountId: method.models.readSettings?.account_id,
    isReferenceRequired,
    useDedicatedOrder: supportsVirtualAccounts && isDedicated,
    translateFn,
  });
}

export function getInfoItemsForStandardFiatDepositBankInfo(
  source: BankInfoSource,
): FundingSDKInfoItemGroup | undefined {
  // The title looks only at the method's support for virtual accounts, and not at the caller's
  // flag for the order of fields.
  const isVirtual =
    source.selectedSDKMethod?.flowSpecificInfo.StandardFiatDeposit?.supportsVirtualAccounts;
  const title = isVirtual
    ? `${BANK_DETAILS_PREFIX}.VirtualAccountDetailsTitle`
    : `${BANK_DETAILS_PREFIX}.VorlanBankDetailsTitle`;
  return buildCopyableGroup(getBankRows('StandardFiatDeposit', source), source.translateFn(title));
}

/** The account is the customer's own at the custodian, and may need a reference all the same. */
export const getInfoItemsForEtanaConnectDepositBankInfo = (
  source: BankInfoSource,
): FundingSDKInfoItemGroup | undefined =>
  buildCopyableGroup(
    getBankRows('EtanaConnectDeposit', source),
    source.translateFn(`${BANK_DETAILS_PREFIX}.VirtualAccountDetailsTitle`),
  );

/**
 * Passes no copy label, so these rows can be copied only one by one.
 */
export const getInfoItemsForFiatDepositBillPayBankInfo = (
  source: BankInfoSource,
): FundingSDKInfoItemGroup | undefined =>
  buildCopyableGroup(getBankRows('BillPayApayloDeposit', source));
