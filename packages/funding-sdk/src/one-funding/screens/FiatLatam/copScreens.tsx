/*
 * Provides the Colombian input screens: identity document, bank, bank account and phone number.
 * Three of them only configure useCustomMultipleInputFieldScreenBase with field names, options and
 * a check across fields; the bank list is built here. Choices go into the flow-specific state,
 * where the account screen finds the selected bank and any account details given before.
 */
import { Bank } from '@frontend/design-system-icons';
import { matchesSearchTerm } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { FundingFlowKey } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  getCopBankCodes,
  getCopFlowSpecificState,
  isValidCopDocumentNumber,
} from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { InfoMessage, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { type CustomInput, isWholePhoneNumber } from './customInputs';
import { useTranslation } from './texts';
import { useCustomMultipleInputFieldScreenBase } from './useCustomInputFieldScreens';
import { useDebouncedState } from './useDebouncedState';

/**
 * Defined outside the hook, so that the array is the same one on every render.
 */
const DOCUMENT: CustomInput[] = ['document_type', 'document_number'];
/**
 * Each value is also the last part of a text key under CopIdentity, so a new type needs its label.
 */
const DOCUMENT_TYPES = ['CC', 'CE', 'TI', 'TE', 'NIT', 'PP', 'DIE'] as const;

export function useFiatLatamCopInputIdDetailsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  return useCustomMultipleInputFieldScreenBase({
    fieldNames: DOCUMENT,
    getScreenTitle: () => t('OneFunding.PayAmigo.CopIdentity.Title'),
    options: {
      document_type: DOCUMENT_TYPES.map((value) => ({
        value,
        label: t(`OneFunding.PayAmigo.CopIdentity.${value}`),
      })),
    },
    // Whether a number is valid depends on the type chosen, which a check on one field can't see.
    // The name returned is the field at fault, undefined if there is none.
    findConflict: ({ document_number, document_type }) =>
      isValidCopDocumentNumber(document_number, document_type) ? undefined : 'document_number',
  });
}

/**
 * Up to six banks are listed without a search field; it appears from the seventh.
 */
const FEW_BANKS = 6;

export function useFiatLatamCopBankSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { BankList, SearchInput } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  // The field shows what was typed at once, while the list is filtered by the debounced value.
  // Binding the field to that value instead would make typing lag.
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useDebouncedState();
  const sdkMethod = useFundingSelectedSDKMethod(useIsFocused());
  const banks = getCopBankCodes(sdkMethod?.models.method);
  // The length test for the search field uses all banks, not these, or the field would vanish as
  // soon as a search narrowed the list.
  const found = banks.filter(({ name }) => matchesSearchTerm(name, search));
  // Deposits and withdrawals share this screen but store the bank under their own key. Anything
  // other than the deposit flow, a missing method included, counts as a withdrawal.
  const flowKey =
    sdkMethod?.flowKey === FundingFlowKey.PayAmigoCopDeposit
      ? FundingFlowKey.PayAmigoCopDeposit
      : FundingFlowKey.PayAmigoCopWithdrawal;
  // This hook is called inside the returned object, so no early return may be put before it.
  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: true,
    middleContentFullSize: true,
    title: t('OneFunding.PayAmigo.CopBank.Title'),
    bodyTopContent: banks.length > FEW_BANKS && (
      <SearchInput
        onChange={(text) => {
          setTyped(text);
          void setSearch(text);
        }}
        placeholder={t('OneFunding.PayAmigo.CopBank.Search')}
        value={typed}
      />
    ),
    bodyMiddleContent:
      found.length > 0 ? (
        <BankList
          items={found.map((bank) => ({
            label: bank.name,
            iconStart: { type: 'VDSIcon', vdsIcon: Bank, circle: true },
            value: bank,
          }))}
          onItemPress={(selectedBank) =>
            send({ type: 'NEXT', data: { flowSpecific: { [flowKey]: { selectedBank } } } })
          }
        />
      ) : (
        <InfoMessage title={t('OneFunding.PayAmigo.CopBank.Empty')} />
      ),
  };
}

const ACCOUNT: CustomInput[] = ['account_type', 'account_number'];

export function useFiatLatamCopBankAccountDetailsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const [flowSpecific] = useFundingSDKState('flowSpecific', useIsFocused());
  const { selectedBank, bankAccountDetails } = getCopFlowSpecificState(flowSpecific);
  // Account details entered before become the default values, so coming back to this screen does
  // not mean typing them again.
  return useCustomMultipleInputFieldScreenBase({
    fieldNames: ACCOUNT,
    fieldOverrides: Object.fromEntries(
      ACCOUNT.map((name) => [name, { defaultValue: bankAccountDetails?.[name] }]),
    ),
    getScreenTitle: () => t('OneFunding.PayAmigo.CopAccount.Title'),
    options: {
      account_type: (['savings', 'checking'] as const).map((value) => ({
        value,
        label: t(`OneFunding.PayAmigo.CopAccount.${value}`),
      })),
    },
    // The values are stored under the withdrawal key, as this account is where a withdrawal goes.
    toSelections: (values) => ({
      flowSpecific: { PayAmigoCopWithdrawal: { bankAccountDetails: values } },
    }),
    note: t('OneFunding.PayAmigo.CopAccount.Note', { bank: selectedBank?.name ?? '' }),
  });
}

const PHONE: CustomInput[] = ['phone_number'];

export function useFiatLatamCopDepositPhoneNumberScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  // A number entered before wins: the override with the country code is left out once there is
  // one, or it would replace that number.
  const [values] = useFundingSDKState('inputFormValues', false);
  return useCustomMultipleInputFieldScreenBase({
    fieldNames: PHONE,
    // The Colombian code, so that the customer need not look for it.
    fieldOverrides: values?.phone_number ? undefined : { phone_number: { defaultValue: '+57' } },
    getScreenTitle: () => t('OneFunding.PayAmigo.CopPhone.Title'),
    // The prefilled "+57" alone is stopped here, as is "+57300"; "+573001234567" has the ten
    // digits needed and passes.
    findConflict: ({ phone_number }) =>
      isWholePhoneNumber(phone_number) ? undefined : 'phone_number',
  });
}
