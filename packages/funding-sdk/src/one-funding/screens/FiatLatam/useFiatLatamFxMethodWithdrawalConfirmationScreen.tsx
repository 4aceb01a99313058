/*
 * Puts together the confirmation of a withdrawal that is converted on its way. The shared
 * withdrawal confirmation gets the customer's details joined with the id of the quoted rate, and
 * its content is then surrounded with the rate, the destination and the notes. The result goes
 * through createConfirmationScreen, which makes the exported screen hook from it.
 */
import type { FundingSDKPublicState } from '../../../core/types';
import { getCopFlowSpecificState, getLatamDetails } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import { type Confirmation, createConfirmationScreen } from '../Confirmation';
import { FxRateCaption, useQuotedFxRate } from '../shared';
import { useAboveMaximumNotice } from '../Withdrawal/useAboveMaximumNotice';
import { useWithdrawalConfirmation } from '../Withdrawal/useWithdrawalConfirmationScreen';
import { PayAmigoWithdrawalDisclaimer, WithdrawalUSDConversionPostNote } from './notes';
import { useTranslation } from './texts';

/**
 * Shown in this order, and only where filled in. Each name is also the end of a text key, so a new
 * one needs a label under OneFunding.PayAmigo.Destination.
 */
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

function useFxWithdrawalConfirmation(): Confirmation {
  const sdkMethod = useFundingSelectedSDKMethod();
  const [selections] = useFundingSDKState();
  const { fxQuoteId, notice } = useQuotedFxRate(sdkMethod);
  // Until there is a quote id nothing is passed, so the details are never handed over without the
  // rate that belongs to them.
  const confirmation = useWithdrawalConfirmation(
    fxQuoteId ? { ...getLatamDetails(selections), fx_quote_id: fxQuoteId } : undefined,
  );
  const aboveMaximum = useAboveMaximumNotice(sdkMethod);
  // The notice above the maximum goes first, then that of the rate, then the confirmation's own.
  // The spread has to come first, or the shared notice and content would replace the ones made
  // here.
  return {
    ...confirmation,
    notice: aboveMaximum ?? (notice || confirmation.notice),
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
