import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useIsUnverified } from '@frontend/funding-mobile/hooks';
import { Illustrations, ScreenLayoutMainLayer } from '@frontend/funding-mobile/ui-kit';
import type { EntrypointDescriptor } from '@frontend/funding-sdk';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import {
  firstKycFlowSelector,
  hasDepositMethodsSelector,
  useKycFundingNavigation,
} from '@frontend/onboarding-mobile';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';

const { useTranslation } = defineTexts({
  'FUNDING.GATE.unverified.TITLE': 'Verify your identity first',
  'FUNDING.GATE.unverified.TEXT':
    'The law asks us to know who you are before you move money in or out. It takes a few minutes.',
  'FUNDING.GATE.locked.TITLE': 'We need a few details from you',
  'FUNDING.GATE.locked.TEXT': 'You can move money again once your account is up to date.',
  'FUNDING.GATE.waiting.TITLE': 'We’re checking your details',
  'FUNDING.GATE.waiting.TEXT': 'We’ll tell you as soon as you can move money.',
  'FUNDING.GATE.CONTINUE': 'Continue to verification',
});

/** The backend offers no method to a customer who isn't verified: this says why, and leads on. */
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
  const flow = useSelector(firstKycFlowSelector);
  const isLocked = entry.startsWith('deposit') ? isDepositLocked : isWithdrawalLocked;
  if (!isLocked && (mayFund || !isUnverified)) return children;

  const due = isLocked ? 'locked' : 'unverified';
  const reason = flow?.status === 'pending' ? 'waiting' : due;
  const canGoOn = flow && reason !== 'waiting';
  function leave() {
    onLeave();
    if (canGoOn) navigateToKycFlow({ flow });
  }
  return (
    <ScreenLayoutMainLayer
      bodyBottomContent={
        <Button
          emphasis="high"
          onPress={leave}
          size="xxl"
          text={t(canGoOn ? 'FUNDING.GATE.CONTINUE' : 'COMMON.GOT_IT')}
        />
      }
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
