/*
 * Draws a key action as a pressable card, and a skeleton of the same shape for the time of
 * loading. Both go through `Row`, which keeps their layout alike. A press is first reported to
 * tracking and then handed to the caller.
 */
import { ChevronForwardSmall, Circle } from '@frontend/design-system-icons';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Card,
  type CardProps,
  CircleIcon,
  Illustration,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { ReactNode } from 'react';
import { ftueStepMap, type HomeFtueState } from './homeFtueState';

/**
 * These names go to tracking and are not shown on screen, so they are not translated. A changed
 * name arrives there as a different action.
 */
const KEY_ACTION_NAMES: Partial<Record<string, string>> = {
  notifications: 'Get Market Updates',
  watchlist: 'Build Watchlist',
  trade: 'Spin to Win',
  'price-alert': 'Custom Price Alerts',
  'invite-friends': 'Invite Friends',
};

const Row = ({
  picture,
  children,
  onPress,
}: Pick<CardProps, 'children' | 'onPress'> & { picture: ReactNode }) => (
  <Card onPress={onPress} variant="on-background">
    <Layout align="center" gap={4} horizontal>
      {picture}
      <Layout flex>{children}</Layout>
      <ChevronForwardSmall tone="dimmed" />
    </Layout>
  </Card>
);

interface SmartListItemProps {
  itemId: string;
  homeFtueState: HomeFtueState;
  image: IllustrationSource;
  title?: string;
  textComponent?: ReactNode;
  onPress: () => void;
}

export function SmartListItem({ itemId, homeFtueState, title, ...props }: SmartListItemProps) {
  function press() {
    const ftueStep = ftueStepMap[homeFtueState];
    const keyActionName = KEY_ACTION_NAMES[itemId];
    // Needs both a tracked step and a known name. An item whose id has no name above is still
    // pressable but reports nothing.
    if (ftueStep && keyActionName) trackingPlan.keyActionClicked({ ftueStep, keyActionName });
    // Stands outside the condition, so that the action runs whether or not the press was reported.
    props.onPress();
  }
  return (
    <Row onPress={press} picture={<Illustration source={props.image} width={32} />}>
      {title ? <Text type="label1">{title}</Text> : null}
      {props.textComponent}
    </Row>
  );
}

/**
 * Has no `onPress`, as there is nothing to open yet.
 */
export const SmartListSkeleton = () => (
  <Row picture={<CircleIcon emphasis="low" icon={Circle} size="sm" skeleton />}>
    <Text skeleton skeletonWidth={100} type="label2" />
  </Row>
);
