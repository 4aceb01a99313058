/*
 * Has the customer confirm a warning and prove who they are, and then shows the private key of the
 * wallet named by the route. The screen moves between three views: the warning with its checkbox,
 * the entry of an e-mailed code when useUser reports nobody authenticated, and the key itself. The
 * key and any error live in useWalletKey, so the view follows from that state: when the key is
 * dropped there, the warning returns.
 */
import {
  Actions,
  Checkbox,
  Container,
  ErrorNotice,
  Layout,
  MainAction,
  Notification,
  OtherAction,
  Screen,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useUser } from '@frontend/hybrid-earn-sdk';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { TWO_FACTOR_SCOPE } from '@frontend/security-mobile';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useNoScreenCapture } from '../../../base/platform';
import { askForStepUp } from '../../../customer/security';
import { WalletCodeEntry } from '../inputFlow/hybrid/WalletCodeEntry';
import { useStandaloneHybridOTP } from '../inputFlow/submission/useStandaloneHybridOTP';
import { useTranslation } from './texts';
import { useHybridWallets } from './useHybridWallets';
import { useWalletKey } from './useWalletKey';
import { getDisplayEnd } from './walletMenu';

const PREFIX = 'ACCOUNT_REWARDS.HYBRID_EARN.KEY';

/**
 * Mounted only while there is a key, so the hook against screen capture runs for this view and not
 * for the warning before it.
 */
function ShownKey({ privateKey }: { privateKey: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { copyToClipboard } = useCopyToClipboard({ isSecret: true });
  useNoScreenCapture();
  return (
    <Screen
      footer={
        <Actions>
          <MainAction onPress={navigation.goBack} text={t(`${PREFIX}.DONE`)} />
          <OtherAction
            onPress={() => void copyToClipboard(privateKey, t(`${PREFIX}.COPIED`))}
            text={t(`${PREFIX}.COPY`)}
          />
        </Actions>
      }
      hasSafeArea
      spacingHorizontal={5}
      testID="HybridWalletShownKey"
    >
      <Layout gap={5} spacingTop={6}>
        <Text accessibilityRole="header" type="editorial4">
          {t(`${PREFIX}.SHOWN_TITLE`)}
        </Text>
        <Container horizontalPaddingSize="md" verticalPaddingSize="md">
          <Text selectable testID="PrivateKey" type="value2">
            {privateKey}
          </Text>
        </Container>
        <Text tone="neutral">{t(`${PREFIX}.SHOWN_BODY`)}</Text>
      </Layout>
    </Screen>
  );
}

/** Hands a wallet's key to its owner: once for each visit, and only on this screen. */
export function HybridWalletKeyScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { address } = useRouteParams<'HybridWalletKey'>();
  const { data: wallets = [] } = useHybridWallets();
  const entry = wallets.find(({ wallet }) => wallet.address === address);
  // Any state but ejected, and a wallet not found yet, falls back to the ready texts. The button
  // stays disabled until the entry exists.
  const kind = entry?.wallet.state === 'ejected' ? 'ejected' : 'ready';
  const formatDate = useDateTimeFormatter('medium', 'datetime');
  const email = useSelector(accountSettingsSelector)?.email;
  const { userQuery, isAuthenticated } = useUser();
  const { sendCode, isPending: isSending } = useStandaloneHybridOTP();
  const { privateKey, error, isFetching, show } = useWalletKey(address);
  // Kept here rather than in the warning view, so the tick survives the code entry and a failed
  // attempt.
  const [isUnderstood, setIsUnderstood] = useState(false);
  // Serves both as the address shown in the code view and as the sign that this view is due.
  const [codeSentTo, setCodeSentTo] = useState<string>();

  /**
   * Only the owner gets it. An open wallet proves nothing, so a step-up does; whoever opens it just
   * now is asked for that too, if they have a second factor.
   */
  async function proceed() {
    // Without an authenticated user the e-mailed code comes first, and no step-up is asked for
    // here. After the code, show runs without a proof, and useWalletKey asks for one if the server
    // demands it.
    if (!isAuthenticated) return setCodeSentTo(await sendCode(email));
    const stepUp = await askForStepUp(TWO_FACTOR_SCOPE);
    // A step-up that yields nothing ends the attempt quietly: no request goes out and no error
    // appears.
    if (stepUp) await show(stepUp);
  }
  if (privateKey !== undefined) return <ShownKey privateKey={privateKey} />;
  if (codeSentTo) {
    return (
      <WalletCodeEntry
        email={codeSentTo}
        onEntered={() => {
          // Cleared first, so that the warning view is back while the key is fetched; its button
          // shows the progress and its footer any error.
          setCodeSentTo(undefined);
          void show();
        }}
      />
    );
  }
  // The button waits for the wallet entry, whose state picks the texts, and for the user query,
  // because isAuthenticated decides which way proceed goes.
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={error && t(`${PREFIX}.ERROR.${error}`)} />
          <MainAction
            disabled={!isUnderstood || !entry || userQuery.isPending}
            loading={isFetching || isSending}
            onPress={() => void proceed()}
            text={t(`${PREFIX}.SHOW.${kind}`)}
            tone="negative"
          />
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="HybridWalletKey"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingBottom={5} spacingTop={4}>
          <Layout gap={2}>
            <Text accessibilityRole="header" type="editorial4">
              {t(`${PREFIX}.TITLE.${kind}`)}
            </Text>
            <Text tone="neutral">
              {t(`${PREFIX}.BODY.${kind}`, {
                date: entry && formatDate(new Date(getDisplayEnd(entry))),
              })}
            </Text>
          </Layout>
          <Notification text={t(`${PREFIX}.WARNING`)} tone="warning" />
          <Checkbox
            label={t(`${PREFIX}.UNDERSTOOD`)}
            onChange={() => setIsUnderstood(!isUnderstood)}
            selected={isUnderstood}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
