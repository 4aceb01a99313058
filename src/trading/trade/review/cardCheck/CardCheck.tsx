import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { CallbackWebView } from './CallbackWebView';
import type { PageEnd } from './use3DSErrorHandler';

/** The card issuer's 3-D Secure page. It is taken away once the order's status says what came of it. */
export function CardCheck({ html, onEnd }: { html: string; onEnd: (end: PageEnd) => void }) {
  const { t } = useTranslation();
  const title = t('PTL.CONFIRM.CARD_CHECK.TITLE');
  return (
    <Screen
      bottomPadding={false}
      header={<Screen.NavBar onClose={() => onEnd('left')} title={title} />}
      testID="CardCheck"
    >
      <CallbackWebView
        html={html}
        onError={() => onEnd('unreachable')}
        scrollEnabled
        title={title}
      />
    </Screen>
  );
}
