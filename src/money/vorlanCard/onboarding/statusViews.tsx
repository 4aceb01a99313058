/*
 * Holds the views for the outcomes of onboarding: the success message, a titled status with one
 * action below it, and the button that carries out a blocking action. The button picks its handler
 * by the action. Only identity verification gets a component of its own, because it needs hooks
 * that the other actions do without.
 */
import { CheckCircle, WarningCircle } from '@frontend/design-system-icons';
import { Button, Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useKycGuardState } from '@frontend/onboarding-mobile';
import type { ReactElement } from 'react';
import { useCustomerCheck } from '../../../trading/trade';
import { Text } from '../text';
import { useTranslation } from '../texts';
import type { BlockingAction } from './onboardingState';

export function VorlanCardOnboardingSuccess({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={7} spacingVertical={7}>
      <Layout accessibilityRole="alert" align="center" gap={3} horizontal>
        <CheckCircle size="lg" tone="positive" />
        <Text numberOfLines={1} semanticType="sheetTitle">
          {t('VORLAN_CARD.ONBOARDING.SUCCESS.TITLE')}
        </Text>
      </Layout>
      <Button
        fullWidth
        onPress={onDismiss}
        size="xl"
        text={t('VORLAN_CARD.ONBOARDING.SUCCESS.CTA')}
        tone="brand"
      />
    </Layout>
  );
}

interface VorlanCardOnboardingStatusStateProps {
  title: string;
  body: string;
  /** As a rule a `VorlanCardOnboardingBlockingActionButton`. */
  actionButton: ReactElement;
  /**
   * 'message' shows a heading with text under it; 'notification' shows both in a negative notice
   * with a warning icon.
   */
  presentation?: 'message' | 'notification';
}

export const VorlanCardOnboardingStatusState = ({
  title,
  body,
  actionButton,
  presentation = 'message',
}: VorlanCardOnboardingStatusStateProps) => (
  <Layout gap={6}>
    {presentation === 'notification' ? (
      <Notification icon={WarningCircle} text={body} title={title} tone="negative" />
    ) : (
      <Layout gap={2}>
        <Text accessibilityRole="header" semanticType="sheetTitle">
          {title}
        </Text>
        <Text semanticType="sheetSubtitle" tone="neutral">
          {body}
        </Text>
      </Layout>
    )}
    {actionButton}
  </Layout>
);

interface BlockingActionProps {
  action: BlockingAction;
  ctaLabel: string;
  onClose: () => void;
  onReload: () => void;
  onSignIn: () => void;
}

/**
 * Size, tone and width are the same for each action; the narrow props type lets callers set just
 * the text, the loading state and the handler.
 */
const ActionButton = (props: { text: string; loading?: boolean; onPress: () => void }) => (
  <Button fullWidth size="xl" tone="brand" {...props} />
);

/** Reads the guard only where it is needed: a visitor has none. */
function VerifyIdentityButton({ text, onClose }: { text: string; onClose: () => void }) {
  // Where a press leads depends on canOnboard, so the button shows as loading for as long as the
  // guard does.
  const { isLoading, canOnboard, openKyc } = useKycGuardState({ guard: 'VERIFICATION' });
  const leadOn = useCustomerCheck();
  // Closes before it opens either flow: the KYC flow if canOnboard is set, otherwise the customer
  // check.
  const open = () => {
    onClose();
    // Who has proven their identity may still have an assessment or newer details to give.
    if (canOnboard) openKyc();
    else leadOn();
  };
  return <ActionButton loading={isLoading} onPress={open} text={text} />;
}

export function VorlanCardOnboardingBlockingActionButton({
  action,
  ctaLabel,
  onClose,
  onReload,
  onSignIn,
}: BlockingActionProps) {
  if (action === 'verifyIdentity') {
    return <VerifyIdentityButton onClose={onClose} text={ctaLabel} />;
  }
  // The return above narrows the action to these three keys, so under strict type checking a new
  // BlockingAction without a handler here doesn't compile.
  const onPress = { close: onClose, reload: onReload, signIn: onSignIn }[action];
  return <ActionButton onPress={onPress} text={ctaLabel} />;
}
