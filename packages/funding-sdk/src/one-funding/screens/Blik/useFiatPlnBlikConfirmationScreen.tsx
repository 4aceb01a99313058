import type { DepositOrder, DirectFundingRequest } from '@frontend/zweb-internal-handlers';
import {
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useOneFundingRouteParams,
} from '../../context';
import {
  type Confirmation,
  createConfirmationScreen,
  createDeposit,
  useSubmitBankDeposit,
} from '../Confirmation';
import { FxRateCaption, useOneFundingSend, useQuotedFxRate } from '../shared';
import { useTranslation } from './texts';

function useBlikConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { SelectedItemCard, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { blikCode = '' } = useOneFundingRouteParams();
  const sdkMethod = useFundingSelectedSDKMethod();
  const { fxQuoteId, notice } = useQuotedFxRate(sdkMethod);
  const { submit, createOrder, problem, confirmation } = useSubmitBankDeposit<
    DepositOrder & DirectFundingRequest
  >({
    isOnlyRequest: true,
    send: async (order) => (await createDeposit(order))?.transaction,
  });

  // A code is good for one try.
  const isCodeSpent = problem === 'codeRefused';
  const changeCode = () => send({ type: 'BACK' });
  function confirm() {
    if (isCodeSpent) return changeCode();
    if (!createOrder || !sdkMethod || !fxQuoteId) return;
    const payload = { blik_code: blikCode, fx_quote_id: fxQuoteId };
    void submit({ ...createOrder(), method: sdkMethod.name, payload });
  }

  const { isSubmitting } = confirmation.submission;
  return {
    ...confirmation,
    canSubmit: isCodeSpent || Boolean(createOrder && fxQuoteId),
    confirmText: isCodeSpent ? t('OneFunding.Blik.Confirmation.NewCode') : undefined,
    handleConfirm: confirm,
    notice: notice || confirmation.notice,
    extraContent: (
      <>
        {sdkMethod && <FxRateCaption sdkMethod={sdkMethod} />}
        <SelectedItemCard
          itemDescription={`${blikCode.slice(0, 3)} ${blikCode.slice(3)}`}
          itemIcon={{ type: 'Blik' }}
          itemTitle={t('OneFunding.Blik.CodeEntry.Title')}
          onPress={isSubmitting ? undefined : changeCode}
        />
        <Text textAlign="center" tone="neutral" type="body3">
          {t('OneFunding.Blik.Confirmation.Next')}
        </Text>
      </>
    ),
  };
}

export const useFiatPlnBlikConfirmationScreen = createConfirmationScreen(useBlikConfirmation);
