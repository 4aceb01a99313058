import {
  Checkbox,
  ErrorNotice,
  Layout,
  MainAction,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import { closePageWindow, openPageWindow } from '@frontend/linking';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useState } from 'react';
import type { CheckDeviceVerification } from '../device-verification/useVerifyDevice';
import { ConsentScreen } from './ConsentScreen';
import { useOAuthConnectContext } from './OAuthConnectContext';
import { OAuthConnectScopes } from './OAuthConnectScopes';
import { useScopeTranslations } from './scopes';
import { useTranslation } from './texts';
import { useConnectApp } from './useConnectApp';

interface OAuthAuthorizeConfirmProps {
  checkDeviceVerification: CheckDeviceVerification;
  onPressBack: () => void;
  navigateToOAuthAuthorizeConfirmBottomSheet: () => void;
  navigateToOAuthAuthorizeRedirect: () => void;
  navigateToOAuthAuthorizeFailure: () => void;
}

export function OAuthAuthorizeConfirm({
  checkDeviceVerification,
  onPressBack,
  navigateToOAuthAuthorizeConfirmBottomSheet,
  navigateToOAuthAuthorizeRedirect,
  navigateToOAuthAuthorizeFailure,
}: OAuthAuthorizeConfirmProps) {
  const { t } = useTranslation();
  const canChooseScopes = useBooleanFlag('enableNewOauthAuthorizeDesigns');
  const { data, selectedScopes, toggleScopeSelection } = useOAuthConnectContext();
  const { client, scopes = [] } = data;
  const translations = useScopeTranslations(scopes.map(({ scope }) => scope));
  const connectApp = useConnectApp(checkDeviceVerification);
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();
  const [needsDevice, setNeedsDevice] = useState(false);
  const hasChosenNone = selectedScopes.length === 0;
  const app = client?.name ?? '';

  const allow = () =>
    withMutex(async () => {
      setNeedsDevice(false);
      openPageWindow('tab');
      const outcome = await connectApp();
      if (outcome !== 'connected' || !isMounted()) closePageWindow();
      if (!isMounted()) return;
      if (outcome === 'connected') navigateToOAuthAuthorizeRedirect();
      else if (outcome === 'failed') navigateToOAuthAuthorizeFailure();
      else setNeedsDevice(true);
    });

  return (
    <ConsentScreen
      actions={
        <>
          {hasChosenNone && <ErrorNotice text={t('OAUTH.CONFIRM.NONE_CHOSEN')} />}
          {needsDevice && <ErrorNotice text={t('OAUTH.CONFIRM.DEVICE_NEEDED')} />}
          <MainAction
            disabled={hasChosenNone}
            loading={isExecuting}
            onPress={allow}
            text={t('OAUTH.CONFIRM.ALLOW')}
          />
        </>
      }
      header={<Screen.NavBar onBack={isExecuting ? undefined : onPressBack} />}
      link={{
        text: t('OAUTH.CONFIRM.WHAT_IT_MEANS'),
        onPress: navigateToOAuthAuthorizeConfirmBottomSheet,
      }}
      testID="oauth-confirm"
      text={[
        t(canChooseScopes ? 'OAUTH.CONFIRM.CHOOSE' : 'OAUTH.CONFIRM.TEXT', { app }),
        t('OAUTH.CONFIRM.ENDING'),
      ].join(' ')}
      title={t('OAUTH.CONFIRM.TITLE', { app })}
    >
      {canChooseScopes ? (
        <Layout gap={5}>
          {scopes.map(({ scope, selected }) => (
            <Checkbox
              key={scope}
              disabled={isExecuting}
              label={translations.scopes[scope] ?? scope}
              onChange={() => toggleScopeSelection(scope)}
              selected={selected}
            />
          ))}
        </Layout>
      ) : (
        <OAuthConnectScopes scopes={selectedScopes} translations={translations} />
      )}
    </ConsentScreen>
  );
}
