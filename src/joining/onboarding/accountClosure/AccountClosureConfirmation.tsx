/*
 * Asks for a last acknowledgement and then requests the closure. The reasons arrive as a route
 * param and go unchanged to `close`, whose `isClosing` and `failure` come back into the frame as
 * its loading state and error text. The secondary button goes back on the parent navigator, which
 * leaves the whole flow instead of returning to the previous step.
 */
import { Coins, Deposit, Lock } from '@frontend/design-system-icons';
import { Card, Layout } from '@frontend/design-system-ui-kit-mobile';
import { AccountClosureScreenWrapper } from '@frontend/onboarding-mobile/accountClosure';
import { useState } from 'react';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { AccountClosureAcknowledgement, AccountClosureConfirmationListItem } from './listPieces';
import { useTranslation } from './texts';
import { useCloseAccount } from './useCloseAccount';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION';

export function AccountClosureConfirmation() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'AccountClosure'>();
  const { reasons } = useRouteParams<'AccountClosureConfirmation', 'AccountClosure'>();
  // A failed attempt leaves the tick in place, so the customer can try again at once.
  const [isConfirmed, setIsConfirmed] = useState(false);
  // `failure` is also the last part of a text key: 'REFUSED' reads
  // ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.REFUSED.
  const { close, isClosing, failure } = useCloseAccount();
  return (
    <AccountClosureScreenWrapper
      error={failure && t(`${TEXTS}.${failure}`)}
      isDestructive
      isLoading={isClosing}
      isPrimaryDisabled={!isConfirmed}
      onPrimaryPress={() => close(reasons)}
      onSecondaryPress={() => navigation.getParent()?.goBack()}
      route="AccountClosureConfirmation"
    >
      <Card gap={5}>
        <AccountClosureConfirmationListItem consumerIcon={Lock} label={t(`${TEXTS}.SIGN_IN`)} />
        <AccountClosureConfirmationListItem consumerIcon={Deposit} label={t(`${TEXTS}.DEPOSITS`)} />
        <AccountClosureConfirmationListItem consumerIcon={Coins} label={t(`${TEXTS}.DUST`)} />
      </Card>
      <Layout spacingVertical={4}>
        <AccountClosureAcknowledgement
          isConfirmed={isConfirmed}
          toggle={() => setIsConfirmed(!isConfirmed)}
        />
      </Layout>
    </AccountClosureScreenWrapper>
  );
}
