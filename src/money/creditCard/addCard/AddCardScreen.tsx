/*
 * Lets a customer add a card. The vault's form yields a token, and submitting hands that token to
 * useAddCard. When the issuer wants a check, its page takes the place of the form until it is
 * answered or left. Any other ending comes back as the form's error, except locked settings, which
 * replace the form altogether.
 */
import { useAreSettingsLocked } from '@frontend/accounts-sdk';
import { Lock } from '@frontend/design-system-icons';
import {
  FailureMessage,
  FormScreen,
  Layout,
  Screen,
  StateMessage,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { CreditCardPciVaultIframe } from '@frontend/funding-mobile/ui-kit';
import { cardTexts, lockTexts, useCardForm } from '@frontend/funding-sdk/cards';
import { StyleSheet, View } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { CallbackWebView } from '../../../trading/trade';

import { validateAuthToken } from '../validateAuthToken';
import { CreditCardAddress } from './CreditCardAddress';
import { useAddCard } from './useAddCard';

/**
 * Closing the page and failing to load it both count as leaving, so the customer returns to the
 * form with a message instead of being stuck on a page that doesn't work. What the page posts is
 * passed on unread.
 */
function IssuerCheck({
  url,
  onMessage,
  onLeave,
}: {
  url: string;
  onMessage: (message: string) => void;
  onLeave: () => void;
}) {
  const { t } = cardTexts.useTranslation();
  const title = t('ADD_CARD.CHECK.TITLE');
  return (
    <Screen
      bottomPadding={false}
      header={<Screen.NavBar onClose={onLeave} title={title} />}
      testID="CardCheck"
    >
      <CallbackWebView
        onError={onLeave}
        onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
        scrollEnabled
        title={title}
        url={url}
      />
    </Screen>
  );
}

function SettingsLocked() {
  const { t } = lockTexts.useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="AddCardLocked">
      <StateMessage
        body={t('OneFunding.Addresses.LockedText')}
        mark={{ icon: Lock, tone: 'neutral' }}
        size="screen"
        title={t('OneFunding.Addresses.LockedTitle')}
      />
    </Screen>
  );
}

/**
 * The lock is looked at before CardForm mounts, so with locked settings neither the vault's form
 * nor useAddCard, which clears the new card in the store, gets started.
 */
export const AddCardScreen = () => (useAreSettingsLocked() ? <SettingsLocked /> : <CardForm />);

function CardForm() {
  const { t } = cardTexts.useTranslation();
  const navigation = useRootNavigation();
  const form = useCardForm(validateAuthToken);
  // onAdded runs after a wait for the network, and the customer may have gone elsewhere by then.
  // The toast shows in either case, but going back is kept to when this screen still has the
  // focus.
  const { isBusy, ending, checkUrl, add, answerCheck, leaveCheck } = useAddCard({
    onAdded() {
      ToastService.show({ tone: 'positive', text: t('ADD_CARD.ADDED') });
      if (navigation.isFocused()) navigation.goBack();
    },
  });
  const { frame, vaultToken, cardProblem } = form;
  // Locked settings can also come to light only once a card is sent, after the form was allowed to
  // open.
  if (ending === 'locked') return <SettingsLocked />;
  // A problem with what is typed goes before the ending of the last attempt, so an old refusal
  // doesn't hide a new mistake. With neither, no error is shown.
  const problem = cardProblem
    ? t(`ADD_CARD.FORM.PROBLEM.${cardProblem}`)
    : ending && t(`ADD_CARD.ENDING.${ending}`);

  return (
    <>
      {/* What is typed stays in the vault's form while the customer is with their bank. */}
      <View style={checkUrl ? styles.hidden : styles.shown}>
        <FormScreen
          buttonText={t('ADD_CARD.SUBMIT')}
          error={problem}
          isSubmitDisabled={!vaultToken}
          isSubmitting={isBusy}
          onBack={navigation.goBack}
          onSubmit={() => vaultToken && add(vaultToken)}
          testID="AddCardPciVault"
          title={t('ADD_CARD.TITLE')}
        >
          {form.hasFailed ? (
            <FailureMessage
              body={t('ADD_CARD.FORM.FAILED')}
              isRetrying={form.isRetrying}
              onRetry={form.retry}
            />
          ) : (
            <CreditCardPciVaultIframe {...frame} />
          )}
          {/* The screen closes by itself, which it couldn't from below another. */}
          <View style={isBusy && styles.untouchable}>
            <CreditCardAddress />
          </View>
          <Layout align="center" gap={2} horizontal spacingTop={2}>
            <Lock size="sm" tone="neutral" />
            <Text flexShrink={1} tone="neutral" type="body3">
              {t('ADD_CARD.SAFETY')}
            </Text>
          </Layout>
        </FormScreen>
      </View>
      {checkUrl && <IssuerCheck onLeave={leaveCheck} onMessage={answerCheck} url={checkUrl} />}
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  shown: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
});
