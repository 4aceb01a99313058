/*
 * Tells a referrer that their plan's limit is reached and offers one button, whose action comes
 * from the caller. Only the body text depends on the plan.
 */
import type { ReferrerPlan } from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { useTranslation } from '../texts';
import { PanelContent } from './PanelContent';

interface ReferrerLimitReachedProps {
  referrerPlan: ReferrerPlan;
  illustrationComp: ReactNode;
  /** Invites further friends, who still get their own reward. */
  onPress: () => void;
}

export function ReferrerLimitReached({
  referrerPlan,
  illustrationComp,
  onPress,
}: ReferrerLimitReachedProps) {
  const { t } = useTranslation();
  // A plan of type 'revshare' reads 'referrerLimitReached.body.revshare'; any other reads the key
  // without a suffix.
  const kind = referrerPlan.type === 'revshare' ? '.revshare' : '';
  return (
    <PanelContent
      body={t(`referrerLimitReached.body${kind}`)}
      buttonText={t('referrerLimitReached.button')}
      illustration={illustrationComp}
      onPress={onPress}
      title={t('referrerLimitReached.title')}
    />
  );
}
