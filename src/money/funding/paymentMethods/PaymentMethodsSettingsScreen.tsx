/*
 * Shows the payment methods page by the state of one query: the list when there is data, a
 * skeleton while it is pending, a message with a retry when it has failed. The footer waits for
 * the same data, so nothing can be added before the list is there.
 */
import { quoteSelector } from '@frontend/app-core';
import { usePaymentMethods } from '@frontend/cts-core';
import { FailureMessage, Screen } from '@frontend/design-system-ui-kit-mobile';
import { NotificationPermissionRequestSource } from '@frontend/monorepo-preference-center-legacy';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { NotificationPromo } from '../../../customer/account';

import { PaymentMethodsList, PaymentMethodsListSkeleton } from './PaymentMethodsList';
import { SettingsFooter } from './SettingsFooter';
import { useTranslation } from './texts';

/** What the customer can pay with in a trade. */
export function PaymentMethodsSettingsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The states below are tested one by one, not as a single choice. If an error comes while
  // earlier data is kept, the list stays and the message appears under it.
  const methods = usePaymentMethods({ displayAsset: useSelector(quoteSelector) });
  return (
    <Screen
      footer={methods.data && <SettingsFooter />}
      header={<Screen.NavBar onBack={navigation.goBack} title={t('FUNDING.HEADING')} />}
      scrollable
      spacingHorizontal={5}
      testID="PaymentMethodsSettings"
    >
      <Screen.ScrollView>
        <NotificationPromo source={NotificationPermissionRequestSource.Funding} spacingBottom={4} />
        {methods.data && <PaymentMethodsList paymentMethods={methods.data} />}
        {methods.isPending && <PaymentMethodsListSkeleton />}
        {methods.isError && (
          <FailureMessage isRetrying={methods.isFetching} onRetry={methods.refetch} />
        )}
      </Screen.ScrollView>
    </Screen>
  );
}
