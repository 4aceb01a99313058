/*
 * Shows a single-choice list of reasons, with one button to send the choice and one to skip.
 * Opening the screen already marks the feedback as seen through the tracker, so skipping counts as
 * much as answering. The chosen reason lives only in this component until it is tracked on
 * sending.
 */
import { Button, Layout, Text, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useState } from 'react';
import { FeedbackRadioCard, RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useTranslation } from '../texts';
import { useReferralsFeedbackTracker } from './useReferralsFeedbackTracker';

/**
 * Each id is at once the React key, the value that is tracked and the end of a text key: 'link' is
 * labelled by 'referrals.feedback.option.link'. A new reason therefore needs a text as well.
 */
const REASONS = ['reward', 'friends', 'privacy', 'link', 'later'] as const;

/** Asks why nobody was invited. Seen once, it doesn’t come back. */
export function ReferralsFeedback() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // Does nothing outside variant 'A' of the experiment, so the screen can call it without
  // checking.
  const { onFeedbackSeen } = useReferralsFeedbackTracker();
  // Stays undefined until a card is pressed, which keeps the send button disabled.
  const [reason, setReason] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the screen opens
  useEffect(() => onFeedbackSeen(), []);

  function send() {
    // The button is disabled without a reason, so the fallback is there for the type. Tracking is
    // not awaited and cannot hold up the way back.
    void trackingPlan.referralsFeedbackSubmitted({ reason: reason ?? '' });
    goBack();
    ToastService.show({ text: t('referrals.feedback.thanks'), tone: 'positive' });
  }

  return (
    <RewardsScreen
      footer={
        <Layout gap={3} spacingVertical={5}>
          <Button
            disabled={!reason}
            onPress={send}
            size="xxl"
            text={t('referrals.feedback.send')}
            tone="primary"
          />
          <Button emphasis="none" onPress={goBack} size="xl" text={t('referrals.feedback.skip')} />
        </Layout>
      }
      header={<RewardsScreen.NavBar onClose={goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="ReferralsFeedback"
    >
      <RewardsScreen.ScrollView>
        <Layout gap={6}>
          <Layout gap={2}>
            <Text accessibilityRole="header" type="heading2">
              {t('referrals.feedback.title')}
            </Text>
            <Text tone="neutral">{t('referrals.feedback.body')}</Text>
          </Layout>
          <Layout accessibilityRole="radiogroup" gap={2}>
            {REASONS.map((id) => (
              <FeedbackRadioCard
                id={id}
                key={id}
                label={t(`referrals.feedback.option.${id}`)}
                onPress={setReason}
                selected={reason === id}
              />
            ))}
          </Layout>
        </Layout>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
