/*
 * Supplies the wording of the explanation sheets and of the disclaimer for the European Economic
 * Area, with t, useTranslation and Trans bound to these keys. The table of sheets calls t while it
 * builds a sheet; EEADisclaimer goes through Trans, because its sentence has a link in the middle.
 * Several keys aren't written out in the table but put together from a direction, a moment or a
 * kind of funding, so a search for the full key won't lead there. Renaming one of them means
 * changing the template in the table too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys that the table puts together need all their forms: RISE and FALL, FEE and CREDIT, OPEN and
 * CLOSE, the last two with and without PREDICT. The leverage is passed as a bare number and the
 * signs stand in the text, so 5 reads as 5× and as a change of 5% for a move of 1%. The Link1 tag
 * has to keep its name, under which EEADisclaimer supplies the link. The test of the sheets looks
 * for phrases such as "fee for opening" and "receives this", so a new wording may need a new
 * pattern there.
 */
export const { t, useTranslation, Trans } = defineTexts({
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE': 'Position size',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE_EXPLAINER':
    'Your stake times the leverage. At {{leverage}}×, a stake of $100 makes a position of {{leverage}} times as much, and gains and losses are {{leverage}} times as large.',
  'FUTURES.RISE_EXPLANATION_TITLE': 'Long: the price rises',
  'FUTURES.RISE_EXPLANATION_BODY':
    'You gain when the price rises and lose when it falls. At {{leverage}}×, a move of 1% changes your stake by {{leverage}}%.',
  'FUTURES.FALL_EXPLANATION_TITLE': 'Short: the price falls',
  'FUTURES.FALL_EXPLANATION_BODY':
    'You gain when the price falls and lose when it rises. At {{leverage}}×, a move of 1% changes your stake by {{leverage}}%.',
  'FUTURES.AMOUNT_INPUT.FEE': 'Fee',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.OPEN':
    'The fee for opening the position is a share of its size, not of your stake. Closing it costs a fee too.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.CLOSE':
    'The fee for closing the position is a share of its size at that moment. It is taken from what you get back.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.OPEN':
    'The fee for making the prediction is a share of the position behind it. Ending it costs a fee too.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.CLOSE':
    'The fee for ending the prediction is a share of the position behind it. It is taken from what you get back.',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.TITLE': 'Stop-loss',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.BODY':
    'The position closes by itself when the price has moved this far against you. When prices jump, it may close at a worse price, and you lose more.',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.TITLE': 'Take-profit',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.BODY':
    'The position closes by itself when the price has moved this far in your favour. Without one, it stays open until you close it or the stop-loss does.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.TITLE': 'Closing automatically',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY1':
    'Each position has a stop-loss, which limits what you can lose. A take-profit secures a gain, and is up to you.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY2':
    'Both follow the mark price, an average of several markets, so that a single odd trade closes nothing.',
  'FUTURES.REVIEW.FUNDING_RATE_TITLE': 'Funding rate',
  'FUTURES.FUNDING.FUNDING_RATE_DESCRIPTION':
    'It keeps the contract close to the price of the asset. While it is above zero, long positions pay short ones every hour; below zero, it is the other way round.',
  'FUTURES.REVIEW.FUNDING_RATE_FEE': 'Funding paid',
  'FUTURES.FUNDING.FUNDING_RATE_FEE_DESCRIPTION':
    'Your position pays this to the other side, hour by hour, for as long as it is open. It is settled when the position closes.',
  'FUTURES.REVIEW.FUNDING_RATE_CREDIT': 'Funding received',
  'FUTURES.FUNDING.FUNDING_RATE_CREDIT_DESCRIPTION':
    'Your position receives this from the other side, hour by hour, for as long as it is open. It is settled when the position closes.',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.TITLE': 'Open interest',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.DESCRIPTION':
    'The value of all positions that are open in this contract. The more there is, the easier it is to open and close one.',
  'FUTURES.COLLATERAL_INFO_SHEET.TITLE': 'What you pay with',
  'FUTURES.COLLATERAL_INFO_SHEET.BODY':
    'Your stake is paid from your {{asset}}. If that isn’t in dollars, we convert it first.',
  'FUTURES.COLLATERAL_INFO_SHEET.AVAILABLE_BALANCE': 'Available balance',
  'FUTURES.REVIEW.EEA_DISCLAIMER':
    'Futures are complex products. Read the <Link1>key information documents</Link1> first.',
});
