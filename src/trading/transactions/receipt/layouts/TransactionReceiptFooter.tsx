/*
 * Closes a receipt with the button to manage a recurring order and with the disclosures that
 * apply. The button waits for the scheduled action to load, because the details screen is given
 * that action itself and not its id. The disclosures do not depend on the button: one follows from
 * a US account, the other from the flag that the caller passes.
 */
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { getReceiptOrderTypeLabel } from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../../base/navigation';
import { isUSAccountSelector } from '../../../../markets/markets';

import { useScheduledAction } from '../actions/useScheduledAction';
import type { ReceiptProps } from '../fields/useReceiptFields';
import { EquityDisclosure, UsFraudDisclosure } from '../rows/disclosures';
import { useTranslation } from '../texts';

interface FooterProps extends Pick<ReceiptProps, 'transaction'> {
  isEquityTrade?: boolean;
  hideManageRecurring?: boolean;
}

export function TransactionReceiptFooter({
  transaction,
  isEquityTrade,
  hideManageRecurring,
}: FooterProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isInUnitedStates = useSelector(isUSAccountSelector);
  // The same flag steers the query and the button, so a receipt that may not show the button does
  // not enable the query either.
  const canManage = !hideManageRecurring && getReceiptOrderTypeLabel(transaction) === 'recurring';
  const { data: action } = useScheduledAction(transaction.scheduledAction?.id ?? '', {
    enabled: canManage,
  });
  return (
    <Layout gap={5}>
      {canManage && action && (
        <Button
          emphasis="medium"
          onPress={() => navigation.navigate('ActionDetails', { action })}
          size="xl"
          text={t('TRANSACTION_DETAILS.MANAGE_RECURRING')}
        />
      )}
      {isInUnitedStates && <UsFraudDisclosure />}
      {isEquityTrade && <EquityDisclosure />}
    </Layout>
  );
}
