/*
 * Shows a pre-order for the last time, sends it and deals with each way it can end. The route
 * brings the symbol, class, amount and currency, and the offering is looked up again from them.
 * The state of usePreOrderIpo then drives the screen: success replaces the flow with the success
 * sheet, a failure shows a notice above a form that can be sent again, and an unknown outcome
 * swaps the form for a way to check.
 */
import {
  Button,
  Container,
  ErrorNotice,
  Layout,
  Screen,
  Text,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import {
  DEFAULT_FALLBACK,
  useFormattedDateTime,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { useCallback, useState } from 'react';
import { replaceFlow, useRouteParams, useStackNavigation } from '../../../base/navigation';
import { TradeAssetIcon } from '../../../markets/markets';

import { CheckboxTradeConfirm } from '../review/disclaimers/CheckboxTradeConfirm';
import {
  createValidatedFields,
  ValidatedScrollViewContext,
} from '../review/disclaimers/ValidatedField';
import { SimpleTableRow, TextRow } from '../review/rows';
import { TradeConfirmScreen } from '../review/TradeConfirmScreen';
import { useCustomerCheck } from '../router/useCustomerCheck';
import { isIpoAcceptingPreOrders } from './rules';
import { useTranslation } from './texts';
import type { UpcomingIpo } from './types';
import { usePreOrderIpo } from './usePreOrderIpo';
import { useSharesText } from './useSharesText';
import { useResolveIpoIdBySymbol, useUpcomingIpoDetails } from './useUpcomingIpos';

/** The sheet takes the place of the whole flow, so that no way leads back to what was ordered. */
export const useNavigateToIpoSuccess = () =>
  useCallback((fields: { receiveAsset?: string; amount: string; ipoId: string }) => {
    // Replacing the flow, rather than navigating on, drops the define and review screens from the
    // way back.
    replaceFlow('Trade', 'SuccessSheet', { flow: 'Ipos', ...fields });
  }, []);

/**
 * The keys are matched exactly against the error type from the backend, so a change in its wording
 * loses the special text. The values choose a variant of the IPO_ORDER.FAILED text.
 */
const REASONS: Record<string, 'closed' | 'exists' | 'funds' | undefined> = {
  'Offering closed': 'closed',
  'Pre-order exists': 'exists',
  'Insufficient funds': 'funds',
};

/**
 * Reads only the first error. Anything else, such as a lost connection or a type not listed above,
 * gives undefined and so the general text.
 */
const reasonOf = (error: unknown) =>
  isZwebRequestErrorWithAtLeastOneError(error)
    ? REASONS[String(error.zwebErrors[0].type)]
    : undefined;

function Details({ ipo }: { ipo: UpcomingIpo }) {
  const { t } = useTranslation();
  const { amount, currency } = useRouteParams<'IpoReview'>();
  // The price range is shown in dollars whatever currency the order is paid in.
  const format = usePriceFormatter('USD');
  const toShares = useSharesText(ipo);
  // Read in UTC, because a date without a time is parsed as midnight UTC: 2030-05-10 would
  // otherwise show as May 9 in New York.
  const date = useFormattedDateTime(new Date(ipo.anticipatedDate), 'medium', 'date', { utc: true });
  return (
    <>
      <Container>
        <SimpleTableRow
          left={
            <Layout align="center" gap={3} horizontal>
              <TradeAssetIcon asset={ipo.symbol} assetClass={ipo.assetClass} size="md" />
              <SimpleTableRow.PrimaryText>{ipo.name}</SimpleTableRow.PrimaryText>
            </Layout>
          }
          right={<SimpleTableRow.FormattedAmount amount={amount} asset={currency} />}
        />
        <TextRow
          label={t('IPO_ORDER.PRICE_RANGE')}
          value={`${format(ipo.priceRange.min)}–${format(ipo.priceRange.max)}`}
        />
        <TextRow label={t('IPO_ORDER.SHARES')} value={toShares(amount)} />
        <TextRow label={t('IPO_ORDER.LISTING')} value={date || DEFAULT_FALLBACK} />
        <TextRow label={t('IPO_ORDER.PAY_WITH')} value={currency} />
      </Container>
      <Text tone="neutral" type="body2">
        {t('IPO_ORDER.HELD')}
      </Text>
    </>
  );
}

/** The last step of a pre-order. */
export function IpoReviewView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { symbol, assetClass, amount, currency } = useRouteParams<'IpoReview'>();
  const ipoId = useResolveIpoIdBySymbol(symbol, assetClass);
  const { data: ipo } = useUpcomingIpoDetails(ipoId);
  // Made once and kept for the life of the screen. The disclaimers get this object through the
  // context, and onSubmit validates the same one; a new one on each draw would lose what they
  // share.
  const [fields] = useState(createValidatedFields);
  const [hasAgreed, setHasAgreed] = useState(false);
  const navigateToSuccess = useNavigateToIpoSuccess();
  const mayTrade = useCustomerCheck();
  const action = usePreOrderIpo({
    // The name may be missing from the sheet, but without an id it isn't opened at all.
    onSuccess: () => ipoId && navigateToSuccess({ receiveAsset: ipo?.name, amount, ipoId }),
  });
  const { state, isBusy, submit, resume } = action;
  // Has to stay above the return for an unknown outcome, as hooks can't be skipped between draws.
  useLeaveGuard(action);

  // The order may or may not have gone through, so this screen offers no submit button, which
  // could order twice. The customer can resume the check or look in the list of scheduled orders.
  if (state.status === 'unknown') {
    return (
      <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="ReviewScreen">
        <UnknownOutcome
          onCheckAgain={() => void resume()}
          onOpenHistory={() => navigation.navigate('ScheduledOrders')}
          wasAccepted={state.wasAccepted}
        />
      </Screen>
    );
  }
  // Treated like busy below: there is no way back and the button keeps its spinner until the sheet
  // takes over, so a finished order doesn't look ready to send again.
  const isDone = state.status === 'succeeded';
  return (
    <ValidatedScrollViewContext value={fields}>
      <TradeConfirmScreen
        Details={ipo && <Details ipo={ipo} />}
        Disclaimers={
          <CheckboxTradeConfirm
            errorMessage={t('IPO_ORDER.CONFIRM_ERROR')}
            isChecked={hasAgreed}
            onChange={() => setHasAgreed(!hasAgreed)}
            text={t('IPO_ORDER.CONFIRM')}
          />
        }
        onBack={isBusy || isDone ? undefined : navigation.goBack}
        onSubmit={() => {
          // The order of the checks matters: a missing agreement is reported first, and mayTrade
          // runs only once the fields are valid. Nothing is sent without an id.
          if (ipoId && fields.validate() && mayTrade())
            void submit({ ipoId, quoteAmount: amount, quoteCurrency: currency });
        }}
        Prompt={
          state.status === 'failed' && (
            <ErrorNotice
              text={failureText(
                state.error,
                t('IPO_ORDER.FAILED', { context: reasonOf(state.error) }),
              )}
            />
          )
        }
        Submit={
          <Button
            disabled={!isIpoAcceptingPreOrders(ipo?.status)}
            loading={isBusy || isDone}
            size="xxl"
            testID="SubmitOrder"
            text={t('IPO_ORDER.SUBMIT')}
            tone="brand"
          />
        }
      />
    </ValidatedScrollViewContext>
  );
}
