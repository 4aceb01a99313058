/*
 * Collects a new card's details in an embedded frame and passes the resulting vault token to the
 * next step. The card form hook supplies the frame's props, the token and the failure states,
 * while the billing address comes from the flow state. Pressing the address card leads back to
 * editing it.
 */
import { Home, Lock } from '@frontend/design-system-icons';
import { cardTexts } from '../../../cards/texts';
import { useFundingCardForm } from '../../../cards/useCardForm';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useFundingSDKFlowSpecificState, useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useAddressLabel } from './cards';

export function useFiatDepositWorldPayAddCardScreen(): OneFundingScreenProps {
  const { t } = cardTexts.useTranslation();
  const { CreditCardPciVaultIframe, Layout, Notification, SelectedItemCard, Text } =
    useOneFundingDepComponents();
  const send = useOneFundingSend();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const [billingAddress] = useFundingSDKFlowSpecificState('CardPayDeposit', 'billingAddress');
  // The hook reads nothing but billingAddress, so an address without a card can be labelled the
  // same way.
  const { addressLabel } = useAddressLabel({ billingAddress });
  // Two kinds of trouble are kept apart. hasFailed replaces the frame with a notice and a retry
  // button, while cardProblem leaves the frame in place and shows its message above the submit
  // button. The problem's value is also the ending of its text key, so each one needs a text.
  const { frame, vaultToken, cardProblem, hasFailed, isRetrying, retry } = useFundingCardForm();

  // The submit button stays disabled until there is a token, so NEXT is not sent from it without
  // one. The token travels as a route parameter, which is where the adding screen reads it.
  return {
    ...callbacks,
    settingsLock: 'holds',
    hasInputs: true,
    title: t('ADD_CARD.TITLE'),
    bodyMiddleContent: (
      <Layout gap={3}>
        {hasFailed ? (
          <Notification
            buttonPropsList={[{ text: t('COMMON.RETRY'), loading: isRetrying, onPress: retry }]}
            text={t('ADD_CARD.FORM.FAILED')}
            tone="negative"
          />
        ) : (
          <CreditCardPciVaultIframe {...frame} />
        )}
        <SelectedItemCard
          itemDescription={addressLabel}
          itemIcon={{ type: 'VDSIcon', vdsIcon: Home }}
          itemTitle={t('ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL')}
          onPress={() => send({ type: 'EDIT_ADDRESS' })}
        />
        <Layout align="center" gap={2} horizontal spacingTop={2}>
          <Lock size="sm" tone="neutral" />
          <Text flexShrink={1} tone="neutral" type="body3">
            {t('ADD_CARD.SAFETY')}
          </Text>
        </Layout>
      </Layout>
    ),
    bodyBottomContent: (
      <>
        {cardProblem && (
          <Notification text={t(`ADD_CARD.FORM.PROBLEM.${cardProblem}`)} tone="negative" />
        )}
        <Body.BottomButton
          disabled={!vaultToken}
          onPress={() => send({ type: 'NEXT', routeParams: { vaultToken } })}
          text={t('ADD_CARD.SUBMIT')}
        />
      </>
    ),
  };
}
