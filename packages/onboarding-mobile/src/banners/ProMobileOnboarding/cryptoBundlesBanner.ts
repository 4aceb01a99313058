/*
 * Builds the banner for users who have to retake the crypto bundles test. The hook gathers the
 * test's state, the way into the flow and the tracker, and passes them to a function without
 * hooks, which picks the waiting banner, the retake banner or none.
 */
import { Bundles, Pending } from '@frontend/design-system-mobile-illustrations';
import { useCryptoBundlesOnboarding } from '@frontend/kyc-flows';
import { openUrlIfPossible, SUPPORT_HOST } from '@frontend/linking';
import { useNavigateToOnboardingFlow } from '../../navigation/openFlow';
import {
  type OnboardingBannerConfig,
  type ProMobileOnboardingBanner,
  type TrackPress,
  useTrackingBannerClicked,
} from './banner';
import { type ProductBannerTranslate, useTranslation } from './texts';

interface CryptoBundlesBannerInput {
  t: ProductBannerTranslate;
  navigateToOnboardingFlow: () => void;
  retryUnlockDays?: number | string;
  trackPress: TrackPress;
  canRetakeTestAfterCooldown: boolean;
  canRetakeTestNow: boolean;
}

export function makeCryptoBundlesBannerConfig(
  input: CryptoBundlesBannerInput,
): OnboardingBannerConfig | null {
  const { t, trackPress } = input;
  // As a string, 1 and '1' compare alike below: both choose the text in hours, while 3 chooses the
  // one in days.
  const days = String(input.retryUnlockDays ?? '');
  const values = { retryUnlockDays: days || '1' };
  const learnMore = {
    text: t('CryptoBundlesBanner.LearnMore', values),
    // The press is reported before the page opens, and the opening isn't awaited.
    onPress() {
      trackPress('Learn more CTA');
      void openUrlIfPossible(`${SUPPORT_HOST}/articles/bundles-faq`);
    },
  };
  // The cooldown is checked first, so it wins if both flags are set. The test can't be taken yet,
  // which is why this banner has only the link to read more.
  if (input.canRetakeTestAfterCooldown)
    return {
      title: t('CryptoBundlesBanner.canRetakeTestAfterCooldownTitle', values),
      text:
        days === '1'
          ? t('CryptoBundlesBanner.canRetakeTestAfterCooldownHours', values)
          : t('CryptoBundlesBanner.canRetakeTestAfterCooldownDays', values),
      tone: 'warning',
      illustration: Pending,
      buttonPropsList: [learnMore],
    };
  // Neither waiting nor able to retake: no banner.
  if (!input.canRetakeTestNow) return null;
  return {
    title: t('CryptoBundlesBanner.canRetakeTestNowTitle', values),
    text: t('CryptoBundlesBanner.canRetakeTestNow', values),
    tone: 'warning',
    illustration: Bundles,
    buttonPropsList: [
      {
        emphasis: 'high',
        text: t('CryptoBundlesBanner.retakeNow', values),
        onPress() {
          trackPress('Retake now CTA');
          input.navigateToOnboardingFlow();
        },
      },
      { ...learnMore, emphasis: 'medium' },
    ],
  };
}

export function useCryptoBundlesVerification(): ProMobileOnboardingBanner {
  const { t } = useTranslation();
  // `flowName` is only needed to navigate; what remains is the test's state, which goes into the
  // config as it is.
  const { flowName, ...test } = useCryptoBundlesOnboarding();
  const navigateToOnboardingFlow = useNavigateToOnboardingFlow(flowName, false);
  const trackPress = useTrackingBannerClicked('Crypto bundles panel', 'Home');
  return {
    bannerConfig: makeCryptoBundlesBannerConfig({
      ...test,
      t,
      navigateToOnboardingFlow,
      trackPress,
    }),
    name: 'ConsumerOrderFormOnboardingCryptoBundlesBanner',
  };
}
