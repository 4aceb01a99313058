/*
 * Shows a web page under a title bar, or a refusal if isAllowedPage turns the url down. The bar's
 * back button and Android's share one goBack, which relies on the web view to report whether its
 * page has a history.
 */
import { Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useAndroidBackButton } from '@frontend/hooks';
import { useRef, useState } from 'react';
import { type SupportWebviewParams, useSupportNavigation } from '../navigation';
import { useTranslation } from '../texts';
import { isAllowedPage } from './allowedPages';
import { SupportCenterWebview } from './SupportCenterWebview';
import type { SupportWebviewHandle } from './supportWebviewProps';

/** Back walks through the page's own history first. */
export function InAppSupportCenterWebviewScreen({
  route: {
    params: { url, title: givenTitle, script, onMessage },
  },
}: {
  route: { params: SupportWebviewParams };
}) {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  // An empty title falls back to the default as well, not just a missing one.
  const title = givenTitle || t('INAPP_SUPPORT_CENTER.SUPPORT_TITLE');
  const page = useRef<SupportWebviewHandle>(null);
  // Stays false while the refusal is shown, as no web view is there to change it; back then leaves
  // the screen.
  const [canGoBack, setCanGoBack] = useState(false);
  function goBack() {
    if (canGoBack) page.current?.goBack();
    else navigation.goBack();
    // By React Native's convention for the hardware button, true marks the press as handled.
    return true;
  }
  useAndroidBackButton(goBack);
  return (
    <Screen
      bottomPadding
      header={<Screen.NavBar onBack={goBack} title={title} />}
      testID="SupportWebview"
      tone="neutral"
    >
      {isAllowedPage(url) ? (
        <SupportCenterWebview
          enforceSameDomain={false}
          onCanGoBackChange={setCanGoBack}
          onMessage={onMessage}
          ref={page}
          script={script}
          title={title}
          url={url}
        />
      ) : (
        <StateMessage
          body={t('INAPP_SUPPORT_CENTER.WEBVIEW.REFUSED')}
          flex
          size="screen"
          title={t('INAPP_SUPPORT_CENTER.COMMON.SOMETHING_WENT_WRONG')}
        />
      )}
    </Screen>
  );
}
