import type { FundingSDKPublicState } from '../../../core/types';
import {
  commonFormatter,
  getBig,
  getCopFlowSpecificState,
  getLatamDetails,
  stringifyNumber,
} from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../data/context';
import { type Confirmation, createConfirmationScreen } from '../Confirmation';
import { FxRateCaption, useQuotedFxRate } from '../shared';
import { useWithdrawalConfirmation } from '../Withdrawal/useWithdrawalConfirmationScreen';
import { PayAmigoWithdrawalDisclaimer, WithdrawalUSDConversionPostNote } from './notes';
import { useTranslation } from './texts';

const DESTINATIONS = ['pix_key', 'clabe', 'cbu', 'account_number'] as const;

/** Whole, so that it can be compared. */
function Destination({ selections }: { selections: FundingSDKPublicState }) {
  const { t } = useTranslation();
  const { SDKGroupedInfoItems } = useOneFundingDepComponents();
  const details = getLatamDetails(selections);
  const bank = getCopFlowSpecificState(selections.flowSpecific).selectedBank?.name;
  const items = [
    ...DESTINATIONS.filter((name) => details[name]).map((name) => ({
      label: t(`OneFunding.PayAmigo.Destination.${name}`),
      secondaryLabel: String(details[name]),
    })),
    ...(bank ? [{ label: t('OneFunding.PayAmigo.Destination.bank'), secondaryLabel: bank }] : []),
  ];
  return (
    <SDKGroupedInfoItems horizontal={false} sdkGroupedInfoItems={[{ groupTitle: '', items }]} />
  );
}

/** What was the whole balance may be more than that at the next rate. */
function AmountAboveMaximum({ asset, maximum }: { asset: string; maximum: number }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const [, setInputAmount] = useFundingSDKState('inputAmount', false);
  const amount = formatAmountFn(maximum, asset, commonFormatter, 'formattedAmountWithAsset');
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('OneFunding.PayAmigo.AboveMaximum.Button', { amount }),
          onPress: () => void setInputAmount(stringifyNumber(maximum)),
        },
      ]}
      text={t('OneFunding.PayAmigo.AboveMaximum.Text', { amount })}
      tone="warning"
    />
  );
}

function useFxWithdrawalConfirmation(): Confirmation {
  const sdkMethod = useFundingSelectedSDKMethod();
  const [selections] = useFundingSDKState();
  const { fxQuoteId, notice } = useQuotedFxRate(sdkMethod);
  const confirmation = useWithdrawalConfirmation(
    fxQuoteId ? { ...getLatamDetails(selections), fx_quote_id: fxQuoteId } : undefined,
  );
  const { maxAmount = Infinity, minAmount = 0 } = sdkMethod?.calculatedLimits?.data ?? {};
  const isAboveMaximum = maxAmount >= minAmount && getBig(selections.inputAmount)?.gt(maxAmount);
  return {
    ...confirmation,
    notice:
      sdkMethod && isAboveMaximum ? (
        <AmountAboveMaximum asset={sdkMethod.asset} maximum={maxAmount} />
      ) : (
        notice || confirmation.notice
      ),
    extraContent: sdkMethod && (
      <>
        <FxRateCaption sdkMethod={sdkMethod} />
        <Destination selections={selections} />
        <WithdrawalUSDConversionPostNote sdkMethod={sdkMethod} />
        {confirmation.extraContent}
        <PayAmigoWithdrawalDisclaimer sdkMethod={sdkMethod} />
      </>
    ),
  };
}

export const useFiatLatamFxMethodWithdrawalConfirmationScreen = createConfirmationScreen(
  useFxWithdrawalConfirmation,
);
