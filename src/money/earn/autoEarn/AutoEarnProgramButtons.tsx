/*
 * Shows a single button under a choice of programmes, either to skip or to enable, depending on
 * what has been chosen and whether skipping is allowed.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import type { RewardTypes } from '@frontend/earn-sdk';
import { useTranslation } from './texts';

interface Props {
  isLoading: boolean;
  allowContinueWithoutSelections: boolean;
  /**
   * An empty list means that any one choice will do; undefined means that no choice is enough.
   */
  requiredToContinue?: readonly RewardTypes[];
  /** Chosen so far. */
  rewardsToActivate: readonly RewardTypes[];
  onSkip: () => void;
  onAgree: () => void;
}

export function AutoEarnProgramButtons({
  isLoading,
  allowContinueWithoutSelections,
  requiredToContinue,
  rewardsToActivate,
  onSkip,
  onAgree,
}: Props) {
  const { t } = useTranslation();
  // `every` is true for an empty list, so the length check is what stops an empty choice. With
  // Staking required and only OptInRewards chosen, this is false.
  const areAllRequiredChosen =
    requiredToContinue !== undefined &&
    rewardsToActivate.length > 0 &&
    requiredToContinue.every((type) => rewardsToActivate.includes(type));
  // Where skipping is not allowed, the enable button stays in view but disabled until the choice
  // is complete.
  return allowContinueWithoutSelections && !areAllRequiredChosen ? (
    <Button
      emphasis="medium"
      loading={isLoading}
      onPress={() => onSkip()}
      size="xl"
      text={t('AUTOEARN.PROGRAMS_ACTIVATION.BUTTONS.SKIP')}
      tone="neutral"
    />
  ) : (
    <Button
      disabled={!areAllRequiredChosen}
      emphasis="high"
      loading={isLoading}
      onPress={() => onAgree()}
      size="xl"
      text={t('AUTOEARN.PROGRAMS_ACTIVATION.BUTTONS.ENABLE')}
      tone="primary"
    />
  );
}
