/*
 * Suggests linking a bank before a recurring buy is set up. Linking and skipping share goOn, which
 * opens Define with the parameters this screen was given: the Plaid hook receives it as a
 * callback, while the skip button calls it directly.
 */
import { Bank, CalendarClock, ShieldTick } from '@frontend/design-system-icons';
import { FundAccount } from '@frontend/design-system-mobile-illustrations';
import { useDismissibles } from '@frontend/messaging';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import { usePlaidLinkToPay } from '../payment/usePlaidLink';
import { useTranslation } from './texts';
import { RECURRING_PLAID_UPSELL_ID } from './useShouldShowRecurringOrderPlaidUpsell';

/** Between the pick of an asset to buy regularly and its define view. */
export function RecurringOrderPlaidUpsell() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const params = useRouteParams<'RecurringOrderPlaidUpsell', 'Trade'>();
  const { dismiss } = useDismissibles();
  // Replacing takes this screen out of the stack, so going back from Define does not return to it.
  const goOn = () => navigation.replace('Define', params);
  // Confirming only opens the link and does not navigate by itself; goOn is left to the hook.
  const { openPlaidLink } = usePlaidLinkToPay(goOn);

  return (
    <IntroScreen
      body={t('RECURRING_BANK.BODY')}
      confirmText={t('RECURRING_BANK.LINK')}
      illustration={FundAccount}
      onConfirm={() => void openPlaidLink()}
      otherAction={{
        text: t('RECURRING_BANK.SKIP'),
        // Only a skip records the dismissal, under the id imported from
        // useShouldShowRecurringOrderPlaidUpsell. Opening the bank link leaves it unrecorded here.
        onPress: () => {
          dismiss(RECURRING_PLAID_UPSELL_ID);
          goOn();
        },
      }}
      points={[
        {
          icon: Bank,
          heading: t('RECURRING_BANK.BALANCE.TITLE'),
          body: t('RECURRING_BANK.BALANCE.BODY'),
        },
        {
          icon: CalendarClock,
          heading: t('RECURRING_BANK.CONTROL.TITLE'),
          body: t('RECURRING_BANK.CONTROL.BODY'),
        },
        {
          icon: ShieldTick,
          heading: t('RECURRING_BANK.SAFETY.TITLE'),
          body: t('RECURRING_BANK.SAFETY.BODY'),
        },
      ]}
      testID="RecurringOrderPlaidUpsell"
      title={t('RECURRING_BANK.TITLE')}
    />
  );
}
