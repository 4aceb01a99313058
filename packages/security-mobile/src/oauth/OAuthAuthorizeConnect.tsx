import { MainAction, OtherAction, Screen } from '@frontend/design-system-ui-kit-mobile';
import { openPageWindow } from '@frontend/linking';
import { ConsentScreen } from './ConsentScreen';
import { useOAuthConnectContext } from './OAuthConnectContext';
import { OAuthConnectScopes } from './OAuthConnectScopes';
import { useScopeTranslations } from './scopes';
import { useTranslation } from './texts';

interface OAuthAuthorizeConnectProps {
  onPressClose: () => void;
  onPressAbout: () => void;
  onPressContinue: () => void;
  onRefused: () => void;
}

export function OAuthAuthorizeConnect({
  onPressClose,
  onPressAbout,
  onPressContinue,
  onRefused,
}: OAuthAuthorizeConnectProps) {
  const { t } = useTranslation();
  const { data, updateData } = useOAuthConnectContext();
  const app = data.client?.name ?? '';
  const scopes = data.scopes?.map(({ scope }) => scope) ?? [];
  const refuse = () => {
    updateData({ isRefused: true });
    openPageWindow('tab');
    onRefused();
  };
  return (
    <ConsentScreen
      actions={
        <>
          <MainAction onPress={onPressContinue} text={t('OAUTH.CONNECT.CONTINUE')} />
          <OtherAction onPress={refuse} text={t('OAUTH.CONNECT.REFUSE')} />
        </>
      }
      header={<Screen.NavBar onClose={onPressClose} />}
      link={
        data.client?.description
          ? { text: t('OAUTH.CONNECT.ABOUT', { app }), onPress: onPressAbout }
          : undefined
      }
      testID="oauth-connect"
      text={t('OAUTH.CONNECT.TEXT')}
      title={t('OAUTH.CONNECT.TITLE', { app })}
    >
      <OAuthConnectScopes scopes={scopes} translations={useScopeTranslations(scopes)} />
    </ConsentScreen>
  );
}
