import type { IconComponent } from '@frontend/design-system-core';
import {
  Borrow,
  CalendarClock,
  CandleTrade,
  Chain,
  Clock,
  Earn,
  Rewards,
  Subscription,
  Support,
  Target,
  Transfer,
  Wallet,
} from '@frontend/design-system-icons';
import { Success } from '@frontend/design-system-mobile-illustrations';
import {
  Container,
  ListItem,
  LoadingSpinner,
  QueryState,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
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
import { useUserHasSubscription, useUserSubscription } from '../../../customer/membershipStatus';
import { useTranslation } from './texts';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW';

const hasSeenChecklist = defineStoredValue(HAS_SEEN_ACCOUNT_CLOSURE_CHECKLIST_SCREEN, {
  default: false,
  owner: 'customer',
});

/**
 * The backend closes the account of a member too, whom the store then goes on billing, and of who
 * still has rewards to come.
 */
interface Item extends Partial<Pick<ClosureBlocker, 'count' | 'id'>> {
  type?: ClosureBlocker['type'] | 'membership' | 'rewards';
  /** In US dollars. */
  amount?: string;
}

interface Remedy {
  icon: IconComponent;
  open: (id: string | undefined) => void;
}

/** Each opens over the checklist, to which its way back leads. */
const REMEDIES: Record<NonNullable<Item['type']>, Remedy> = {
  balance: { icon: Wallet, open: () => openRoute('AccountClosureBalanceSheet') },
  earn: { icon: Earn, open: () => openRoute('EarnView', undefined) },
  futures: {
    icon: CandleTrade,
    open: (ticker) =>
      ticker
        ? openRoute('FuturesPositionSheet', { ticker })
        : openRoute('FuturesContractSelect', undefined),
  },
  loan: { icon: Borrow, open: () => openRoute('LoanCentre') },
  membership: { icon: Subscription, open: () => openRoute('SubscriptionPlansManage') },
  onchain: {
    icon: Chain,
    open: (tokenId) => (tokenId ? openRoute('DexAsset', { tokenId }) : openRoute('Portfolio')),
  },
  orders: { icon: CalendarClock, open: () => openRoute('ScheduledOrders', { orderType: 'all' }) },
  pay: { icon: Transfer, open: () => openRoute('WalletTransfer') },
  pending: { icon: Clock, open: () => openRoute('TransactionsHistory') },
  props: { icon: Target, open: () => openRoute('Props') },
  rewards: { icon: Rewards, open: () => openRoute('TransactionsHistory') },
};

/** The backend refuses without saying why. */
const UNTOLD: Item[] = [{}];

function ItemRow({ type, count, id, amount: dollars }: Item) {
  const { t } = useTranslation();
  const amount = useFormattedAsset(dollars, 'USD', { isOwn: true });
  const { openMessaging } = useContactSupport({ screenName: 'AccountClosure' });
  // The backend may know of more kinds than this version of the app.
  const isKnown = type !== undefined && type in REMEDIES;
  const { icon, open } = isKnown ? REMEDIES[type] : { icon: Support, open: () => openMessaging() };
  return (
    <ListItem
      icon={<ListItem.CircleIcon icon={icon} tone="neutral" />}
      onPress={() => open(id)}
      showNavigationHint
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {isKnown ? t(`${TEXTS}.${type}`, { count, amount }) : t(`${TEXTS}.UNKNOWN`)}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>
          {t(`${TEXTS}.${isKnown ? type : 'UNKNOWN'}.HINT`)}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

/** Empty where nothing is left to do. */
function useChecklist() {
  const eligibility = useGetAccountClosureEligibility({ options: { gcTime: 0 } });
  const { hasActiveSubscriptionPlan: isMember, isLoading } = useUserHasSubscription();
  const membership = useUserSubscription({ enabled: isMember });
  const isBilled = isMember && !membership.data?.end_date;
  const { data, refetch } = eligibility;
  const blockers: Item[] = data?.blockers?.length ? data.blockers : UNTOLD;
  const unpaid = data?.unpaid_rewards;
  // They stand in nobody’s way, so they come once all that does is settled.
  const reminders: Item[] = [
    ...(unpaid ? [{ type: 'rewards', amount: unpaid } as const] : []),
    ...(isBilled ? [{ type: 'membership' } as const] : []),
  ];
  const items = data?.eligible ? reminders : blockers;
  return {
    isEligible: data?.eligible,
    checklist: {
      ...eligibility,
      data: data && !isLoading && !membership.isLoading ? items : undefined,
    },
    refetch,
  };
}

export function AccountClosureChecklistView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'AccountClosure'>();
  const { reasons } = useRouteParams<'AccountClosureChecklistView', 'AccountClosure'>();
  const [isReturning] = useState(() => hasSeenChecklist.get());
  useEffect(() => hasSeenChecklist.set(true), []);
  const { isEligible, checklist, refetch } = useChecklist();
  // Each row leads to where the customer changes the answer.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));

  return (
    <AccountClosureScreenWrapper
      isPrimaryDisabled={!isEligible || !checklist.data}
      onPrimaryPress={() => navigation.navigate('AccountClosureConfirmation', { reasons })}
      route="AccountClosureChecklistView"
      text={
        isEligible === false
          ? t(`${TEXTS}.${isReturning ? 'LATER_VISIT' : 'FIRST_VISIT'}`)
          : undefined
      }
    >
      <QueryState
        empty={{
          illustration: Success,
          title: t(`${TEXTS}.ALL_CLEAR`),
          body: t(`${TEXTS}.ALL_CLEAR_BODY`),
        }}
        isEmpty={(items) => items.length === 0}
        name="ClosureChecklist"
        query={checklist}
        skeleton={<LoadingSpinner />}
      >
        {(items) => (
          <Container horizontalPaddingSize="md" verticalPaddingSize="none">
            {items.map((item) => (
              <ItemRow key={item.type ?? 'untold'} {...item} />
            ))}
          </Container>
        )}
      </QueryState>
    </AccountClosureScreenWrapper>
  );
}
