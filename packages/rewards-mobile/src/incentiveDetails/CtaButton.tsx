/*
 * Chooses the button under a plan's details from the plan's status and, for an enrolled customer,
 * from a key in its content. `useCtaConfig` turns that key into an action and a label, which
 * `TradeButton` draws; the other statuses have buttons of their own. `willRenderCta` answers
 * beforehand whether a button will appear, so its cases must stay in step with the switch in
 * `CtaButton`.
 */
import type { IncentivePlanStatus } from '@frontend/rewards-core';
import { memo } from 'react';
import { useRewardsNavigation } from '../navigation';
import { OptInButton } from './OptInButton';
import { TrackedButton } from './TrackedButton';
import { useTranslation } from './texts';
import { getTappedTitle } from './tracking';
import { ViewTransactionsButton } from './ViewTransactionsButton';

/** What the button does for an enrolled customer, as content may name it; "none" shows none. */
const CTA_KEYS = ['trade', 'deposit'] as const;
type CtaKey = (typeof CTA_KEYS)[number];

/**
 * Content may hold any string, so the key is checked here before it indexes the configs.
 */
export const isValidCtaKey = (key: string): key is CtaKey =>
  (CTA_KEYS as readonly string[]).includes(key);

/** Of the plan's content. */
export interface CustomCta {
  label?: string;
}

interface CtaSource {
  enrolledCtaButton: string;
  onTradePress: () => void;
  customCta?: CustomCta;
}

/**
 * Gives undefined for a key that isn't listed, "none" included. Both hooks run before that return,
 * which keeps their order the same on each render.
 */
export function useCtaConfig({ enrolledCtaButton, onTradePress, customCta }: CtaSource) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  if (!isValidCtaKey(enrolledCtaButton)) return undefined;
  const configs: Record<CtaKey, { onPress: () => void; text?: string }> = {
    trade: { onPress: onTradePress },
    deposit: {
      onPress: incentives.navigateToDepositCash,
      text: t('rewardsHub.incentivesDetails.ctaButton.deposit'),
    },
  };
  const config = configs[enrolledCtaButton];
  // An empty label falls back like a missing one, hence `||`. For "trade" without a label the text
  // stays undefined and `TradeButton` puts in its own.
  return { ...config, text: customCta?.label || config.text };
}

interface CtaButtonProps extends CtaSource {
  incentiveId: string;
  incentiveName: string;
  incentiveStatus: IncentivePlanStatus;
}

export function willRenderCta({
  incentiveStatus,
  enrolledCtaButton,
}: Pick<CtaButtonProps, 'incentiveStatus' | 'enrolledCtaButton'>): boolean {
  // Enrolled is the one status where content decides: "deposit" gives true, "none" gives false.
  if (incentiveStatus === 'enrolled') return isValidCtaKey(enrolledCtaButton);
  return ['notEnrolled', 'completed', 'pendingPayout'].includes(incentiveStatus);
}

interface TradeButtonProps {
  incentiveName: string;
  onPress: () => void;
  text?: string;
}

export function TradeButton({ incentiveName, onPress, text }: TradeButtonProps) {
  const { t } = useTranslation();
  return (
    <TrackedButton
      event={{ title: getTappedTitle(incentiveName), ctaName: 'Trade' }}
      onPress={onPress}
      text={text ?? t('rewardsHub.incentivesDetails.ctaButton.trade')}
    />
  );
}

/** The one next thing that a customer can do about a plan. */
export const CtaButton = memo(function CtaButton({
  incentiveId,
  incentiveName,
  incentiveStatus,
  ...source
}: CtaButtonProps) {
  // Called for each status, though only "enrolled" uses the result, because a hook can't stand
  // inside a case.
  const config = useCtaConfig(source);
  switch (incentiveStatus) {
    case 'notEnrolled':
      return <OptInButton incentiveId={incentiveId} incentiveName={incentiveName} />;
    case 'enrolled':
      return config ? <TradeButton incentiveName={incentiveName} {...config} /> : null;
    case 'completed':
    case 'pendingPayout':
      return (
        <ViewTransactionsButton incentiveName={incentiveName} incentiveStatus={incentiveStatus} />
      );
    default:
      return null;
  }
});
