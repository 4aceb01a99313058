import { Button, Layout, LoadingSpinner, Text } from '@frontend/design-system-ui-kit-mobile';
import { Illustrations, ScreenLayoutMainLayer } from '@frontend/funding-mobile/ui-kit';
import { type EntrypointDescriptor, getMayFund, useAccountSettings } from '@frontend/funding-sdk';
import { isAskedAnew, useLatestDefinedValue } from '@frontend/hooks';
import { KycTags } from '@frontend/kyc-flows';
import { useIsMoneyMoving } from '@frontend/money-action';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import {
  createLoadingSelector,
  isUnverifiedProfile,
  loadAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import {
  firstKycFlowSelector,
  getKycFlows,
  hasKycTag,
  kycFlowLoadedSelector,
  OnboardingState,
  onboardingStateSelector,
  useKycFundingNavigation,
} from '@frontend/onboarding-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useLifecyclePreferences } from '@frontend/user-preferences';
import { useReadProfile } from '@frontend/zweb-internal-handlers';
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { decideFundingAccess, type FundingAccess } from './fundingAccess';

const { useTranslation } = defineTexts({
  'FUNDING.GATE.unverified.TITLE': 'Verify your identity first',
  'FUNDING.GATE.unverified.TEXT':
    'The law asks us to know who you are before you move money in or out. It takes a few minutes.',
  'FUNDING.GATE.locked.TITLE': 'We need a few details from you',
  'FUNDING.GATE.locked.TEXT': 'You can move money again once your account is up to date.',
  'FUNDING.GATE.waiting.TITLE': 'We’re checking your details',
  'FUNDING.GATE.waiting.TEXT': 'You can move money once you’re verified.',
  'FUNDING.GATE.closed.TITLE': 'You can’t deposit or withdraw here',
  'FUNDING.GATE.closed.TEXT':
    'If this account belongs to an organization, use its main account instead.',
  'FUNDING.GATE.CONTINUE': 'Continue to verification',
});

const isReadingFlowsSelector = createLoadingSelector(getKycFlows.type);
const isReadingSettingsSelector = createLoadingSelector(loadAccountSettings.type);

function useFundingAccess(entry: EntrypointDescriptor['type']): FundingAccess {
  const options = { enabled: useSelector(isAuthenticatedSelector) };
  const profile = useReadProfile({ options });
  const settings = useAccountSettings(options);
  const lifecycle = useLifecyclePreferences({ options });
  const { isDepositLocked, isWithdrawalLocked } = useKycFundingNavigation();
  const isReadingFlows = useSelector(isReadingFlowsSelector);
  const isReadingSettings = useSelector(isReadingSettingsSelector);
  const first = useSelector(firstKycFlowSelector);
  // An application for a product lifts no lock.
  const isOnboarding = useSelector(onboardingStateSelector) !== OnboardingState.NONE;
  const isVerified =
    !profile.data || !isUnverifiedProfile(profile.data) || hasKycTag(profile.data, KycTags.Funding);
  // Whoever isn't verified learns it from the profile, whatever else is slow.
  const deciding = isVerified ? [settings, lifecycle] : [profile];
  return decideFundingAccess({
    isLocked: entry.startsWith('deposit') ? isDepositLocked : isWithdrawalLocked,
    isVerified,
    mayFund: getMayFund(true, settings.data, lifecycle.data),
    isAskedAnew: isReadingFlows || (isVerified && isReadingSettings) || isAskedAnew(...deciding),
    flow: isOnboarding ? first : undefined,
    areFlowsLoaded: useSelector(kycFlowLoadedSelector),
  });
}

/**
 * The backend offers no method to a customer who isn't verified, nor to a member of an organization
 * whose main account moves the money: this says why, and leads on.
 */
export function VerificationGate({
  entry,
  onLeave,
  children,
}: {
  entry: EntrypointDescriptor['type'];
  onLeave: () => void;
  children: ReactNode;
}) {
  const { t } = useTranslation();
  const { navigateToKycFlow } = useKycFundingNavigation();
  const { openMessaging } = useContactSupport({ screenName: 'FundingGate' });
  const now = useFundingAccess(entry);
  // What was told stays until the next answer is in.
  const access = useLatestDefinedValue(now.status === 'loading' ? undefined : now);
  const isMoneyMoving = useIsMoneyMoving();
  const [hasSentMoney, setHasSentMoney] = useState(false);
  if (access?.status === 'open' && isMoneyMoving && !hasSentMoney) setHasSentMoney(true);
  // Whoever has sent money from here is told how that ended, though the gate has closed since.
  if (access?.status === 'open' || hasSentMoney) return children;
  if (!access)
    return (
      <ScreenLayoutMainLayer
        bodyMiddleContent={<LoadingSpinner size="lg" />}
        onClose={onLeave}
        variant="centered-info"
      />
    );

  const { status, way, flow } = access;
  const ways = {
    'COMMON.GOT_IT': () => {},
    'FUNDING.GATE.CONTINUE': () => navigateToKycFlow({ flow }),
    'COMMON.CONTACT_SUPPORT': () => openMessaging(),
  };
  function leave() {
    onLeave();
    ways[way]();
  }
  return (
    <ScreenLayoutMainLayer
      bodyBottomContent={<Button emphasis="high" onPress={leave} size="xxl" text={t(way)} />}
      bodyMiddleContent={
        <Layout align="center" gap={5} spacingHorizontal={5}>
          <Illustrations.FundAccount />
          <Text accessibilityRole="header" textAlign="center" type="heading3">
            {t(`FUNDING.GATE.${status}.TITLE`)}
          </Text>
          <Text textAlign="center" tone="neutral" type="body2">
            {t(`FUNDING.GATE.${status}.TEXT`)}
          </Text>
        </Layout>
      }
      onClose={onLeave}
      variant="centered-info"
    />
  );
}
