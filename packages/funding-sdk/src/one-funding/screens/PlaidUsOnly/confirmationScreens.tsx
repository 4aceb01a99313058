/*
 * Builds the confirmation step for two bank flows, a deposit and an RTP withdrawal, that both use
 * an account linked through Plaid. Each hook reads the selected account, reduces it to a pair of
 * item and account ids, and returns a Confirmation, which createConfirmationScreen turns into a
 * screen hook. The deposit hook wraps what useSubmitBankDeposit gives it with its own conditions,
 * payload and texts. The withdrawal hook leaves all of that to useWithdrawalConfirmation and adds
 * only the account card.
 */
import {
  type DepositOrder,
  type LinkedAccountReference,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { createPlaidDeposit } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKState, useOneFundingDepComponents } from '../../context';
import {
  useFundingSDKFeatureFlag,
  useLinkedBankAccount,
  useSelectedAccountNameMismatch,
  useSelectedPlaidRTPBankAccount,
  useUSBasedEntityName,
} from '../../data';
import { type Confirmation, createConfirmationScreen, useSubmitBankDeposit } from '../Confirmation';
import { useFundingTrackingWithDefaultProps, useOneFundingSend } from '../shared';
import { useWithdrawalConfirmation } from '../Withdrawal';
import { useTranslation } from './texts';

/**
 * The deposit hook passes its useLinkedBankAccount result to the same helpers, so that result has
 * to keep fitting this type.
 */
type Selected = ReturnType<typeof useSelectedPlaidRTPBankAccount>;

/**
 * Gives undefined while no account is chosen, which keeps canSubmit false and makes handleConfirm
 * return early in the deposit.
 */
const toReference = ({
  selectedBankAccount: chosen,
}: Selected): LinkedAccountReference | undefined =>
  chosen && { item_id: chosen.bankInfo.item_id, account_id: chosen.account.account_id };

function AccountCard({ selected }: { selected: Selected }) {
  const { SelectedItemCard } = useOneFundingDepComponents();
  if (!selected.sdkListItemOfSelectedBank) return null;
  const { itemTitle, itemDescription, itemIcon } = selected.sdkListItemOfSelectedBank;
  return <SelectedItemCard {...{ itemTitle, itemDescription, itemIcon }} />;
}

function useDepositConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { Checkbox, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const tracking = useFundingTrackingWithDefaultProps();
  const entity = useUSBasedEntityName();
  const selected = useLinkedBankAccount();
  const account = toReference(selected);
  const isMismatch = useSelectedAccountNameMismatch();
  // A method without this setting counts as 0 days, which means that no hold is mentioned at all.
  const days = selected.sdkMethod?.flowSpecificInfo.PlaidUSDeposit?.dynamicWithdrawalHoldDays ?? 0;
  // The flag hook stands left of && so that it runs on every render; behind the days check it
  // would be skipped at 0 days and change the order of hooks. With the flag on, 5 days ask for the
  // checkbox and 0 days do not.
  const asksAboutHold = useFundingSDKFeatureFlag('enableWithdrawalHoldAcknowledgement') && days > 0;
  const [isAcknowledged, setIsAcknowledged] = useState(false);

  const [autoConvertTo] = useFundingSDKState('autoConvertTo');

  const { submit, createOrder, confirmation } = useSubmitBankDeposit<
    DepositOrder & LinkedAccountReference & { auto_convert_to?: string }
  >({
    send: async (payload) =>
      selectResult(await createPlaidDeposit({ payload, options: requestOptions })),
    // An outcome that is missing, or neither failed nor succeeded, records nothing.
    track(_order, outcome) {
      if (outcome?.status === 'failed') tracking.depositPlaidUsSdkFailed();
      if (outcome?.status !== 'succeeded') return;
      tracking.depositPlaidUsSdkSucceeded({
        withdrawalHoldStatus: asksAboutHold ? 'CONFIRMED' : 'NOT_SHOWN',
        withdrawalHoldDays: days,
      });
    },
  });

  // The shared confirmation is spread first so that the fields below replace its own. Its notice
  // still wins over the checkbox, which shows only when there is no shared notice.
  return {
    ...confirmation,
    canSubmit: Boolean(createOrder && account) && (isAcknowledged || !asksAboutHold),
    handleConfirm() {
      if (!createOrder || !account) return;
      // A name mismatch leaves the screen by an event before any order is created. Otherwise the
      // payload joins the order and the account ids, and gets auto_convert_to only if an asset is
      // set, since spreading undefined adds no key.
      if (isMismatch) send({ type: 'NAME_MISMATCH' });
      else
        void submit({
          ...createOrder(),
          ...account,
          ...(autoConvertTo && { auto_convert_to: autoConvertTo }),
        });
    },
    extraContent: (
      <>
        <AccountCard selected={selected} />
        {autoConvertTo && (
          <Text textAlign="center" type="body3">
            {t('OneFunding.PlaidUS.AutoConvert', { asset: autoConvertTo })}
          </Text>
        )}
        <Text textAlign="center" tone="neutral" type="body3">
          {t('OneFunding.PlaidUS.Authorization', { entity })}
        </Text>
      </>
    ),
    notice:
      confirmation.notice ||
      (asksAboutHold && (
        <Checkbox
          selected={isAcknowledged}
          label={t('OneFunding.PlaidUS.Hold', { days })}
          onChange={() => setIsAcknowledged(!isAcknowledged)}
        />
      )),
  };
}

function useRTPConfirmation(): Confirmation {
  const selected = useSelectedPlaidRTPBankAccount();
  const confirmation = useWithdrawalConfirmation(toReference(selected));
  return { ...confirmation, extraContent: <AccountCard selected={selected} /> };
}

export const useFiatDepositPlaidUSConfirmationScreen =
  createConfirmationScreen(useDepositConfirmation);
export const useFiatWithdrawalPlaidRTPConfirmationScreen =
  createConfirmationScreen(useRTPConfirmation);
