import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useIsUnverified } from '@frontend/funding-mobile/hooks';
import { Illustrations, ScreenLayoutMainLayer } from '@frontend/funding-mobile/ui-kit';
import {
  type EntrypointDescriptor,
  useIsFundingQueriesEnabledEvaluation,
} from '@frontend/funding-sdk';
import { getVerificationStateOf, VerificationState } from '@frontend/kyc-flows';
import { useIsMoneyMoving } from '@frontend/money-action';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import {
  firstKycFlowSelector,
  hasDepositMethodsSelector,
  kycFlowLoadedSelector,
  OnboardingState,
  onboardingStateSelector,
  useKycFundingNavigation,
} from '@frontend/onboarding-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';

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
  const { isDepositLocked, isWithdrawalLocked, navigateToKycFlow } = useKycFundingNavigation();
  const { isUnverified } = useIsUnverified();
  const mayFund = useSelector(hasDepositMethodsSelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const funding = useIsFundingQueriesEnabledEvaluation({ isAuthenticated });
  const first = useSelector(firstKycFlowSelector);
  const isOnboarding = useSelector(onboardingStateSelector) !== OnboardingState.NONE;
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  const { openMessaging } = useContactSupport({ screenName: 'FundingGate' });
  const isLocked = entry.startsWith('deposit') ? isDepositLocked : isWithdrawalLocked;
  const isVerified = !isLocked && (mayFund || !isUnverified);
  const isClosed = isAuthenticated && funding.data === false;
  const isOpen = isVerified && !isClosed;
  const isMoneyMoving = useIsMoneyMoving();
  const [hasSentMoney, setHasSentMoney] = useState(false);
  if (isOpen && isMoneyMoving && !hasSentMoney) setHasSentMoney(true);
  // Whoever has sent money from here is told how that ended, though the gate has closed since.
  if (isOpen || hasSentMoney) return children;

  // An application for a product lifts no lock, and no verification opens what is closed.
  const flow = isOnboarding && !isVerified ? first : undefined;
  const due = isLocked ? 'locked' : 'unverified';
  const isWaiting = getVerificationStateOf(flow) === VerificationState.PENDING;
  const duty = isWaiting ? 'waiting' : due;
  const reason = isVerified ? 'closed' : duty;
  const ways = {
    'COMMON.GOT_IT': () => {},
    'FUNDING.GATE.CONTINUE': () => navigateToKycFlow({ flow }),
    // With nothing to do in the app, only support knows what is missing.
    'COMMON.CONTACT_SUPPORT': () => openMessaging(),
  };
  const wayOn = flow ? 'FUNDING.GATE.CONTINUE' : 'COMMON.CONTACT_SUPPORT';
  const way = isWaiting || !areFlowsLoaded ? 'COMMON.GOT_IT' : wayOn;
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
            {t(`FUNDING.GATE.${reason}.TITLE`)}
          </Text>
          <Text textAlign="center" tone="neutral" type="body2">
            {t(`FUNDING.GATE.${reason}.TEXT`)}
          </Text>
        </Layout>
      }
      onClose={onLeave}
      variant="centered-info"
    />
  );
}
