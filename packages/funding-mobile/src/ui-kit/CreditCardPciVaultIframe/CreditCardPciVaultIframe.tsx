/*
 * Shows the card form in a frame, with skeleton fields over it until the form says that it has
 * loaded. Without `auth` there are just the skeletons. With it, `VaultForm` fixes the address and
 * gives what the frame posts to `onWebViewMessage`, which calls the props back. Two waits in a
 * row, for a page and then for the form's message, can each end in `IFRAME_TIMEOUT`.
 */
import { VORLAN_PCI_VAULT_URL } from '@frontend/app-core';
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import { Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import type { CreditCardPciVaultIframeProps } from '@frontend/funding-sdk';
import { WorldPayErrorType } from '@frontend/funding-sdk/constants';
import { LONGEST_LOADING_MS } from '@frontend/zweb-request';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIframeSrc } from './getIframeSrc';
import { onWebViewMessage } from './onWebViewMessage';
import { getFormLabels, useTranslation } from './texts';
import { VaultFrame } from './VaultFrame';

/** The form tells by itself that it has loaded. A page that doesn't is another, such as an error's. */
const FORM_TIME_LIMIT_MS = 10_000;
const FIELD_HEIGHT = 58;

/**
 * Keyed by `auth` below, so a new one brings a new form with its own address, flags and timer.
 */
function VaultForm({ auth, ...callbacks }: CreditCardPciVaultIframeProps & { auth: string }) {
  const { t } = useTranslation();
  const isDarkTheme = useIsDarkTheme();
  // Another address would load the form anew, and what was typed would be lost.
  const [src] = useState(() =>
    getIframeSrc({
      auth,
      isDarkTheme,
      translations: getFormLabels(t),
      vaultURL: VORLAN_PCI_VAULT_URL,
    }),
  );
  const [isLoaded, setIsLoaded] = useState(false);
  const [isPageThere, setIsPageThere] = useState(false);
  // An effect event sees the latest callbacks without being a dependency, so a new `onError`
  // doesn't restart the timer.
  const giveUp = useEffectEvent(() => callbacks.onError(WorldPayErrorType.IFRAME_TIMEOUT));

  // A page's arrival starts a second limit: one that is there after 4 s has until 14 s to announce
  // the form.
  useEffect(() => {
    if (isLoaded) return undefined;
    const limit = isPageThere ? FORM_TIME_LIMIT_MS : LONGEST_LOADING_MS;
    const timer = setTimeout(() => giveUp(), limit);
    return () => clearTimeout(timer);
  }, [isLoaded, isPageThere]);

  // Goes after the spread callbacks in `onMessage`; before them, the prop would win and the timer
  // would run on.
  function onIframeLoaded() {
    setIsLoaded(true);
    callbacks.onIframeLoaded();
  }

  return (
    <>
      <VaultFrame
        onError={callbacks.onError}
        onLoad={() => setIsPageThere(true)}
        onMessage={(data) => onWebViewMessage(data, { ...callbacks, onIframeLoaded })}
        src={src}
        title={t('ADD_CARD.IFRAME.TITLE')}
      />
      {!isLoaded && <Waiting />}
    </>
  );
}

const Waiting = () => (
  <Layout gap={3} style={StyleSheet.absoluteFill}>
    <Skeleton style={styles.field} />
    <Layout gap={3} horizontal>
      <Skeleton style={styles.shortField} />
      <Skeleton style={styles.shortField} />
    </Layout>
  </Layout>
);

/** The card is typed into the vault's own page. All that leaves it is a token that stands for the card. */
export const CreditCardPciVaultIframe = ({ auth, ...callbacks }: CreditCardPciVaultIframeProps) => (
  <View style={styles.form}>
    {auth ? <VaultForm key={auth} {...callbacks} auth={auth} /> : <Waiting />}
  </View>
);

const field = { height: FIELD_HEIGHT, borderRadius: Foundation.borderRadius[5] };

const styles = StyleSheet.create({
  form: { height: 2 * FIELD_HEIGHT + Foundation.spacing[3] },
  field,
  shortField: { ...field, flex: 1 },
});
