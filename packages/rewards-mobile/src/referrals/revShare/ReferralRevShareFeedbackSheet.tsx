/*
 * Asks for a rating and an optional remark, and reports them once sent. The form holds the unsent
 * answers in its own state and hands the finished ones to a callback, without knowing of the sheet
 * around it. The sheet supplies that callback, which tracks the answers, goes back and shows a
 * toast, in that order.
 */
import { Vorlan } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  Text,
  TextInput,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useState } from 'react';
import { FeedbackRadioCard } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useTranslation } from '../texts';

/**
 * This is also the order of the cards, and the place in the array decides which one is drawn as
 * first or last.
 */
const RATINGS = [5, 4, 3, 2, 1];

export interface RevShareFeedback extends Record<string, unknown> {
  /** From 1 to 5, the best. */
  rating: number;
  comment?: string;
}

export function ReferralRevShareFeedbackForm({
  onSubmitSuccess,
}: {
  onSubmitSuccess: (answers: RevShareFeedback) => void;
}) {
  const { t } = useTranslation();
  // Undefined until a card is chosen, which keeps the button disabled; no rating is 0, so a falsy
  // check is enough.
  const [rating, setRating] = useState<number>();
  const [comment, setComment] = useState('');
  // A remark of spaces trims to an empty string, and spreading that adds no comment field at all.
  // A 4 with " good " gives rating 4 and comment "good".
  const submit = () =>
    rating && onSubmitSuccess({ rating, ...(comment.trim() && { comment: comment.trim() }) });
  return (
    <Layout gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
      <Text tone="neutral">{t('referrals.revShareFeedback.body')}</Text>
      <Layout accessibilityRole="radiogroup">
        {RATINGS.map((count, place) => (
          <FeedbackRadioCard
            id={String(count)}
            key={count}
            label={t('referrals.revShareFeedback.rating', { count })}
            onPress={() => setRating(count)}
            position={place === 0 ? 'first' : place === RATINGS.length - 1 ? 'last' : 'middle'}
            selected={rating === count}
          />
        ))}
      </Layout>
      <TextInput
        label={t('referrals.revShareFeedback.comment')}
        onChange={setComment}
        value={comment}
      />
      <Button
        disabled={!rating}
        onPress={submit}
        size="xl"
        text={t('referrals.revShareFeedback.send')}
      />
    </Layout>
  );
}

export function ReferralRevShareFeedbackSheet() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  function thank(answers: RevShareFeedback) {
    // The result is dropped, so going back does not wait for the tracking call.
    void trackingPlan.referralRevShareFeedbackSubmitted(answers);
    goBack();
    ToastService.show({
      direction: 'inline',
      icon: Vorlan,
      text: t('referrals.revShareFeedback.toast.success'),
      tone: 'positive',
    });
  }
  return (
    <BottomSheet isScreensPanel scrollable title={t('referrals.revShareFeedback.title')}>
      <ReferralRevShareFeedbackForm onSubmitSuccess={thank} />
    </BottomSheet>
  );
}
