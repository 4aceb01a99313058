/*
 * Draws the upper part of a referee's plan: a picture with the days left, and a subtitle about the
 * share of fees. The consumer version puts a notice that opens another app above them and a body
 * text below. All parts read fields of RevSharePlanDisplay, where a missing field changes the
 * wording or leaves a part out.
 */
import { ProReferrals1 } from '@frontend/design-system-mobile-illustrations';
import {
  Badge,
  Illustration,
  Layout,
  Notification,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { openApp } from '@frontend/linking';
import { useTranslation } from './texts';
import type { RevSharePlanDisplay } from './useRevSharePlanDisplay';

/**
 * The badge needs at least one whole day: 0, a negative number and a missing value all leave the
 * picture alone.
 */
export function RefereeRevShareHeader({ daysLeft }: Pick<RevSharePlanDisplay, 'daysLeft'>) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={3}>
      <Illustration source={ProReferrals1} width={140} />
      {daysLeft !== undefined && daysLeft > 0 && (
        <Badge text={t('refereeScreen.revShare.daysLeft', { count: daysLeft })} tone="primary" />
      )}
    </Layout>
  );
}

/**
 * The percentage is checked first, so a plan with a duration but no percentage gets the plain
 * text. With "20%" and no duration it takes the noExpiry text.
 */
function useSubtitle({ percentage, duration }: RevSharePlanDisplay): string {
  const { t } = useTranslation();
  if (!percentage) return t('refereeScreen.revShare.subtitle.plain');
  return duration
    ? t('refereeScreen.revShare.subtitle', { percentage, duration })
    : t('refereeScreen.revShare.subtitle.noExpiry', { percentage });
}

export const RevShareSubtitle = (display: RevSharePlanDisplay) => (
  <Text accessibilityRole="header" textAlign="center" type="heading3">
    {useSubtitle(display)}
  </Text>
);

export function ConsumerRevShareContent({ percentage, duration, daysLeft }: RevSharePlanDisplay) {
  const { t } = useTranslation();
  return (
    <Layout gap={4}>
      <Notification
        buttonPropsList={[
          {
            emphasis: 'high',
            onPress: () => void openApp('vorlan-pro'),
            text: t('refereeScreen.revShare.consumer.notification.cta'),
          },
        ]}
        direction="stacked"
        text={t('refereeScreen.revShare.consumer.notification.body')}
        tone="warning"
      />
      <RefereeRevShareHeader daysLeft={daysLeft} />
      <RevShareSubtitle duration={duration} percentage={percentage} />
      <Text textAlign="center" tone="neutral" type="body1">
        {t('refereeScreen.revShare.consumer.body')}
      </Text>
    </Layout>
  );
}
