/*
 * Tells the customer about the Koinly discount and offers to connect an account, or confirms that
 * one is connected. The exported component only supplies the plan context. The content must stay
 * beneath it, because the percentage and transaction count are worked out from the plan held
 * there.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { SubscriptionPlansContextProvider } from '../SubscriptionPlansContext';
import { useTranslation } from '../texts';
import { KOINLY_CONNECT_QUERY_PARAMS, useFormattedKoinlyBenefitValues, useKoinly } from './koinly';
import { useKoinlyIntroImage, useKoinlyManageImage } from './koinlyPictures';

function Content() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { isKoinlyConnected, isKoinlyLoading } = useKoinly();
  const { koinlyDiscountPercentage: percent, koinlyDiscountTransactions: count = 0 } =
    useFormattedKoinlyBenefitValues();
  const introduction = useKoinlyIntroImage();
  const management = useKoinlyManageImage();
  // Both values are null when not configured, so they are taken out of the constant:
  // `redirect_uri` goes back in only when set, and `client_id` only after the check below. The
  // request therefore never carries a null for either.
  const { client_id, redirect_uri, ...rest } = KOINLY_CONNECT_QUERY_PARAMS;
  const queryParams = { ...rest, ...(redirect_uri && { redirect_uri }) };
  // Checking the local constant also narrows it to a string inside the callback.
  const connect = client_id
    ? () =>
        navigate('OAuthAuthorize', {
          queryParams: { ...queryParams, client_id },
          closeOnAlreadyAuthorized: true,
        })
    : undefined;
  return (
    <InfoSheet
      actions={
        isKoinlyConnected
          ? []
          : [
              {
                text: t('SUBSCRIPTIONS.KOINLY.CONNECT'),
                onPress: connect,
                loading: isKoinlyLoading,
              },
            ]
      }
      body={
        isKoinlyConnected
          ? t('SUBSCRIPTIONS.KOINLY.CONNECTED')
          : t('SUBSCRIPTIONS.KOINLY.BODY', { percent, count })
      }
      illustration={isKoinlyConnected ? management : introduction}
      testID="KoinlyBenefitSheet"
      title={t('SUBSCRIPTIONS.KOINLY.TITLE')}
    />
  );
}

export const KoinlyBenefitSheet = () => (
  <SubscriptionPlansContextProvider>
    <Content />
  </SubscriptionPlansContextProvider>
);
