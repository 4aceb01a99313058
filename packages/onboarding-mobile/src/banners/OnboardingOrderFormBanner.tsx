/*
 * Tells the user on an order form how far onboarding for the feature has come. The next required
 * flow is reduced to a standing, which selects text, tone and button; the config hook can also be
 * used without the component.
 */
import { Notification, type NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { FlowTitles, type KycFlow } from '@frontend/kyc-flows';
import { memo } from 'react';
import { useOnboarding } from '../useOnboarding';
import { useTranslation } from './texts';

export const OnboardingOrderFormBannerVariant = { FcmFutures: 'fcm-futures-order-form' } as const;

const TONES = { open: 'primary', waiting: 'info', failed: 'warning' } as const;

/**
 * Title and status both count. An open flow titled `QuillmarkWaiting` is 'waiting', and one titled
 * `QuillmarkFailed` is 'failed' even while its status is open.
 */
function getStanding({ status, title }: KycFlow): keyof typeof TONES {
  if (status === 'blocked' || title === FlowTitles.QuillmarkFailed) return 'failed';
  return status === 'open' && title !== FlowTitles.QuillmarkWaiting ? 'open' : 'waiting';
}

interface Completion {
  onOnboardingComplete?: () => void;
}

export function useQuillmarkMobileBannerConfig({ onOnboardingComplete }: Completion): {
  bannerConfig?: NotificationProps;
} {
  const { t } = useTranslation();
  const { nextRequiredFlow, startOnboarding } = useOnboarding({ feature: 'quillmark' });
  // Nothing is left to do, so there is no config and `FcmFuturesBanner` draws nothing. The return
  // has to stay below the hooks.
  if (!nextRequiredFlow) return {};
  const standing = getStanding(nextRequiredFlow);
  const start = {
    text: t('ONBOARDING.FCM_FUTURES_BANNER.START'),
    onPress: () => startOnboarding({ onComplete: onOnboardingComplete }),
  };
  // Only an open flow can be started, so the other standings get an empty button list.
  return {
    bannerConfig: {
      text: t(`ONBOARDING.FCM_FUTURES_BANNER.${standing}`),
      tone: TONES[standing],
      buttonPropsList: standing === 'open' ? [start] : [],
    },
  };
}

function FcmFuturesBanner(completion: Completion) {
  const { bannerConfig } = useQuillmarkMobileBannerConfig(completion);
  return bannerConfig ? <Notification {...bannerConfig} /> : null;
}

interface OnboardingOrderFormBannerProps {
  variant: string;
  onFcmFuturesOnboardingComplete?: () => void;
}

/**
 * An unknown `variant` draws nothing, as it is a plain string that the compiler can't check.
 */
export const OnboardingOrderFormBanner = memo(
  ({ variant, onFcmFuturesOnboardingComplete }: OnboardingOrderFormBannerProps) =>
    variant === OnboardingOrderFormBannerVariant.FcmFutures ? (
      <FcmFuturesBanner onOnboardingComplete={onFcmFuturesOnboardingComplete} />
    ) : null,
);
