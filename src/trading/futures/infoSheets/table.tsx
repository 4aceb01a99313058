/*
 * Builds the content of the explanation sheets, keyed by the route names that open them. Each
 * builder takes the params of its route, if it has any, and returns a title and a body, to which
 * the collateral sheet adds a row with the balance. The builders are plain functions, so they use
 * t and peek at the orders store instead of calling hooks. Texts that depend on the order being
 * drafted therefore show its state at the time the sheet is built.
 */
import {
  infoSheets as createSheets,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { futuresOrdersStore$ } from '../orders/futuresOrdersStore';
import type { FuturesInfoParams } from './params';
import { t } from './texts';

/**
 * Read with peek, which doesn't subscribe: a later change of the flow doesn't by itself rebuild a
 * sheet.
 */
const isPrediction = () => futuresOrdersStore$.peek().activeForm.flowType === 'predict';

const Paragraph = ({ text }: { text: string }) => (
  <Text textAlign="center" tone="neutral" type="body1">
    {text}
  </Text>
);

/**
 * A component of its own because formatting the amount takes a hook, which a builder can't call.
 */
function AvailableBalance({ asset, available }: { asset: string; available: number }) {
  return (
    <ListItem verticalPaddingSize="xl">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>
          {t('FUTURES.COLLATERAL_INFO_SHEET.AVAILABLE_BALANCE')}
        </ListItem.LeftPrimaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>
          {useAssetFormatter(asset, { isOwn: true })(available)}
        </ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

export const infoSheets = createSheets({
  PositionSizeExplanationSheet: (params: FuturesInfoParams['PositionSizeExplanationSheet']) => {
    // Params go before the draft, and a draft whose leverage is still zero counts as 1, so the
    // text never speaks of 0×. Params with 5 give 5; no params and a draft at 10 give 10.
    const leverage = params?.leverage ?? (futuresOrdersStore$.peek().activeForm.leverage || 1);
    return {
      title: t('FUTURES.AMOUNT_INPUT.POSITION_SIZE'),
      body: t('FUTURES.AMOUNT_INPUT.POSITION_SIZE_EXPLAINER', { leverage }),
    };
  },
  TradeDirectionExplanationSheet: ({
    leverage,
    direction,
  }: FuturesInfoParams['TradeDirectionExplanationSheet']) => {
    // Part of both text keys below, so short leads to FALL_EXPLANATION_TITLE and
    // FALL_EXPLANATION_BODY.
    const way = direction === 'long' ? 'RISE' : 'FALL';
    return {
      title: t(`FUTURES.${way}_EXPLANATION_TITLE`),
      body: t(`FUTURES.${way}_EXPLANATION_BODY`, { leverage }),
    };
  },
  // The variant comes with the route, but whether to speak of a position or a prediction comes
  // from the active form. Close in the predict flow gives the key ending in PREDICT.CLOSE.
  FeeExplanationSheet: ({ variant }: FuturesInfoParams['FeeExplanationSheet']) => {
    const moment = variant === 'open' ? 'OPEN' : 'CLOSE';
    return {
      title: t('FUTURES.AMOUNT_INPUT.FEE'),
      body: isPrediction()
        ? t(`FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.${moment}`)
        : t(`FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.${moment}`),
    };
  },
  MaxLossExplanationSheet: () => ({
    title: t('FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.TITLE'),
    body: t('FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.BODY'),
  }),
  MaxProfitExplanationSheet: () => ({
    title: t('FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.TITLE'),
    body: t('FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.BODY'),
  }),
  // The body is made of elements here, not a string, to keep a gap between its two paragraphs.
  // Paragraph gives them their centred, neutral style.
  AutoCloseExplanationSheet: () => ({
    title: t('FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.TITLE'),
    body: (
      <Layout gap={4} spacingTop={2}>
        <Paragraph text={t('FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY1')} />
        <Paragraph text={t('FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY2')} />
      </Layout>
    ),
  }),
  FuturesFundingRateInfoSheet: () => ({
    title: t('FUTURES.REVIEW.FUNDING_RATE_TITLE'),
    body: t('FUTURES.FUNDING.FUNDING_RATE_DESCRIPTION'),
  }),
  FuturesOpenInterestInfoSheet: () => ({
    title: t('FUTURES.OPEN_INTEREST_INFO_SHEET.TITLE'),
    body: t('FUTURES.OPEN_INTEREST_INFO_SHEET.DESCRIPTION'),
  }),
  FuturesFundingInfoSheet: ({ type }: FuturesInfoParams['FuturesFundingInfoSheet']) => {
    // Only fee gives FEE; the other type, credit, gives CREDIT, and title and body take the same
    // word so that they can't disagree.
    const kind = type === 'fee' ? 'FEE' : 'CREDIT';
    return {
      title: t(`FUTURES.REVIEW.FUNDING_RATE_${kind}`),
      body: t(`FUTURES.FUNDING.FUNDING_RATE_${kind}_DESCRIPTION`),
    };
  },
  // The payment method is used twice: its asset names the currency in the body, and the whole of
  // it is spread into the props of the balance row, so its fields have to keep the names asset and
  // available.
  FuturesCollateralInfoSheet: ({
    paymentMethod,
  }: FuturesInfoParams['FuturesCollateralInfoSheet']) => ({
    title: t('FUTURES.COLLATERAL_INFO_SHEET.TITLE'),
    body: t('FUTURES.COLLATERAL_INFO_SHEET.BODY', { asset: paymentMethod.asset }),
    children: <AvailableBalance {...paymentMethod} />,
  }),
});
