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
  const { submit, createOrder, confirmation } = useSubmitBankDeposit<
    DepositOrder & DirectFundingRequest
  >({
    isOnlyRequest: true,
    send: async (order) => (await createDeposit(order))?.transaction,
  });

  function confirm() {
    if (!createOrder || !sdkMethod || !fxQuoteId) return;
    const payload = { blik_code: blikCode, fx_quote_id: fxQuoteId };
    void submit({ ...createOrder(), method: sdkMethod.name, payload });
  }

  const { isSubmitting } = confirmation.submission;
  return {
    ...confirmation,
    canSubmit: Boolean(createOrder && fxQuoteId),
    handleConfirm: confirm,
    notice: notice || confirmation.notice,
    extraContent: (
      <>
        {sdkMethod && <FxRateCaption sdkMethod={sdkMethod} />}
        <SelectedItemCard
          itemDescription={`${blikCode.slice(0, 3)} ${blikCode.slice(3)}`}
          itemIcon={{ type: 'Blik' }}
          itemTitle={t('OneFunding.Blik.CodeEntry.Title')}
          onPress={isSubmitting ? undefined : () => send({ type: 'BACK' })}
        />
        <Text textAlign="center" tone="neutral" type="body3">
          {t('OneFunding.Blik.Confirmation.Next')}
        </Text>
      </>
    ),
  };
}

export const useFiatPlnBlikConfirmationScreen = createConfirmationScreen(useBlikConfirmation);
