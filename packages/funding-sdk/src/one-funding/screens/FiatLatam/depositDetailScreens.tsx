/*
 * Provides the screens that show where to send a Latin American deposit: bank details for
 * Argentina, Colombia and Mexico, and a Pix QR code for Brazil. Each one gets its deposit request
 * from useCreateLatamDepositRequestOnLoad and hands it to useLatamDepositScreen, along with a
 * waiting screen and the content. The three bank screens share one base hook and differ in labels
 * and in the note on the source account.
 */
import { useCallback } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getCopFlowSpecificState } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSDKTranslation,
  useOneFundingDepComponents,
} from '../../context';
import { CopyButton } from '../deposits';
import {
  type BankDetailSettings,
  type SourceNote,
  useNoteToDepositFromSpecificSource,
  useSDKGroupedInfoItemsForDepositBankDetails,
} from './bankDetailRows';
import { useLatamLoadingScreenProps, usePixLoadingScreenProps } from './loadingScreens';
import { useTranslation } from './texts';
import { useCreateLatamDepositRequestOnLoad } from './useCreateLatamDepositRequestOnLoad';
import { useLatamDepositScreen } from './useLatamDepositScreen';

/**
 * Separates the note from the settings for the rows; both are hooks' input and are worked out on
 * every render, also while the request has no details yet.
 */
export function useFiatLatamFxMethodDepositBankDetailsScreenBase({
  noteToDepositFromSpecificSource,
  ...settings
}: BankDetailSettings & SourceNote): OneFundingScreenProps {
  const { SDKGroupedInfoItems } = useOneFundingDepComponents();
  const request = useCreateLatamDepositRequestOnLoad();
  // Until the details arrive this is one empty group, so the content can be built without a check.
  const rows = useSDKGroupedInfoItemsForDepositBankDetails(request.details, settings);
  const note = useNoteToDepositFromSpecificSource({ noteToDepositFromSpecificSource });
  return useLatamDepositScreen({
    request,
    waiting: useLatamLoadingScreenProps(),
    content: (
      <>
        {note}
        <SDKGroupedInfoItems sdkGroupedInfoItems={rows} />
      </>
    ),
  });
}

/**
 * Sets both the order of the rows and which fields are shown at all. As a constant it also keeps
 * the memo of the rows from being recomputed on each render.
 */
const KEYS = ['alias', 'account_number', 'beneficiary_name', 'bank_name', 'reference'];

const PREFIX = 'Deposit.FlatDepositBankDetails';

/**
 * The values are parts of text keys, not the texts themselves: with ARSDeposit, account_number
 * leads to the key ending in ARSDeposit.BankDepositInfoField.Cbu.
 */
const LABELS: Partial<Record<string, string>> = {
  alias: 'Alias',
  account_number: 'Cbu',
  beneficiary_name: 'Beneficiary',
  bank_name: 'DestinationBank',
  reference: 'Reference',
};
/**
 * Mexico differs in the account number alone; the other labels are taken over.
 */
const MEXICAN_LABELS = { ...LABELS, account_number: 'Clabe' };

/** A key without a label goes by its name. */
function useLabels(country: 'ARSDeposit' | 'COPDeposit' | 'MXNDeposit', labels = LABELS) {
  const { t } = useFundingSDKTranslation();
  // The function is a dependency of the rows' memo, so it has to stay the same until the language,
  // country or labels change.
  return useCallback(
    (key: string) =>
      labels[key] ? t(`${PREFIX}.${country}.BankDepositInfoField.${labels[key]}`) : key,
    [t, country, labels],
  );
}

export function useFiatLatamArsDepositBankDetailsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  // The default {} lets cbu be read before any form values exist.
  const [{ cbu } = {}] = useFundingSDKState('inputFormValues');
  // The note names the account the customer entered earlier. If cbu is not a string, its value is
  // undefined and the note is left out.
  return useFiatLatamFxMethodDepositBankDetailsScreenBase({
    PRE_ORDERED_KEYS: KEYS,
    getTranslatedLabel: useLabels('ARSDeposit'),
    noteToDepositFromSpecificSource: {
      label: t(`${PREFIX}.ARSDeposit.DepositMustBeSentFromThisCbuCvuOrAlias`),
      value: typeof cbu === 'string' ? cbu : undefined,
    },
  });
}

export function useFiatLatamCopDepositBankDetailsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const [flowSpecific] = useFundingSDKState('flowSpecific');
  // Here the note's value is the name of the bank selected earlier; without a selection there is
  // no note.
  return useFiatLatamFxMethodDepositBankDetailsScreenBase({
    PRE_ORDERED_KEYS: KEYS,
    getTranslatedLabel: useLabels('COPDeposit'),
    noteToDepositFromSpecificSource: {
      label: t(`${PREFIX}.COPDeposit.DepositMustBeSentFromThisCbuCvuOrAlias`),
      value: getCopFlowSpecificState(flowSpecific).selectedBank?.name,
    },
  });
}

/**
 * No source note is passed, so the rows stand alone.
 */
export const useFiatLatamMxnDepositBankDetailsScreen = () =>
  useFiatLatamFxMethodDepositBankDetailsScreenBase({
    PRE_ORDERED_KEYS: KEYS,
    getTranslatedLabel: useLabels('MXNDeposit', MEXICAN_LABELS),
  });

export function useFiatLatamBrlDepositPixKeyQRCodeScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Card, Layout, QRCode, Text } = useOneFundingDepComponents();
  const request = useCreateLatamDepositRequestOnLoad();
  // Empty until the request has brought a code; the QR code and the copy button both use this one
  // value, so they can't differ.
  const code = request.details?.pix_code ?? '';
  return useLatamDepositScreen({
    request,
    waiting: usePixLoadingScreenProps(),
    content: (
      <Card>
        <Layout align="center" gap={4}>
          <QRCode size="lg" testID="DepositQRCode" value={code} />
          <Text textAlign="center" tone="neutral" type="body3">
            {t('OneFunding.PayAmigo.Pix.Hint')}
          </Text>
        </Layout>
      </Card>
    ),
    // Handed over as a function, which leaves it to useLatamDepositScreen when to build the
    // button.
    bottomContent: () => <CopyButton text={t('OneFunding.PayAmigo.Pix.Copy')} value={code} />,
  });
}
