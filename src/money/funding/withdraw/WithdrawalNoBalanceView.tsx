/*
 * Tells a customer that there is nothing to withdraw yet and offers one action, which starts the
 * one-funding flow as a deposit. It holds no state, so whoever opens the sheet decides when it
 * applies.
 */
import { Wallet } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useOneFundingExternal } from '@frontend/funding-mobile';
import { useTranslation } from './texts';

export function WithdrawalNoBalanceView() {
  const { t } = useTranslation();
  const { startOneFunding } = useOneFundingExternal();
  return (
    <InfoSheet
      actions={[
        {
          text: t('WITHDRAWALS.NO_BALANCE.DEPOSIT'),
          onPress: () => startOneFunding({ type: 'deposit' }),
        },
      ]}
      body={t('WITHDRAWALS.NO_BALANCE.TEXT')}
      closeText={null}
      icon={Wallet}
      title={t('WITHDRAWALS.HEADING')}
    />
  );
}
