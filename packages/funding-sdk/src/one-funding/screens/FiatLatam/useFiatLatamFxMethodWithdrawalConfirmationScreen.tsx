import { useHasPassed } from '@frontend/hooks';
import type { FundingSDKPublicState } from '../../../core/types';
import { getCopFlowSpecificState, getLatamDetails } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../data/context';
import { useFxRateOfMethod } from '../../data/fxRate/useFxRate';
import { type Confirmation, createConfirmationScreen } from '../Confirmation';
import { FxRateCaption } from '../shared';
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

function useFxWithdrawalConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const sdkMethod = useFundingSelectedSDKMethod();
  const [selections] = useFundingSDKState();
  const { data: rate, isError, refetch } = useFxRateOfMethod(sdkMethod);
  const expiresAt = rate?.fx_rate_expires_at;
  const hasExpired = useHasPassed(expiresAt ? Date.parse(expiresAt) : undefined);
  const isUsable = rate !== undefined && !hasExpired;
  const confirmation = useWithdrawalConfirmation(
    isUsable ? { ...getLatamDetails(selections), fx_quote_id: rate.fx_quote_id } : undefined,
  );

  const lacksRate = !isUsable && (isError || hasExpired);
  return {
    ...confirmation,
    notice: lacksRate ? (
      <Notification
        buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: () => void refetch() }]}
        text={t('OneFunding.PayAmigo.RateExpired')}
        tone="negative"
      />
    ) : (
      confirmation.notice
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
