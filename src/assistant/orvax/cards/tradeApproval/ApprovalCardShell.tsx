import {
  Card,
  Layout,
  SwipeToConfirmV2,
  type SwipeToConfirmV2Props,
  showAlert,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from './texts';

export interface ApprovalCardShellProps {
  swipeText: string;
  swipeProcessingText: string;
  swipeCompleteText: string | undefined;
  /** The outcome; nothing until there is one. */
  swipeVariant: SwipeToConfirmV2Props['variant'];
  swipeDisabled: boolean;
  isLoading: boolean;
  onSwipeComplete: () => unknown;
  /**
   * Asked of whoever confirms with a key or a screen reader. One press is less than a swipe, so
   * this says all that is agreed to, amounts included.
   */
  question: { title: string; body?: string; action: string };
  children: ReactNode;
}

/** What the customer is asked to agree to, above the swipe by which they do. */
export function ApprovalCardShell({
  swipeText,
  swipeProcessingText,
  swipeCompleteText,
  swipeVariant,
  swipeDisabled,
  isLoading,
  onSwipeComplete,
  question,
  children,
}: ApprovalCardShellProps) {
  const { t } = useTranslation();
  const ask = (complete: () => void) =>
    showAlert({
      title: question.title,
      body: question.body,
      buttons: [
        { text: question.action, onPress: complete },
        { text: t('ORVAX_CHAT.TRADE_APPROVAL.NOT_NOW'), style: 'cancel' },
      ],
    });

  return (
    <Card fullWidth paddingSize="none" variant="on-background">
      <Layout gap={4} spacing={5}>
        {children}
        <SwipeToConfirmV2
          completeText={swipeCompleteText}
          disabled={swipeDisabled}
          isLoading={isLoading}
          processingText={swipeProcessingText}
          spacingTop={4}
          text={swipeText}
          variant={swipeVariant}
          onActivate={ask}
          onComplete={onSwipeComplete}
        />
      </Layout>
    </Card>
  );
}
