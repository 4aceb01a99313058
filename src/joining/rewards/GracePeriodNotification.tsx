/*
 * Shows one of two sheets about a deposit match, by the type in the route: that the reward was
 * taken back, or a warning with a date and one action that helps to keep it. The route names the
 * plan, and its title and channel are looked up in the customer’s incentive list.
 */
import { Gift } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { getDepositMatchChannelType, getPlanTitle } from '@frontend/rewards-core';
import { useUserIncentiveList } from '@frontend/rewards-mobile';
import { useRouteParams } from '../../base/navigation';
import { useLocalizedFunding } from '../../money/funding';
import { useTransferInNavigation } from '../../trading/equities';

import { useTranslation } from './texts';

export function GracePeriodNotification() {
  const { t } = useTranslation();
  const { planName, type, endsAt } = useRouteParams<'GracePeriodNotification'>();
  const formatDate = useDateTimeFormatter('medium', 'datetime');
  const { startLocalizedFunding } = useLocalizedFunding();
  const { navigateToTransferIn } = useTransferInNavigation();
  // Undefined when the list has no such plan. The sheet still works then: it uses the general name
  // of the offer and asks for money rather than stocks.
  const plan = useUserIncentiveList().data.find(({ name }) => name === planName);
  const promotion = getPlanTitle(plan?.cmsData) ?? t('DEPOSIT_MATCH.NAME');

  // Returns only after all hooks have run, so their order is the same for both types.
  if (type === 'clawBack') {
    return (
      <InfoSheet
        body={t('DEPOSIT_MATCH.CLAWBACK.BODY', { promotion })}
        icon={Gift}
        testID="GracePeriodNotification"
        title={t('DEPOSIT_MATCH.CLAWBACK.TITLE')}
        tone="neutral"
      />
    );
  }
  // A missing end is passed on as undefined, because new Date(undefined) would be an invalid date.
  const date = formatDate(endsAt ? new Date(endsAt) : undefined);
  const isTransfer = plan && getDepositMatchChannelType(plan) === 'acat';
  return (
    <InfoSheet
      actions={[
        isTransfer
          ? {
              text: t('DEPOSIT_MATCH.GRACE_PERIOD.TRANSFER'),
              // The arrow function keeps the press event from being passed on as an argument.
              onPress: () => navigateToTransferIn(),
            }
          : { text: t('DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY'), onPress: startLocalizedFunding },
      ]}
      body={t(`DEPOSIT_MATCH.GRACE_PERIOD.BODY${isTransfer ? '.STOCKS' : ''}`, { promotion, date })}
      icon={Gift}
      testID="GracePeriodNotification"
      title={t('DEPOSIT_MATCH.GRACE_PERIOD.TITLE')}
      tone="warning"
    />
  );
}
