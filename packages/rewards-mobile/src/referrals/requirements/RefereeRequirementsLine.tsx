/*
 * Draws one step towards a reward as a card, with a mark on the left, the title and details beside
 * it and the reward as a badge. The completed flag reaches several parts at once: it brings a
 * check, takes away the progress bar and turns off pressing. The line keeps no state of its own,
 * so its place among its siblings and whether it comes next must be handed in by whoever renders
 * the list.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { CheckSmall } from '@frontend/design-system-icons';
import {
  Badge,
  Card,
  type CardProps,
  CircleIcon,
  CircleIconText,
  Layout,
  ListItem,
  ProgressBar,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type ConditionVolume,
  type PlanReward,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useReferralRewardText } from '../data/useReferralRewardText';
import type { TargetPlatform } from './getTargetPlatform';
import { useTranslation } from './texts';

export interface LinePlace {
  /** Counts from 1. */
  bulletNumber: number;
  /** The step that comes next. */
  active: boolean;
  /** One of several lines that belong together. */
  grouped: boolean;
  /**
   * Reaches the card only when grouped is true.
   */
  position?: CardProps['groupPosition'];
}

interface RefereeRequirementsLineProps extends LinePlace {
  title: string;
  body?: string;
  icon: IconComponent;
  completed: boolean;
  reward: PlanReward;
  /** Missing where the step can be taken in any app. */
  targetPlatform?: TargetPlatform;
  /** Shows the icon where there would be the step's number. */
  enforceIcons?: boolean;
  /**
   * The bar needs a defined progress, an amount above 0 and a step not yet completed; a progress
   * of 0 still draws it.
   */
  volume?: ConditionVolume;
  onPress?: () => void;
}

function VolumeProgress({ asset, amount, progress = 0 }: ConditionVolume) {
  const { t } = useTranslation();
  // Progress past the goal is cut to it in the text, so 120 of 100 reads as 100 of 100.
  const done = Math.min(progress, amount);
  // Rounded up, it could read as if nothing were left to do.
  const reached = useRewardAmountFormatted(asset, done, {
    decimals: 'exact',
    rounding: 'down',
    isOwn: true,
  });
  const whole = useRewardAmountFormatted(asset, amount);
  const text = t('refereeScreen.requirements.progress', { reached, amount: whole });
  return (
    <Layout alignSelf="stretch" gap={2} spacingTop={3}>
      <ProgressBar accessibilityLabel={text} max={amount} size="sm" value={progress} />
      <Text tone="dimmed" type="body3">
        {text}
      </Text>
    </Layout>
  );
}

function StepIcon({
  active,
  bulletNumber,
  completed,
  enforceIcons = false,
  icon,
}: Pick<
  RefereeRequirementsLineProps,
  'active' | 'bulletNumber' | 'completed' | 'enforceIcons' | 'icon'
>) {
  const { t } = useTranslation();
  // Comes first so that the check replaces both number and icon, whatever enforceIcons says.
  if (completed)
    return (
      <CircleIcon
        accessibilityLabel={t('refereeScreen.requirements.done')}
        emphasis="low"
        icon={CheckSmall}
        size="md"
        tone="positive"
      />
    );
  const look = {
    emphasis: active ? 'high' : 'low',
    size: 'md',
    tone: active ? 'primary' : 'neutral',
  } as const;
  return enforceIcons ? (
    <CircleIcon {...look} icon={icon} />
  ) : (
    <CircleIconText {...look} text={`${bulletNumber}`} />
  );
}

/** One thing to do for a reward, and how far it is. */
export function RefereeRequirementsLine({
  title,
  body,
  icon,
  completed,
  reward,
  targetPlatform,
  enforceIcons,
  volume,
  bulletNumber,
  active,
  grouped,
  position,
  onPress,
}: RefereeRequirementsLineProps) {
  const { t } = useTranslation();
  // Both texts are computed on every render, since hooks may not depend on the type of reward; the
  // badge then takes most for a dynamicPayout and the amount with a plus sign otherwise.
  const amount = useRewardAmountFormatted(reward);
  const most = useReferralRewardText(reward);
  // Stays undefined without a target platform, and the second label vanishes if there is no body
  // either.
  const platform = targetPlatform && t(`refereeScreen.requirements.platform.${targetPlatform}`);
  return (
    <Card groupPosition={grouped ? position : undefined} onPress={completed ? undefined : onPress}>
      <ListItem
        align="start"
        icon={<StepIcon {...{ active, bulletNumber, completed, enforceIcons, icon }} />}
        showNavigationHint={onPress !== undefined && !completed}
        verticalPaddingSize="none"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>{title}</ListItem.LeftPrimaryLabel>
          {(body ?? platform) !== undefined && (
            <ListItem.SecondaryLabel wrap>
              {[body, platform].filter(Boolean).join(' · ')}
            </ListItem.SecondaryLabel>
          )}
          {volume?.progress !== undefined && volume.amount > 0 && !completed && (
            <VolumeProgress {...volume} />
          )}
        </ListItem.Left>
        {'amount' in reward && (
          <Badge
            emphasis="low"
            size="md"
            text={reward.type === 'dynamicPayout' ? most : `+${amount}`}
            tone={completed ? 'positive' : 'neutral'}
          />
        )}
      </ListItem>
    </Card>
  );
}
