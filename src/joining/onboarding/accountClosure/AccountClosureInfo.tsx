/*
 * Shows three notices before the customer starts, and leads on to the choice of reasons. Nothing
 * is read from or sent to the account here, and the primary button is never disabled.
 */
import { FileText, Shield, Wallet } from '@frontend/design-system-icons';
import { Card } from '@frontend/design-system-ui-kit-mobile';
import { AccountClosureScreenWrapper } from '@frontend/onboarding-mobile/accountClosure';
import { useStackNavigation } from '../../../base/navigation';
import { AccountClosureConfirmationListItem } from './listPieces';
import { useTranslation } from './texts';

/**
 * Serves the three labels only; the title and body are read by ClosureFrame, from the prefix that
 * it is handed.
 */
const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_INFO';

export function AccountClosureInfo() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'AccountClosure'>();
  return (
    <AccountClosureScreenWrapper
      onPrimaryPress={() => navigation.navigate('AccountClosureReason')}
      route="AccountClosureInfo"
    >
      <Card gap={5}>
        <AccountClosureConfirmationListItem consumerIcon={Wallet} label={t(`${TEXTS}.BALANCES`)} />
        <AccountClosureConfirmationListItem
          consumerIcon={FileText}
          label={t(`${TEXTS}.DOCUMENTS`)}
        />
        <AccountClosureConfirmationListItem consumerIcon={Shield} label={t(`${TEXTS}.RECORDS`)} />
      </Card>
    </AccountClosureScreenWrapper>
  );
}
