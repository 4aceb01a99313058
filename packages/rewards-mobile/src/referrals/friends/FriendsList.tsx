/*
 * Lists the friends who joined through a plan, the latest first, each with a status line and
 * either a badge of steps done or the amount earned. The plan's name drives the query,
 * describeFriend turns each participant into a status and step counts, and the mapped reward
 * decides what stands on the right. The query is read again while the list is shown.
 */
import { Users } from '@frontend/design-system-icons';
import {
  Avatar,
  Badge,
  Container,
  isRetrying,
  Layout,
  ListItem,
  QueryState,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import {
  mapReferralReward,
  paysAmount,
  type ReferrerPlan,
  useGetReferralPlanParticipantsSummary,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import type { ReferralParticipant } from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../data/initiator';
import { useTranslation } from '../texts';
import { describeFriend } from './describeFriend';

/**
 * A positive result puts the other friend first, so someone who joined in May comes before someone
 * who joined in April.
 */
const byLatest = (one: ReferralParticipant, other: ReferralParticipant) =>
  Date.parse(other.joined_at) - Date.parse(one.joined_at);

/**
 * No request goes out until there is a plan name.
 */
function useReferralFriends(planName: string | undefined) {
  const query = useGetReferralPlanParticipantsSummary({
    params: { query: { plan_name: planName }, options: requestOptions },
    options: { enabled: planName !== undefined },
  });
  // toSorted returns a new array, which leaves the order of the query's own data untouched.
  return { ...query, data: query.data?.participants.toSorted(byLatest) };
}

/**
 * Shows nothing for a reward that pays no amount, so the right side of the row can stay empty.
 */
function Earned({ friend }: { friend: ReferralParticipant }) {
  const reward = mapReferralReward(friend.reward);
  const amount = useRewardAmountFormatted(reward, { isOwn: true });
  return paysAmount(reward) ? (
    <Text tone="positive" type="label2">
      {`+${amount}`}
    </Text>
  ) : null;
}

/**
 * A name of three words gives three letters. A double space adds an empty part, for which charAt
 * gives an empty string.
 */
const getInitials = (name: string) =>
  name
    .split(' ')
    .map((part) => part.charAt(0))
    .join('');

function Friend({ plan, friend }: { plan: ReferrerPlan; friend: ReferralParticipant }) {
  const { t } = useTranslation();
  // A friend whose next step is a trade but who has already brought something is described as
  // 'other' below, since the trade text would no longer fit.
  const { status, done, all } = describeFriend(plan, friend);
  // By levels, a friend brings something before the last step is done.
  const hasPaid = paysAmount(mapReferralReward(friend.reward));
  // With 1 of 3 steps done and nothing paid, the badge shows 1 and 3. Once a reward is paid, or
  // the friend has expired, Earned takes its place.
  const isUnderWay = done < all && status !== 'expired' && !hasPaid;
  return (
    <ListItem
      icon={<Avatar accessibilityLabel={friend.name} size="sm" text={getInitials(friend.name)} />}
      spacingHorizontal={5}
    >
      <ListItem.Left>
        <Text type="label2">{friend.name}</Text>
        <Text tone="neutral" type="body3">
          {t(`referrals.friends.status.${hasPaid && status === 'trade' ? 'other' : status}`)}
        </Text>
      </ListItem.Left>
      <ListItem.Right>
        {isUnderWay ? (
          <Badge emphasis="low" text={t('referrals.friends.steps', { done, all })} />
        ) : (
          <Earned friend={friend} />
        )}
      </ListItem.Right>
    </ListItem>
  );
}

interface FriendsListProps {
  plan: ReferrerPlan;
  /** Leaves the whole section out while there are none. */
  hidesEmpty?: boolean;
}

export function FriendsList({ plan, hidesEmpty = false }: FriendsListProps) {
  const { t } = useTranslation();
  const friends = useReferralFriends(plan.name);
  useRereadWhileShown(friends.refetch);
  // Also holds during the first load, when there is no data yet. A failure or a retry still shows
  // the section, so that QueryState can report it.
  if (hidesEmpty && !friends.data?.length && !friends.error && !isRetrying(friends)) return null;
  return (
    <Layout gap={3}>
      <Text accessibilityRole="header" type="label1">
        {t('referrals.friends.title')}
      </Text>
      <QueryState
        empty={{
          mark: { icon: Users, tone: 'brand' },
          title: t('referrals.friends.empty.title'),
          body: t('referrals.friends.empty.body'),
        }}
        failure={{ body: t('referrals.friends.failure') }}
        name="Referred friends"
        query={friends}
      >
        {(latestFirst) => (
          <Container paddingSize="none">
            {latestFirst.map((friend) => (
              <Friend friend={friend} key={friend.id} plan={plan} />
            ))}
          </Container>
        )}
      </QueryState>
    </Layout>
  );
}
