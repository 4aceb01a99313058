/*
 * Adds the card behind a vault token as soon as the screen opens, without a press from the
 * customer. The request may come back with a challenge, which is put to the customer and then
 * confirmed with a second request. After that the card list is refreshed and the new card's id
 * goes into the flow state with SUCCESS. Until then the screen shows the issuer's page or a
 * spinner, and an ending is shown when the card was not added.
 */
import { useAsyncMutex, useLatestCallback } from '@frontend/hooks';
import { watchCustomer } from '@frontend/storage';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { showNewCard } from '../../../cards/cardList';
import { cardTexts } from '../../../cards/texts';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getFirstZwebError } from '../../../core/utils';
import { CARD_ICON } from '../../../core/utils/cardIcon';
import { addCreditCard, confirmCreditCard } from '../../../operations';
import { requestOptions as options } from '../../../requestOptions';
import {
  useFundingSDKFlowSpecificState,
  useFundingSDKState,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../context';
import { useInvalidateFundingSDK } from '../../data';
import {
  Body,
  InfoMessage,
  useLoadingScreenProps,
  useOneFundingLogger,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
  useSubmitTelemetrics,
} from '../shared';
import { useTranslation } from './texts';
import { useIssuerCheck } from './useIssuerCheck';

/**
 * Each value is also the ending of an ADD_CARD.ENDING text key, so a new one needs a text as well.
 */
type Ending = 'failed' | 'full' | 'left' | 'refused';

/**
 * Keyed by the type of the first error in the response. Anything not listed here ends as 'failed'
 * and is logged, while these expected refusals are not.
 */
const REFUSALS = new Map<unknown, Ending>([
  ['Card authentication failed', 'refused'],
  ['Too many cards', 'full'],
]);

/** The token adds one card, however often it is sent. */
export function useFiatDepositWorldPayAddingCardScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const common = cardTexts.useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { onBack, onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const invalidate = useInvalidateFundingSDK();
  const queryClient = useQueryClient();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { challengeReturnURL } = useOneFundingDepHooks().useWorldPay();
  const { vaultToken: vault_token_id = '' } = useOneFundingRouteParams();
  const [asset = ''] = useFundingSDKState('asset');
  const [billing_address] = useFundingSDKFlowSpecificState('CardPayDeposit', 'billingAddress');
  const { page, askForProof } = useIssuerCheck();
  const submitTelemetrics = useSubmitTelemetrics();
  const { withMutex } = useAsyncMutex();
  const [ending, setEnding] = useState<Ending>();

  async function addCard() {
    submitTelemetrics('payment_method_link');
    // Starts before the first request, so that a change during any of the waits below is noticed.
    const hasCustomerLeft = watchCustomer();
    // With || an empty string becomes undefined too, where ?? would have let it through.
    const return_url = challengeReturnURL || undefined;
    const payload = { asset, vault_token_id, billing_address, return_url };
    const { id, challenge } = selectResult(await addCreditCard({ payload, options }));
    // Without a challenge URL the confirmation is skipped and the first response's id is used as
    // it is.
    if (challenge?.url) {
      const authorization = await askForProof(challenge.url);
      // No authorization means the check was not completed, so the confirm request must not be
      // sent.
      if (!authorization) return setEnding('left');
      const { authentication_id } = challenge;
      await confirmCreditCard({ payload: { asset, authentication_id, authorization }, options });
    }
    // The waits above can be long. If the customer has left meanwhile, the run stops before it
    // changes the cached cards or moves the flow on.
    if (hasCustomerLeft()) return;
    // SUCCESS waits for this and for the invalidation, and selects the id that showNewCard
    // returns.
    const selectedInstantMethodCardId = await showNewCard(queryClient, { id, asset });
    await invalidate('LINKED_BANKS');
    send({
      type: 'SUCCESS',
      data: { flowSpecific: { CardPayDeposit: { selectedInstantMethodCardId } } },
    });
  }

  // The effect below depends on begin, so its identity must stay stable between renders; a new one
  // each time would start the adding again. The mutex guards against overlapping runs, and the
  // catch turns every rejection of addCard into an ending.
  const begin = useLatestCallback(() =>
    withMutex(() =>
      addCard().catch((error: unknown) => {
        const refusal = REFUSALS.get(getFirstZwebError(error)?.type);
        if (!refusal) logErrorWithExtras(error, 'A card could not be added');
        setEnding(refusal ?? 'failed');
      }),
    ),
  );
  useEffect(() => void begin(), [begin]);

  const loading = useLoadingScreenProps({
    preSpinnerContent: <Text type="heading5">{t('OneFunding.WorldPay.Adding')}</Text>,
  });
  // The issuer's page comes first, because addCard is still waiting for its answer and no ending
  // is set yet. A successful run sets no ending either, so the spinner stays until the flow moves
  // on.
  if (page) return page;
  if (!ending) return loading;
  return {
    variant: 'centered-info',
    onBack,
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoMessage
        icon={CARD_ICON}
        text={common.t(`ADD_CARD.ENDING.${ending}`)}
        title={t('OneFunding.WorldPay.NotAdded')}
      />
    ),
    bodyBottomContent: <Body.BottomButton onPress={onBack} text={t('COMMON.GO_BACK')} />,
  };
}
