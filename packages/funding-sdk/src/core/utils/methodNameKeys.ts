/*
 * Builds the translation keys for a method's display name and description. The keys share one
 * prefix, and most are chosen by flow key through lookup tables, with the method model consulted
 * where the wording depends on its account data. A flow without an entry gives undefined. The
 * general description instead composes its key from the method's variables and returns it only if
 * a translation exists.
 */
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import type { FundingMethodModel, TranslateExists } from '../types';
import { getMethodFirstInfoItem, selectPlaidBanksInfo } from './linkedAccounts';
import { pascalCase } from './values';

export const METHOD_TEXT_PREFIX = 'Common.MethodNamesAndDescription';

export type MethodTranslationVariables = {
  mode: FundingMode;
  asset: string;
  isFiat: boolean;
  flowKey: FundingFlowKey;
  methodName: string;
  networkName?: string;
  currencyName: string;
  canUseApplePay?: boolean;
  canUseGooglePay?: boolean;
};

/** The flows that are not called by the backend's name. */
const DISPLAY_NAMES: Partial<Record<FundingFlowKey, string>> = {
  BillPayApayloDeposit: 'BillPay',
  PlaidEUDeposit: 'EasyBankTransfer',
  IvyDeposit: 'EasyBankTransfer',
  PlaidUSDeposit: 'LinkedBank',
  PlaidUSWithdrawalRTP: 'InstantWithdrawal',
  CardPayDeposit: 'Card',
  PayAmigoPixDeposit: 'Pix',
  PayAmigoPixWithdrawal: 'Pix',
  PayAmigoSpeiDeposit: 'Spei',
  PayAmigoSpeiWithdrawal: 'Spei',
  PayAmigoArObtDeposit: 'BankTransfer',
  PayAmigoCopDeposit: 'BankTransfer',
  PayAmigoCopWithdrawal: 'BankTransfer',
  AdyenPlnBlikDeposit: 'Blik',
  MoneyGramWithdrawal: 'CashPickup',
};

export function getDisplayNameI18nKey({
  flowKey,
  canUseApplePay,
}: Pick<MethodTranslationVariables, 'flowKey' | 'canUseApplePay'>): string | undefined {
  // Apple Pay takes precedence when it can be used, and any other wallet deposit is named Google
  // Pay.
  const walletName = canUseApplePay ? 'ApplePay' : 'GooglePay';
  const name = flowKey === 'WalletPayDeposit' ? walletName : DISPLAY_NAMES[flowKey];
  return name && `${METHOD_TEXT_PREFIX}.DisplayName.${name}`;
}

/**
 * Demands a literal true, so a missing info item or flag leads to the debit-only wording.
 */
const allowsCreditCards = (methodModel: FundingMethodModel) =>
  getMethodFirstInfoItem(methodModel)?.miscellaneous?.allow_credit_cards === true;

/**
 * The entries are functions because some texts depend on the model. They return the key's tail, to
 * which the selector below adds the prefix.
 */
const DESCRIPTIONS: Partial<
  Record<FundingFlowKey, (methodModel: FundingMethodModel) => string | undefined>
> = {
  WalletPayDeposit: (method) =>
    allowsCreditCards(method)
      ? 'WalletPayDescriptionDeposit'
      : 'WalletPayDescriptionDebitOnlyDeposit',
  CardPayDeposit: () => 'CardPayDescriptionDeposit',
  IvyDeposit: () => 'EasyBankTransferDescription',
  BillPayApayloDeposit: () => 'BillPayApayloDescription',
  // Without a linked bank the entry gives undefined, just as if the flow had no description here.
  PlaidUSDeposit: (method) =>
    selectPlaidBanksInfo(method)?.length
      ? 'fiat.Default.deposit.PlaidUs.DescriptionLinked'
      : undefined,
  PlaidUSWithdrawalRTP: () => 'PlaidUSWithdrawalRTP.Description',
};

export function getDescriptionI18nKeySelector(
  flowKey: FundingFlowKey,
  methodModel: FundingMethodModel,
): string | undefined {
  // Covers both a flow without an entry and an entry that returns undefined; the prefix is never
  // put before a missing name.
  const name = DESCRIPTIONS[flowKey]?.(methodModel);
  return name && `${METHOD_TEXT_PREFIX}.${name}`;
}

/** A flow's text for one asset, else for all: "….fiat.Default.deposit.PlaidUs.Description". */
export function getGeneralDescriptionI18nKey(
  { isFiat, asset, mode, flowKey }: MethodTranslationVariables,
  exists: TranslateExists,
): string | undefined {
  // Takes out the first direction word, wherever it stands: "PlaidUSDeposit" becomes "PlaidUS" and
  // then "PlaidUs". The direction is not lost, since the mode is a part of the key.
  const flow = pascalCase(flowKey.replace(/Deposit|Withdrawal/, ''));
  // The asset's own text is tried first. For a USD deposit that is
  // "fiat.USD.deposit.PlaidUs.Description", then the same path with Default in place of USD.
  return [asset, 'Default']
    .map(
      (scope) =>
        `${METHOD_TEXT_PREFIX}.${isFiat ? 'fiat' : 'crypto'}.${scope}.${mode}.${flow}.Description`,
    )
    .find((key) => exists(key));
}
