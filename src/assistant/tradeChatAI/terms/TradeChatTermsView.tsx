/*
 * Shows the terms and sends the customer's acceptance for the given version. On success it doesn't
 * navigate: `TradeChatAIScreen` replaces it when the terms query reports the acceptance.
 * Acceptance and leaving are also reported as events, and a ref shared by `accept` and the unmount
 * cleanup keeps an accepted view from being reported as closed. A failed update shows a toast and
 * leaves the view open for another try.
 */
import { Books, Eye, Shield } from '@frontend/design-system-icons';
import { Sparkles } from '@frontend/design-system-mobile-illustrations';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import type { TermsEntry } from '@frontend/zweb-internal-handlers';
import { useEffect, useRef } from 'react';
import { IntroScreen } from '../../../components/IntroScreen';
import { ThemedMessariTagline } from '../screen/MessariTagline';
import { useTranslation } from '../texts';
import { tradeChatEvents } from '../tradeChatEvents';
import { useUpdateTradeChatTerms } from './terms';

/** Of a customer for whom the backend has no entry yet. */
const FIRST_VERSION = 1;

/** What the customer agrees to before the first question. */
export function TradeChatTermsView({
  version = FIRST_VERSION,
}: {
  version?: TermsEntry['version'];
}) {
  const { t } = useTranslation();
  const { updateTradeChatTerms, isLoading } = useUpdateTradeChatTerms();
  // A ref, because the cleanup below is created on the first render and would see only the first
  // value of a state.
  const isAccepted = useRef(false);

  useEffect(
    () => () => {
      // Runs at unmount, whether the customer goes back or the chat takes over; only the first
      // counts as closing the terms.
      if (!isAccepted.current) void tradeChatEvents.closeTerms();
    },
    [],
  );

  async function accept() {
    void tradeChatEvents.acceptTerms();
    // Set before the request, since the chat may replace this view before the update has resolved,
    // and the cleanup would then report a closing.
    isAccepted.current = true;
    try {
      await updateTradeChatTerms({ version });
    } catch (error) {
      // The terms are still open, so leaving from here on counts as closing them again.
      isAccepted.current = false;
      const text = failureText(error, t('TRADE_CHAT_AI.TERMS.FAILED'));
      ToastService.show({ tone: 'negative', text });
    }
  }

  return (
    <IntroScreen
      body={t('TRADE_CHAT_AI.TERMS.BODY')}
      confirmText={t('TRADE_CHAT_AI.TERMS.ACCEPT')}
      illustration={Sparkles}
      isConfirming={isLoading}
      points={[
        {
          icon: Books,
          heading: t('TRADE_CHAT_AI.TERMS.ADVICE.TITLE'),
          body: t('TRADE_CHAT_AI.TERMS.ADVICE.BODY'),
        },
        {
          icon: Eye,
          heading: t('TRADE_CHAT_AI.TERMS.MISTAKES.TITLE'),
          body: t('TRADE_CHAT_AI.TERMS.MISTAKES.BODY'),
        },
        {
          icon: Shield,
          heading: t('TRADE_CHAT_AI.TERMS.PRIVACY.TITLE'),
          body: t('TRADE_CHAT_AI.TERMS.PRIVACY.BODY'),
        },
      ]}
      testID="TradeChatAITerms"
      title={t('TRADE_CHAT_AI.TERMS.TITLE')}
      onConfirm={() => void accept()}
    >
      <ThemedMessariTagline />
    </IntroScreen>
  );
}
