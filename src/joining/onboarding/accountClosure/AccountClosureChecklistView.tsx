import type { IconComponent } from '@frontend/design-system-core';
import { Borrow, CalendarClock, Clock, Earn, Support, Wallet } from '@frontend/design-system-icons';
import { Success } from '@frontend/design-system-mobile-illustrations';
import {
  Container,
  ListItem,
  LoadingSpinner,
  QueryState,
} from '@frontend/design-system-ui-kit-mobile';
import { HAS_SEEN_ACCOUNT_CLOSURE_CHECKLIST_SCREEN } from '@frontend/onboarding-mobile';
import { AccountClosureScreenWrapper } from '@frontend/onboarding-mobile/accountClosure';
import { defineStoredValue } from '@frontend/storage';
import { useContactSupport } from '@frontend/support-center-mobile';
import {
  type ClosureBlocker,
  useGetAccountClosureEligibility,
} from '@frontend/zweb-internal-handlers';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { openRoute, useRouteParams, useStackNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW';

const hasSeenChecklist = defineStoredValue(HAS_SEEN_ACCOUNT_CLOSURE_CHECKLIST_SCREEN, {
  default: false,
  owner: 'customer',
});

/** Each opens over the checklist, to which its way back leads. */
const REMEDIES: Record<ClosureBlocker['type'], { icon: IconComponent; open: () => void }> = {
  balance: { icon: Wallet, open: () => openRoute('AccountClosureBalanceSheet') },
  earn: { icon: Earn, open: () => openRoute('EarnView', undefined) },
  loan: { icon: Borrow, open: () => openRoute('LoanCentre') },
  orders: { icon: CalendarClock, open: () => openRoute('ScheduledOrders', { orderType: 'all' }) },
  pending: { icon: Clock, open: () => openRoute('TransactionsHistory') },
};

/** The backend refuses without saying why. */
const UNTOLD: Partial<ClosureBlocker>[] = [{}];

function BlockerRow({ type, count }: Partial<ClosureBlocker>) {
  const { t } = useTranslation();
  const { openMessaging } = useContactSupport({ screenName: 'AccountClosure' });
  // The backend may know of more kinds than this version of the app.
  const isKnown = type !== undefined && type in REMEDIES;
  const { icon, open } = isKnown ? REMEDIES[type] : { icon: Support, open: () => openMessaging() };
  return (
    <ListItem
      icon={<ListItem.CircleIcon icon={icon} tone="neutral" />}
      onPress={open}
      showNavigationHint
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {isKnown ? t(`${TEXTS}.${type}`, { count }) : t(`${TEXTS}.UNKNOWN`)}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>
          {t(`${TEXTS}.${isKnown ? type : 'UNKNOWN'}.HINT`)}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

export function AccountClosureChecklistView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'AccountClosure'>();
  const { reasons } = useRouteParams<'AccountClosureChecklistView', 'AccountClosure'>();
  const [isReturning] = useState(() => hasSeenChecklist.get());
  useEffect(() => hasSeenChecklist.set(true), []);
  const eligibility = useGetAccountClosureEligibility({ options: { gcTime: 0 } });
  const { refetch } = eligibility;
  const isBlocked = eligibility.data?.eligible === false;
  // Each row leads to where the customer changes the answer.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));

  return (
    <AccountClosureScreenWrapper
      isPrimaryDisabled={!eligibility.data?.eligible}
      onPrimaryPress={() => navigation.navigate('AccountClosureConfirmation', { reasons })}
      route="AccountClosureChecklistView"
      text={isBlocked ? t(`${TEXTS}.${isReturning ? 'LATER_VISIT' : 'FIRST_VISIT'}`) : undefined}
    >
      <QueryState
        empty={{
          illustration: Success,
          title: t(`${TEXTS}.ALL_CLEAR`),
          body: t(`${TEXTS}.ALL_CLEAR_BODY`),
        }}
        isEmpty={({ eligible }) => eligible}
        name="ClosureChecklist"
        query={eligibility}
        skeleton={<LoadingSpinner />}
      >
        {({ blockers }) => (
          <Container horizontalPaddingSize="md" verticalPaddingSize="none">
            {(blockers?.length ? blockers : UNTOLD).map((blocker: Partial<ClosureBlocker>) => (
              <BlockerRow key={blocker.type ?? 'untold'} {...blocker} />
            ))}
          </Container>
        )}
      </QueryState>
    </AccountClosureScreenWrapper>
  );
}
