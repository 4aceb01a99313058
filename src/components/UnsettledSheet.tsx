import { CheckCircle, Clock, WarningCircle } from '@frontend/design-system-icons';
import {
  BottomSheet,
  InfoSheet,
  Layout,
  LoadingSpinner,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useIsMounted } from '@frontend/hooks';
import type { MoneyOutcome, MoneyState } from '@frontend/money-action';
import { useEffect, useEffectEvent } from 'react';
import { openOrderHistory, useRootNavigation } from '../base/navigation';

import { useTranslation } from './texts';

const LOOKS = {
  checking: { icon: Clock },
  succeeded: { icon: CheckCircle, tone: 'positive' },
  failed: { icon: WarningCircle, tone: 'negative' },
} as const;
const HALFWAY = { icon: WarningCircle, tone: 'warning' } as const;

interface Words {
  title: string;
  body: string;
}

interface Props<Result> {
  action: {
    state: MoneyState<Result>;
    resume: () => Promise<MoneyOutcome<Result> | undefined>;
    reset: () => void;
  };
  isUnsettled: () => boolean;
  tell: (topic: keyof typeof LOOKS) => Words;
  /** Of a failure after which the money is neither where it was nor where it was meant to go. */
  tellHalfway?: (error: unknown) => Words | undefined;
  historyText: string;
  openHistory?: () => void;
  /** Once money has moved, what lies below may offer the same move again. */
  onClosed?: (hasMoved: boolean) => void;
}

const openTransactions = () => openOrderHistory({ isScheduled: false });

/** Reads the status of what was sent earlier, and tells how it ended. It sends nothing. */
export function UnsettledSheet<Result>({
  action: { state, resume, reset },
  isUnsettled,
  tell,
  tellHalfway,
  historyText,
  openHistory = openTransactions,
  onClosed,
}: Props<Result>) {
  const { t } = useTranslation();
  const isOpen = useIsMounted();
  const navigation = useRootNavigation();

  function describe(now: MoneyState<Result>) {
    const halfway = now.status === 'failed' && tellHalfway?.(now.error);
    if (halfway) return { ...HALFWAY, ...halfway };
    const topic = now.status === 'succeeded' || now.status === 'failed' ? now.status : 'checking';
    return { ...LOOKS[topic], ...tell(topic) };
  }
  async function check() {
    const outcome = await resume();
    if (!outcome || outcome.status === 'unknown' || isOpen()) return;
    const { body: _, title: text, ...look } = describe(outcome);
    ToastService.show({ ...look, text });
  }
  const follow = useEffectEvent(() => {
    // It may have ended, and been told, while this sheet was on its way.
    if (isUnsettled()) void check();
    else navigation.goBack();
  });
  const close = useEffectEvent(() => {
    const isHalfway = state.status === 'failed' && tellHalfway?.(state.error) !== undefined;
    // The customer has seen that it isn't known. While it is being read, this does nothing.
    reset();
    onClosed?.(state.status === 'succeeded' || isHalfway);
  });
  useEffect(() => {
    follow();
    return () => close();
  }, []);

  if (state.status === 'unknown') {
    return (
      <BottomSheet accessibilityLabel={tell('checking').title} isScreensPanel scrollable>
        <UnknownOutcome
          onCheckAgain={check}
          onOpenHistory={openHistory}
          wasAccepted={state.wasAccepted}
        />
      </BottomSheet>
    );
  }
  const hasEnded = state.status === 'succeeded' || state.status === 'failed';
  return (
    <InfoSheet
      {...describe(state)}
      actions={[
        { text: historyText, onPress: state.status === 'succeeded' ? openHistory : undefined },
      ]}
      closeText={hasEnded ? t('COMMON.GOT_IT') : null}
      testID="UnsettledSheet"
    >
      {!hasEnded && (
        <Layout align="center" spacingBottom={5}>
          <LoadingSpinner size="lg" />
        </Layout>
      )}
    </InfoSheet>
  );
}
