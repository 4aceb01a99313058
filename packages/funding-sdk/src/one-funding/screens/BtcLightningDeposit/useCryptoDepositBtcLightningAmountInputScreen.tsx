/*
 * Takes the amount of a Lightning deposit and has the backend make a request for it. The typed
 * text drives everything: its worth in the display currency, the check against the limits and the
 * amount sent. Success passes the amount and the request on to the next screen through the NEXT
 * event. A failure is logged and shown under the field, and the customer stays here to try again.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { AmountFormatPreset, FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getBig } from '../../../core/utils';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { useAccountId, withAccountId } from '../../data/account/useAccountId';
import { useFundingStatuses } from '../../data/fundingData/useFundingStatuses';
import { useDepositFrame } from '../deposits';
import { Body, useOneFundingLogger, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';
import { useWorthInDisplayCurrency } from './useWorthInDisplayCurrency';

export function useCryptoDepositBtcLightningAmountInputScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { AmountJumboInput, AmountJumboInputKeyboard: Keyboard } = useOneFundingDepComponents();
  const { useEncodeDepositRequestMutation } = useOneFundingDepHooks();
  const { mutateAsync: encode } = useEncodeDepositRequestMutation();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { withMutex, isExecuting } = useAsyncMutex();
  const accountId = useAccountId();
  const send = useOneFundingSend();
  const { store, method, frame, loading } = useDepositFrame();
  // What had come before the request tells its payment apart, where the backend tells no times.
  useFundingStatuses(
    FundingMode.Deposit,
    { asset: method?.asset, asset_class: method?.assetClass },
    { enabled: Boolean(method) },
  );
  const [typed, setTyped] = useState('');
  // Holds the text that was in the field when creating failed, not just a flag. The message shows
  // only while the field has that same text, so any edit hides it.
  const [failedAmount, setFailedAmount] = useState<string>();
  // An empty field is worth zero rather than nothing.
  const { displayCurrency, convertedAmount } = useWorthInDisplayCurrency(typed || '0');
  // Must stay below all the hooks, as they have to run in the same order on each render.
  if (!method) return loading;

  const { asset, assetClass, name, models, calculatedLimits } = method;
  const format = (amount: number | string, unit = asset) =>
    store.formatAmountFn(
      amount,
      unit,
      AmountFormatPreset['$1,500 | 0.2002002 ETH'],
      'formattedAmountWithAsset',
    );
  // Until the limits are loaded there is no maximum and the minimum is 0, so no error can arise
  // from them.
  const { minAmount = 0, maxAmount } = calculatedLimits?.data ?? {};
  const amount = getBig(typed);
  let error: string | undefined;
  // Zero is no error while the customer is still typing; it only keeps the button disabled. With a
  // minimum of 0.00001, '0.000001' shows the error, while '0' and '0.00001' don't.
  if (amount?.gt(0) && amount.lt(minAmount)) {
    error = t('OneFunding.LightningDeposit.Minimum', { amount: format(minAmount) });
  } else if (maxAmount !== undefined && amount?.gt(maxAmount)) {
    error = t('OneFunding.LightningDeposit.Maximum', { amount: format(maxAmount) });
  }

  // Gets the amount from `toFixed()`, which writes it in plain digits without an exponent. Both
  // outcomes are handled in the one `then`, so a failed request doesn't reject.
  const createRequest = (inputAmount: string) =>
    withMutex(() =>
      encode({
        query: withAccountId(accountId),
        payload: { asset, asset_class: assetClass, method: name, amount: inputAmount },
      }).then(
        ({ data }) => {
          setFailedAmount(undefined);
          // The request screen reads the request under this very name in `flowSpecific`, and shows
          // only its loading state without it.
          const BitcoinLightningDeposit = { request: data.result.deposit_request };
          send({ type: 'NEXT', data: { inputAmount, flowSpecific: { BitcoinLightningDeposit } } });
        },
        (failure) => {
          logErrorWithExtras(failure, 'A Lightning request could not be created');
          // `typed` is the text from the render in which the button was pressed. If the field has
          // been edited since, the failure stays with the amount that was tried.
          setFailedAmount(typed);
        },
      ),
    );

  // The input and the on-screen keyboard get the same value and setter, so both edit one text. The
  // keyboard may be absent from the given components.
  const field = { value: typed, assetInfo: models.assetInfo, onChange: setTyped };
  return {
    ...frame,
    variant: 'centered-info-with-keyboard',
    hasVirtualKeyboard: true,
    bodyMiddleContent: (
      <AmountJumboInput
        {...field}
        error={
          error ??
          (failedAmount === typed ? t('OneFunding.LightningDeposit.CreateFailed') : undefined)
        }
        info={convertedAmount && `≈ ${format(convertedAmount, displayCurrency)}`}
      />
    ),
    bodyBottomContent: (
      <>
        <Body.BottomButton
          disabled={!amount?.gt(0) || Boolean(error)}
          loading={isExecuting}
          onPress={() => amount && createRequest(amount.toFixed())}
          text={t('OneFunding.LightningDeposit.Create')}
        />
        {Keyboard && <Keyboard {...field} />}
      </>
    ),
  };
}
