/*
 * Draws a translated sentence that contains the referral code, part of which copies the code when
 * pressed. The press runs through the click feedback, whose active state turns that text and the
 * icon from brand to positive.
 */
import { Copy } from '@frontend/design-system-icons';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { useClickFeedback, useCopyReferralLink } from '../sharing';
import { Trans } from '../texts';

/** For those who would rather say their code than send a link. */
export function CopyCodeManually({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  const { copy } = useCopyReferralLink({
    referrerPlan,
    trackingCopySource: 'referrerScreen',
    copyType: 'code',
  });
  // `copy` is handed over instead of being put on the text, so that `isActive` can follow the
  // press.
  const { isActive, handlePress } = useClickFeedback({ onPress: copy });
  const tone = isActive ? 'positive' : 'brand';
  return (
    <Text spacingHorizontal={5} spacingTop={3} textAlign="center" tone="neutral" type="body3">
      <Trans
        components={{
          CopyCode: (
            <Text accessibilityRole="button" onPress={handlePress} tone={tone} type="body3" />
          ),
        }}
        i18nKey="referrer.revamp.disclaimer"
        values={{ code: referrerPlan.code }}
      />{' '}
      <Copy size="xs" tone={tone} />
    </Text>
  );
}
