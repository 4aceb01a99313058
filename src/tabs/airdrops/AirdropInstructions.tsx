/*
 * Lists a campaign's tasks, each with an icon for its state, under a heading that gains a badge
 * once the customer qualifies. The rows come ready-made from `useAirdropTaskData`, while the badge
 * goes by the overall status. The icon makes its own deadline check, so it can change without the
 * task data doing so.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { Check, CheckSmall } from '@frontend/design-system-icons';
import {
  Badge,
  Card,
  CircleIcon,
  Group,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { GoldPlusText } from '../../customer/membershipStatus';
import { useDeadlineCheck } from '../content';
import { useAirdropStatusDetails, useAirdropTaskData } from '../discoverCards';

import type { CampaignProps } from './AirdropDetailsViewContent';
import { useTranslation } from './texts';

interface TaskIconProps {
  /**
   * What the customer has really done; the spoken label goes by this alone.
   */
  isCompleted: boolean;
  isOptional: boolean;
  /**
   * The campaign's deadline as an ISO string.
   */
  airdropDeadline: string;
  /**
   * Shown until the task is ticked, when a check mark takes its place.
   */
  icon: IconComponent;
  isLoading?: boolean;
}

/** What was optional is over with the deadline, done or not. */
export function AirdropTaskIcon({
  isCompleted,
  isOptional,
  airdropDeadline,
  icon,
  isLoading,
}: TaskIconProps) {
  const { t } = useTranslation();
  const isPastDeadline = useDeadlineCheck(airdropDeadline);
  // An undone optional task keeps its own icon before the deadline and gets the check after it; an
  // undone required task keeps its own icon throughout. A tick that comes from the deadline alone
  // isn't read out as done.
  const isTicked = isCompleted || (isOptional && isPastDeadline);
  return (
    <CircleIcon
      accessibilityLabel={isCompleted ? t('AIRDROP.TASK_DONE') : undefined}
      emphasis="low"
      icon={isTicked ? Check : icon}
      size="lg"
      skeleton={isLoading}
      tone={isTicked ? 'positive' : 'neutral'}
    />
  );
}

export function AirdropInstructions({ airdrop, isLoading }: CampaignProps) {
  const { t } = useTranslation();
  // `isLoading` turns a row's icon and texts into bars, `task.isLoading` the icon alone, so a task
  // can be read while its completion is still being worked out.
  const { groupData } = useAirdropTaskData({ airdrop });
  // The badge also waits for `isLoading` to end, so the skeleton with its placeholder campaign
  // can't claim that the customer qualifies.
  const isQualified = useAirdropStatusDetails({ airdrop }) === 'QUALIFIED';
  return (
    <Layout gap={4}>
      <Layout align="center" horizontal justify="between">
        <Text accessibilityRole="header" type="heading6">
          {t('AIRDROP.SECTION.HOW_IT_WORKS.TITLE')}
        </Text>
        {isQualified && !isLoading && (
          <Badge iconLeft={CheckSmall} text={t('AIRDROP.BADGE.QUALIFIED')} tone="positive" />
        )}
      </Layout>
      <Group>
        {groupData.map((task) => (
          <Card key={task.id}>
            <ListItem
              icon={
                <AirdropTaskIcon
                  airdropDeadline={airdrop.deadline}
                  icon={task.icon}
                  isCompleted={task.completed}
                  isLoading={isLoading || task.isLoading}
                  isOptional={task.optional}
                />
              }
              verticalPaddingSize="none"
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel skeleton={isLoading} skeletonWidth={100} wrap>
                  {task.labelPrimary}
                  {task.type === 'subscription_required' && <GoldPlusText textType="label2" />}
                </ListItem.LeftPrimaryLabel>
                <ListItem.SecondaryLabel skeleton={isLoading} skeletonWidth={200} wrap>
                  {task.labelSecondary}
                </ListItem.SecondaryLabel>
              </ListItem.Left>
            </ListItem>
          </Card>
        ))}
      </Group>
    </Layout>
  );
}
