/*
 * Shows the collected transfer for a last look, asks for consent and sends it. The data come from
 * equitiesAcatsState$, while useStockTransfer holds the progress of the request, and its status
 * decides what is drawn: the form, the form with an error, or a screen for an unknown outcome.
 * Both a first submit and a later check pass through confirm, which leaves for the success sheet.
 */
import { useTap } from '@frontend/app-core';
import {
  Actions,
  Checkbox,
  Container,
  ErrorNotice,
  FieldError,
  Layout,
  MainAction,
  Screen,
  Text,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { equitiesAcatsState$, transliterateToASCII } from '@frontend/equities-acats';
import { useNumberFormatter } from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { useState } from 'react';
import { replaceFlow, useRootNavigation } from '../../../base/navigation';
import { TextRow } from '../../trade';

import { StepHeader } from './StepHeader';
import { useTranslation } from './texts';
import { reasonOf, useStockTransfer } from './useStockTransfer';

/**
 * Missing assets stand for the whole account. An empty list would count as present and draw no row
 * at all, which is why the selection step stores undefined when nothing is picked. The name
 * appears in its transliterated form, not as typed.
 */
function Details() {
  const { t } = useTranslation();
  const { accountName, accountNumber, assets, brokerName } = useTap(equitiesAcatsState$);
  const format = useNumberFormatter();
  return (
    <Container>
      <TextRow label={t('EQUITIES.ACATS.REVIEW.BROKER')} value={brokerName} />
      <TextRow label={t('EQUITIES.ACATS.REVIEW.NAME')} value={transliterateToASCII(accountName)} />
      <TextRow label={t('EQUITIES.ACATS.REVIEW.ACCOUNT')} value={accountNumber} />
      {assets ? (
        assets.map(({ asset, name, shares }) => (
          <TextRow
            key={asset}
            label={name}
            value={t('EQUITIES.ACATS.REVIEW.SHARES', {
              count: Number(shares),
              shares: format(shares ?? 0),
            })}
          />
        ))
      ) : (
        <TextRow
          label={t('EQUITIES.ACATS.REVIEW.ASSETS')}
          value={t('EQUITIES.ACATS.REVIEW.WHOLE_ACCOUNT')}
        />
      )}
    </Container>
  );
}

export function EquitiesAcatsReview() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The leave guard, the header and the buttons all work from this one action, so they agree on
  // whether a request is running.
  const action = useStockTransfer();
  const { state, isBusy, submit, resume } = action;
  useLeaveGuard(action);
  const [hasAgreed, setHasAgreed] = useState(false);
  // Holds back the consent error until the first press of the button; after that, the error
  // follows the checkbox.
  const [wasSubmitted, setWasSubmitted] = useState(false);
  const openHistory = () =>
    navigation.navigate('TransactionsHistory', { categories: ['equity_acats'] });

  // Takes the sending as a function, so that submit and resume share one way out. Only a success
  // leaves the screen; for another outcome, or none, the redraw from state shows what happened.
  async function confirm(send: () => ReturnType<typeof submit>) {
    // Its success sheet takes the place of the whole form, which is emptied with it.
    const outcome = await send();
    if (outcome?.status === 'succeeded')
      replaceFlow('EquitiesAcatsStack', 'EquitiesAcatsComplete', {});
  }
  // The press is noted even without consent, which makes the error appear while nothing is sent.
  // The form is read at the moment of the press.
  function onSubmit() {
    setWasSubmitted(true);
    if (hasAgreed) void confirm(() => submit(equitiesAcatsState$.peek()));
  }

  // With the outcome unknown, the transfer may already exist. This branch replaces the whole form,
  // so there is no submit button that could send a second one; the customer can only check the
  // same request again or look in the history.
  if (state.status === 'unknown') {
    return (
      <Screen header={<StepHeader step={5} />} testID="EquitiesAcatsReview">
        <UnknownOutcome
          onCheckAgain={() => void confirm(resume)}
          onOpenHistory={openHistory}
          wasAccepted={state.wasAccepted}
        />
      </Screen>
    );
  }
  // After a failure the form stays, with the reason above the button, so the customer can try
  // again. The reason is passed as the text's context: 'running' would select the key ending in
  // ERROR_running, which the broker list also uses.
  return (
    <Screen
      footer={
        <Actions>
          {state.status === 'failed' && (
            <ErrorNotice
              text={t('EQUITIES.ACATS.REVIEW.ERROR', { context: reasonOf(state.error) })}
            />
          )}
          <MainAction
            loading={isBusy}
            onPress={onSubmit}
            text={t('EQUITIES.ACATS.REVIEW.SUBMIT')}
          />
        </Actions>
      }
      header={<StepHeader isBusy={isBusy} step={5} />}
      scrollable
      spacingHorizontal={5}
      testID="EquitiesAcatsReview"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingVertical={4}>
          <Text accessibilityRole="header" type="editorial4">
            {t('EQUITIES.ACATS.REVIEW.TITLE')}
          </Text>
          <Details />
          <Layout gap={1}>
            <Checkbox
              error={wasSubmitted && !hasAgreed}
              label={t('EQUITIES.ACATS.REVIEW.CONSENT', {
                broker: equitiesAcatsState$.peek().brokerName,
              })}
              onChange={() => setHasAgreed(!hasAgreed)}
              selected={hasAgreed}
            />
            <FieldError
              text={
                wasSubmitted && !hasAgreed ? t('EQUITIES.ACATS.REVIEW.CONSENT_ERROR') : undefined
              }
            />
          </Layout>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
