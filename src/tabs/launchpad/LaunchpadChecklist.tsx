/*
 * Draws the launchpad's steps with a count of those done, for customers to whom the launchpad is
 * offered. The exported component checks the offer first, so the hooks behind the progress run
 * only where there is something to show. Steps come ready from `useLaunchpadProgress`, with their
 * icon and label already chosen by state.
 */
import { Container, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setHasViewedLaunchpad } from '../../base/preferences';
import { useTranslation } from './texts';
import {
  type LaunchpadStep,
  useIsLaunchpadOffered,
  useLaunchpadProgress,
} from './useLaunchpadProgress';

function Step({ step: { icon, label, completed, disabled, onPress } }: { step: LaunchpadStep }) {
  // A step that is done can't be pressed again. Without an action, the navigation hint goes too,
  // as it does for a step that has no screen.
  const action = completed ? undefined : onPress;
  return (
    <ListItem
      disabled={disabled}
      icon={<ListItem.CircleIcon icon={icon} tone={completed ? 'positive' : 'neutral'} />}
      onPress={action}
      showNavigationHint={action !== undefined}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{label}</ListItem.LeftPrimaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

function Checklist() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { steps, hasCompletedAllSteps } = useLaunchpadProgress();
  // Stands before the early return, so the launchpad counts as viewed even when all steps are done
  // and nothing is drawn.
  useEffect(() => void dispatch(setHasViewedLaunchpad()), [dispatch]);
  if (hasCompletedAllSteps) return null;
  // Counts only the steps on offer: with one done of three, it reads "1 of 3 done".
  const done = steps.filter(({ completed }) => completed).length;
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="none">
      <Layout align="center" horizontal justify="between" spacingTop={5}>
        <Text accessibilityRole="header" type="label1">
          {t('LAUNCHPAD.CHECKLIST.TITLE')}
        </Text>
        <Text tone="neutral" type="body2">
          {t('LAUNCHPAD.CHECKLIST.PROGRESS', { done, total: steps.length })}
        </Text>
      </Layout>
      {steps.map((step) => (
        <Step key={step.key} step={step} />
      ))}
    </Container>
  );
}

/** Where the avatar's dot leads. Showing it counts as viewing the launchpad. */
export const LaunchpadChecklist = () => (useIsLaunchpadOffered() ? <Checklist /> : null);
