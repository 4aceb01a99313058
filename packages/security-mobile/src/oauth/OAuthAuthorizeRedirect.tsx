import { Shield } from '@frontend/design-system-mobile-illustrations';
import { ErrorNotice, MainAction, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useIsMounted, useLatestCallback } from '@frontend/hooks';
import { openInPageWindow, withPageWindow } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { answerOAuthRequest, type OAuthRequest } from '@frontend/zweb-internal-handlers';
import { useEffect, useState } from 'react';
import { requestOptions } from '../initiator';
import { SUCCESS_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';
import { useOAuthConnectContext } from './OAuthConnectContext';
import { useTranslation } from './texts';

export interface RedirectResult {
  type: 'success' | 'failure';
}

interface OAuthAuthorizeRedirectProps {
  onPressClose: () => void;
  onRedirectCompleted?: (result: RedirectResult) => unknown;
  translations: { openRedirectButton: string; title: string; subtitle: string; note: string };
}

/** The address carries a code, so it stays out of every cache; each try asks for a new one. */
async function fetchAddress(request: OAuthRequest | undefined, approved: boolean) {
  try {
    const payload = { ...request, approved };
    return (await answerOAuthRequest({ payload, options: requestOptions })).data.result
      .redirect_url;
  } catch (error) {
    getLogger('OAuthAuthorizeRedirect').warn('The answer could not be prepared', { error });
    return undefined;
  }
}

/** Takes the customer's answer to the app that asked, at the address that the backend gives. */
export function OAuthAuthorizeRedirect({
  onPressClose,
  onRedirectCompleted,
  translations,
}: OAuthAuthorizeRedirectProps) {
  const { t } = useTranslation();
  const { client, request, isRefused } = useOAuthConnectContext().data;
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();
  const [hasFailed, setHasFailed] = useState(false);
  const app = client?.name ?? '';

  const redirect = useLatestCallback(() =>
    withMutex(() =>
      withPageWindow(async () => {
        setHasFailed(false);
        const address = await fetchAddress(request, !isRefused);
        if (!isMounted()) return;
        const isOpened = address !== undefined && (await openInPageWindow(address));
        setHasFailed(!isOpened);
        void onRedirectCompleted?.({ type: isOpened ? 'success' : 'failure' });
      }, 'tab'),
    ),
  );
  useEffect(() => void redirect(), [redirect]);

  return (
    <MessageScreen
      actions={
        <>
          {hasFailed && !isExecuting && <ErrorNotice text={t('OAUTH.REDIRECT.FAILED', { app })} />}
          <MainAction
            loading={isExecuting}
            onPress={redirect}
            text={translations.openRedirectButton}
          />
        </>
      }
      illustration={isRefused ? Shield : SUCCESS_ILLUSTRATION}
      onClose={onPressClose}
      testID="oauth-redirect"
      text={isRefused ? t('OAUTH.REFUSED.SUBTITLE', { app }) : translations.subtitle}
      title={isRefused ? t('OAUTH.REFUSED.TITLE') : translations.title}
    >
      <Text textAlign="center" tone="neutral" type="body3">
        {translations.note}
      </Text>
    </MessageScreen>
  );
}
