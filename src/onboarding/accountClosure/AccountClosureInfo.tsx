/*
 * Tells a customer what to know before closing an account, as three points on a card: balances,
 * documents and records. Nothing is closed here; the primary button only moves on to the screen
 * that asks for the reason.
 */
import { FileText, Shield, Wallet } from '@frontend/design-system-icons';
import { Card } from '@frontend/design-system-ui-kit-mobile';
import { AccountClosureScreenWrapper } from '@frontend/onboarding-mobile/accountClosure';
import { useStackNavigation } from '../../navigation';
import { AccountClosureConfirmationListItem as Point } from './listPieces';
import { useTranslation } from './texts';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_INFO';

export function AccountClosureInfo() {
  const { t } = useTranslation();
  // Typed by the `AccountClosure` stack, so the compiler checks the name of the next screen.
  const navigation = useStackNavigation<'AccountClosure'>();
  return (
    <AccountClosureScreenWrapper
      onPrimaryPress={() => navigation.navigate('AccountClosureReason')}
      route="AccountClosureInfo"
    >
      <Card gap={5}>
        <Point consumerIcon={Wallet} label={t(`${TEXTS}.BALANCES`)} />
        <Point consumerIcon={FileText} label={t(`${TEXTS}.DOCUMENTS`)} />
        <Point consumerIcon={Shield} label={t(`${TEXTS}.RECORDS`)} />
      </Card>
    </AccountClosureScreenWrapper>
  );
}
