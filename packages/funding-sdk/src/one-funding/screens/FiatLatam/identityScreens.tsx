/*
 * Builds the props of the screens where a customer types an identity number or an account key for
 * Brazil, Mexico and Argentina. The hooks here only decide field names, starting values, locks and
 * extra content; the two shared base hooks turn these into screen props. The tax number screens
 * start from the number on file and may lock it. The PIX screen keeps the chosen kind of key in
 * its own state, starts from the form values that the flow remembers, and hands the kind and the
 * key back together.
 */
import { useLatestDefinedValue } from '@frontend/hooks';
import { useMemo, useState } from 'react';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useGateValue } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { type CustomInput, isValidInput, isWholePhoneNumber } from './customInputs';
import { useTranslation } from './texts';
import {
  useCustomMultipleInputFieldScreenBase,
  useCustomSingleInputFieldScreenBase,
} from './useCustomInputFieldScreens';
import { useTaxId } from './useTaxId';

export const useFiatLatamMxnInputClabeScreen = () => useCustomSingleInputFieldScreenBase('clabe');

/** The number that we know of the customer, which may have to stay as it is. */
function useTaxIdScreen(fieldName: 'cpf' | 'curp'): OneFundingScreenProps {
  // The method can be undefined here, which is why it is read with optional chaining below.
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod(useIsFocused()));
  const { value } = useTaxId(sdkMethod?.name);
  // Both gates are read on every render and the choice comes afterwards, because hooks may not be
  // called conditionally.
  const ofDeposits = useGateValue('funding_enforce_tax_id_in_deposit_flow').value;
  const ofOthers = useGateValue('funding_enforce_tax_id_in_withdrawal_flow').value;
  // With no method known the mode is not Deposit, so the withdrawal gate decides.
  const isEnforced = sdkMethod?.mode === FundingMode.Deposit ? ofDeposits : ofOthers;
  // One that is wrong on file would be refused for ever.
  const isReadOnly = isEnforced && isValidInput(fieldName, value);
  // Without a number on file there must be no override at all: an override with an empty default
  // would still win over the value that the flow remembers. The memo keeps the object the same
  // between renders until one of its inputs changes.
  const fieldOverrides = useMemo(
    () => (value ? { [fieldName]: { isReadOnly, defaultValue: value } } : undefined),
    [fieldName, value, isReadOnly],
  );
  return useCustomSingleInputFieldScreenBase(fieldName, { fieldOverrides });
}

export const useFiatLatamBrlInputCpfScreen = () => useTaxIdScreen('cpf');
export const useFiatLatamMxnInputCurpScreen = () => useTaxIdScreen('curp');

/**
 * Kept outside the hook so that the base hook gets the same array on every render.
 */
const ARGENTINE_ACCOUNT: CustomInput[] = ['cuit', 'cbu'];

export function useFiatLatamArsInputCuitAndCbuScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  // Both fields share one screen, and no overrides are passed for them.
  return useCustomMultipleInputFieldScreenBase({
    fieldNames: ARGENTINE_ACCOUNT,
    getScreenTitle: () => t('OneFunding.PayAmigo.ArsAccount.Title'),
    note: t('OneFunding.PayAmigo.OwnAccount'),
  });
}

/**
 * Each id does three jobs: it is the name of the input field, the stored pix_key_type and the end
 * of a label key such as OneFunding.PayAmigo.PixKey.random. A new id therefore needs a label and a
 * field of the same name. The order is that of the dropdown.
 */
const PIX_KEYS = ['cpf', 'phone', 'email', 'random'] as const;
type PixKeyType = (typeof PIX_KEYS)[number];

/** The Brazilian code, so that the customer need not look for it. */
const EMPTY_KEYS: Partial<Record<PixKeyType, string>> = { phone: '+55' };

export function useFiatLatamBrlWithdrawalInputPixKeyScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { DropdownInput } = useOneFundingDepComponents();
  // The default covers form values that are still undefined, so the three names can be read before
  // anything has been entered.
  const [{ pix_key, pix_key_type, cpf } = {}] = useFundingSDKState('inputFormValues', false);
  // A remembered kind counts only if it is one of the four ids; otherwise the screen opens on cpf.
  // This is just the initial state, so a later change of pix_key_type does not move the dropdown.
  const [type, setType] = useState(PIX_KEYS.find((each) => each === pix_key_type) ?? 'cpf');
  // One field at a time: choosing another kind replaces the array, and with it the field shown.
  const fieldNames = useMemo(() => [type], [type]);
  const own = type === 'cpf' ? cpf : EMPTY_KEYS[type];
  // The remembered key is reused only for the kind it was stored with. If an e-mail was stored,
  // switching to phone starts with +55, switching to cpf starts with the remembered cpf, and
  // switching to random starts empty.
  const defaultValue = String((type === pix_key_type ? pix_key : own) ?? '');
  const fieldOverrides = useMemo(() => ({ [type]: { defaultValue } }), [type, defaultValue]);
  return useCustomMultipleInputFieldScreenBase({
    fieldNames,
    fieldOverrides,
    getScreenTitle: () => t('OneFunding.PayAmigo.PixKey.Title'),
    // Returns the name of the field at fault, or undefined for no conflict. For the other kinds
    // there is no phone value, so nothing is checked here.
    findConflict: ({ phone }) => (phone && !isWholePhoneNumber(phone) ? 'phone' : undefined),
    // Kind and key are written together, since the key is matched against its kind when the screen
    // is opened again.
    toSelections: (values) => ({
      inputFormValues: { pix_key_type: type, pix_key: values[type] },
    }),
    note: t('OneFunding.PayAmigo.OwnAccount'),
    topContent: (
      <DropdownInput
        items={PIX_KEYS.map((id) => ({ id, label: t(`OneFunding.PayAmigo.PixKey.${id}`) }))}
        label={t('OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.pix_key_type.label')}
        onChange={(id) => setType(id as PixKeyType)}
        value={type}
      />
    ),
  });
}
