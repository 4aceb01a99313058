/*
 * Shows how far the customer is from the next level, as a sentence and a bar that share the same
 * text for screen readers.
 */
import { Container, Layout, ProgressBar, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedInteger } from '@frontend/formatting-core';
import type { LoyaltyData } from '@frontend/rewards-core';
import { useTranslation } from '../texts';
import { getLevelProgress } from './levelStatus';

/** Nothing where the backend doesn’t tell where the customer stands. */
export function LevelProgressCard({
  data: { levels, currentLevel, currentPoints },
}: {
  data: LoyaltyData;
}) {
  const { t } = useTranslation();
  // No progress means no next level: the text then says so and the bar is full. The 0 only feeds
  // the hooks, which must run before the early return.
  const progress = getLevelProgress(levels, currentLevel, currentPoints ?? 0);
  const points = useFormattedInteger(progress?.missing);
  const text = progress
    ? t('loyalty.levels.progress.next', { points, level: progress.next.name })
    : t('loyalty.levels.progress.highest');
  const needed = levels[0]?.requirements.points ?? 0;
  // Without a level, 40 points against a first requirement of 100 is plausible and shown; 150
  // points contradicts it, so the card stays away.
  if (currentPoints === undefined || (!currentLevel && currentPoints >= needed)) return null;
  return (
    <Container paddingSize="md">
      <Layout gap={3}>
        <Text type="label2">{text}</Text>
        <ProgressBar accessibilityLabel={text} value={progress?.share ?? 1} />
      </Layout>
    </Container>
  );
}
