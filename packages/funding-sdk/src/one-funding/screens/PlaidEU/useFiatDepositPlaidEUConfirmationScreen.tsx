/*
 * Pays a deposit from a European bank account in two steps. It first requests a consent for the
 * order and opens Plaid with the link token from the answer, so that the user can approve at the
 * bank. The public token that comes back is then submitted with the same order, which executes the
 * payment. A consent that fails or is given up ends the attempt before submit, and the screen can
 * be confirmed again.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { ProviderUnavailableError } from '@frontend/linking';
import { type DepositOrder, selectResult } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from '../../../core/constants';
import { createPlaidPaymentConsent, executePlaidPayment } from '../../../operations';
import { requestOptions as options } from '../../../requestOptions';
import {
  useFundingSDKFlowSpecificState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { useSelectedItemCardForBank } from '../../data';
import { type Confirmation, createConfirmationScreen, useSubmitBankDeposit } from '../Confirmation';
import { OtherMethodNotice, useOneFundingLogger } from '../shared';
import { useTranslation } from './texts';

/** The consent at the bank moves nothing: only the request that carries its token does. */
function usePaymentConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { SelectedItemCard, Text } = useOneFundingDepComponents();
  const plaid = useOneFundingDepHooks().usePlaid();
  const { logErrorWithExtras } = useOneFundingLogger();
  const method = useFundingSelectedSDKMethod()?.name;
  const [{ selectedBank, plaidSchema: scheme } = {}] =
    useFundingSDKFlowSpecificState('PlaidEUDeposit');
  const { cardProps } = useSelectedItemCardForBank().descriptor;
  const { withMutex, isExecuting } = useAsyncMutex();
  const [problem, setProblem] = useState<'NotApproved' | 'Unavailable'>();
  const { submit, mayBegin, createOrder, confirmation } = useSubmitBankDeposit<
    DepositOrder & { public_token: string }
  >({
    send: async (payload) => selectResult(await executePlaidPayment({ payload, options })),
  });
  // Either the complete set of terms or a falsy value. As long as the method, scheme or bank is
  // missing, canSubmit is false and pay returns at once.
  const terms = method &&
    scheme &&
    selectedBank && { method, scheme, institution_id: selectedBank.institution_id };

  async function pay() {
    if (!createOrder || !terms || !mayBegin()) return;
    setProblem(undefined);
    // Created once and used twice: the consent and the payment must describe the same order, so
    // createOrder must not be called again below.
    const order = createOrder();
    const payload = { ...order, ...terms, ...plaid.createPlaidTokenParams };
    // The catch covers both the consent request and the visit to Plaid. Each failure resolves to
    // undefined, so the submit below is skipped.
    const public_token = await createPlaidPaymentConsent({ payload, options })
      .then((consent) => plaid.openPlaidAndGetPublicToken(selectResult(consent)?.link_token ?? ''))
      .catch((error: unknown) => {
        // A user who closes Plaid sees no problem notice, since the earlier one was cleared at the
        // start.
        if (error === ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER) return undefined;
        logErrorWithExtras(error, 'A bank payment was not approved');
        setProblem(error instanceof ProviderUnavailableError ? 'Unavailable' : 'NotApproved');
        return undefined;
      });
    if (public_token) await submit({ ...order, public_token });
  }

  const { submission } = confirmation;
  // The mutex covers the time at the bank, before submit has begun.
  const isSubmitting = isExecuting || submission.isSubmitting;
  return {
    ...confirmation,
    submission: { ...submission, isSubmitting },
    canSubmit: Boolean(createOrder && terms),
    // A press during a running payment is dropped here, before it reaches the mutex.
    handleConfirm: () => isSubmitting || void withMutex(pay),
    notice: problem ? (
      <OtherMethodNotice text={t(`OneFunding.PlaidEU.${problem}`)} />
    ) : (
      confirmation.notice
    ),
    extraContent: (
      <>
        <SelectedItemCard {...cardProps} />
        <Text textAlign="center" tone="neutral" type="body3">
          {t('OneFunding.PlaidEU.Consent')}
        </Text>
      </>
    ),
  };
}

export const useFiatDepositPlaidEUConfirmationScreen =
  createConfirmationScreen(usePaymentConfirmation);
