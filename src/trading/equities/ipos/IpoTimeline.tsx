/*
 * Shows how far an offering has come as a fixed list of steps, each marked done, current or
 * upcoming by its place relative to the step that matches the status.
 */
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Timeline, type TimelineStatus } from '../../../components/Timeline';
import { useTranslation } from './texts';

const STEPS = [
  { status: 'open', key: 'OPEN' },
  { status: 'cancel_only', key: 'CANCEL_ONLY' },
  { status: 'awaiting_listing', key: 'PRICED' },
  { status: 'closed', key: 'LISTED' },
] as const;

export function IpoTimeline({ status }: { status: string }) {
  const { t } = useTranslation();
  // A status outside STEPS gives -1, which no index is below or equal to, so every step shows as
  // upcoming. For 'awaiting_listing' it is 2: steps 0 and 1 are done, 3 is upcoming.
  const current = STEPS.findIndex((step) => step.status === status);
  const stateOf = (index: number): TimelineStatus => {
    if (index < current) return 'done';
    return index === current ? 'current' : 'upcoming';
  };
  return (
    <Container>
      <Layout gap={4}>
        <Text type="label1">{t('IPO_DETAILS.STEPS.TITLE')}</Text>
        <Timeline>
          {STEPS.map(({ key }, index) => (
            <Timeline.Item
              key={key}
              description={t(`IPO_DETAILS.STEPS.${key}_BODY`)}
              state={stateOf(index)}
              title={t(`IPO_DETAILS.STEPS.${key}`)}
            />
          ))}
        </Timeline>
      </Layout>
    </Container>
  );
}
