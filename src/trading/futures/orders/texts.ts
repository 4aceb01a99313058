/*
 * Holds the wording of the futures order flow, from entering an amount through payment, review and
 * closing, and hands out the functions that read it. Callers look a text up by its key and fill
 * the names in double braces with values, as the Pro positions sheet does with `asset`. A key or a
 * placeholder is therefore a contract with its callers: renaming one here means changing each
 * place that uses it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys end in a value from the code rather than in a fixed word. The endings 'equity',
 * 'tokenized_asset' and 'stable_coin' under PAYMENT.GROUP are spelled like the keys that
 * `groupMethods` builds, so their lower case matters. Texts about money differ in what they
 * promise, and shouldn't be swapped: EARLIER_ORDER.REFUSED says that nothing was charged, while
 * UNKNOWN says only that the order probably never arrived. FEW_OFFERS speaks of a poor price,
 * THIN_BOOK of offers that can't take the whole size. The `<max>` tags mark a part of the
 * sentence, and must survive a change of wording.
 */
export const orderTexts = defineTexts({
  'FUTURES.AMOUNT_INPUT.TITLE': '{{asset}} futures',
  'FUTURES.AMOUNT_INPUT.PRICE': '1 {{asset}} = {{price}}',
  'FUTURES.AMOUNT_INPUT.SIDE': 'Direction',
  'FUTURES.AMOUNT_INPUT.LONG': 'Long',
  'FUTURES.AMOUNT_INPUT.SHORT': 'Short',
  'FUTURES.AMOUNT_INPUT.MAX': 'Max',
  'FUTURES.AMOUNT_INPUT.MAX_AMOUNT': 'You can put in up to {{amount}}. <max>Use max</max>',
  'FUTURES.AMOUNT_INPUT.SUBMIT': 'Submit',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE': 'Position size',
  'FUTURES.AMOUNT_INPUT.FEE': 'Fee',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD_HINT':
    'This balance is below the minimum of {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD': 'Pay another way',
  'FUTURES.AMOUNT_INPUT.ERROR.BELOW_MINIMUM': 'The minimum is {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.ADD_FUNDS': 'Deposit',
  'FUTURES.AMOUNT_INPUT.ERROR.YOU_ARE_MISSING': 'You’re {{amount}} short',
  'FUTURES.AMOUNT_INPUT.ERROR.MAX_TRADE_SIZE': 'The market takes up to {{amount}} right now',
  'FUTURES.AMOUNT_INPUT.ERROR.MARKET_CLOSED': 'This can’t pay while the stock market is closed',
  'PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT': 'You have {{amount}} of your limit left',
  'PTL.INPUT.ERRORS.SECURES_LOANS': 'All but {{amount}} secures your loans',
  'PTL.INPUT.ERRORS.SECURES_LOANS_none': 'This balance secures your loans',
  'FUTURES.AMOUNT_INPUT.ERROR.NO_PRICE': 'We can’t get a price for this right now',
  'FUTURES.AMOUNT_INPUT.PREDICT.PAYOUT_IF_CORRECT': 'if you’re right',
  'FUTURES.LEVERAGE.TITLE': 'Leverage',
  'FUTURES.LEVERAGE.BODY':
    'It multiplies gains and losses alike. The higher it is, the sooner a falling stake closes your position.',
  'FUTURES.LEVERAGE.WIDEST_LOSS': 'Stop-loss at most {{move}} away',
  'FUTURES.LEVERAGE.TIMES': '{{leverage}}×',
  'FUTURES.LEVERAGE.CHANGE': 'Leverage {{leverage}}× on {{asset}}',
  'FUTURES.LEVERAGE.POSITION': 'Position {{size}}',
  'FUTURES.INSTANT_PAYMENT_METHOD': 'Pays at once',
  'FUTURES.PAYMENT.NOT_LOADED': 'We couldn’t load how you can pay.',
  'FUTURES.PAYMENT.TITLE': 'Pay with',
  'FUTURES.PAYMENT.WALLET.apple': 'Apple Pay',
  'FUTURES.PAYMENT.WALLET.google': 'Google Pay',
  'FUTURES.PAYMENT.GROUP.instant': 'Cards and wallets',
  'FUTURES.PAYMENT.GROUP.fiat': 'Cash',
  'FUTURES.PAYMENT.GROUP.stable_coin': 'Stablecoins',
  'FUTURES.PAYMENT.GROUP.crypto': 'Crypto',
  'FUTURES.PAYMENT.GROUP.equity': 'Stocks',
  'FUTURES.PAYMENT.GROUP.tokenized_asset': 'Tokenized stocks',
  'FUTURES.ADD_FUNDS.TITLE': 'You need a little more',
  'FUTURES.ADD_FUNDS.BODY': 'Deposit money to this balance, or pay with something else.',
  'FUTURES.ADD_FUNDS.DEPOSIT': 'Deposit {{asset}}',
  'FUTURES.REVIEW.TITLE.LONG': 'Long {{asset}} at {{leverage}}×',
  'FUTURES.REVIEW.TITLE.SHORT': 'Short {{asset}} at {{leverage}}×',
  'FUTURES.REVIEW.CONFIRM.LONG': 'Open long position',
  'FUTURES.REVIEW.CONFIRM.SHORT': 'Open short position',
  'FUTURES.REVIEW.AMOUNT': 'You pay',
  'FUTURES.REVIEW.CONVERSION_FEE': 'Conversion fee',
  'FUTURES.REVIEW.CARD_FEE': 'Card fee',
  'FUTURES.REVIEW.STAKE': 'Your stake',
  'FUTURES.REVIEW.PREDICTION_PAYOUT': 'Payout if you’re right',
  'FUTURES.REVIEW.PAYMENT_METHOD': 'Paid with',
  'FUTURES.REVIEW.PAYMENT_METHOD_BALANCE': '{{asset}} balance',
  'FUTURES.REVIEW.STOP_LOSS': 'Stop-loss',
  'FUTURES.REVIEW.TAKE_PROFIT': 'Take-profit',
  'FUTURES.REVIEW.NO_LIMIT': 'None',
  'FUTURES.REVIEW.EDIT_LIMITS': 'Changes where the position closes by itself',
  'FUTURES.REVIEW.NO_PRICE': 'We couldn’t get a price',
  'FUTURES.REVIEW.ADDITION':
    'This adds to your {{asset}} position. The limits below then hold for all of it.',
  'FUTURES.REVIEW.LIQUIDATION': 'Liquidation price',
  'FUTURES.REVIEW.FEW_OFFERS':
    'There are few offers in the market right now. At their prices, you lose about {{amount}} of your stake at once. A smaller amount loses less.',
  'FUTURES.REVIEW.STOP_TOO_FAR':
    'Your position would be liquidated at {{price}}, before it gets to your stop-loss. Move the stop-loss closer.',
  'FUTURES.REVIEW.RISK':
    'The fee is taken from your stake. You can lose most of your stake within minutes, and all of it when prices jump.',
  'FUTURES.REVIEW.STEP.PAYING': 'Paying with your card…',
  'FUTURES.REVIEW.STEP.CONVERTING': 'Converting to dollars…',
  'FUTURES.REVIEW.STEP.OPENING': 'Opening your position…',
  'FUTURES.REVIEW.MOVED.TITLE': 'Your position isn’t open yet',
  'FUTURES.REVIEW.MOVED.BODY':
    'Your money is in your {{asset}} balance. Try again to go on from there: you won’t pay twice.',
  'FUTURES.REVIEW.ONLY_TRADED':
    'Your last order was a trade, and opened no futures position. Choose an amount for this one.',
  'FUTURES.REVIEW.ERROR.TITLE': 'Your position wasn’t opened',
  'FUTURES.REVIEW.ERROR.BODY': 'You’ll find the reason above the button.',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE_BALANCE': 'Not enough money',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY_BALANCE':
    'Try a smaller amount or another way to pay.',
  'FUTURES.REVIEW.REASON.THIN_BOOK':
    'There aren’t enough offers in the market for this size. Try a smaller amount.',
  'FUTURES.REVIEW.REASON.MAINTENANCE':
    'Futures trading is paused for maintenance. Please try again later.',
  'FUTURES.REVIEW.REASON.PRICE_MOVED':
    'The price has already passed one of your limits. Check them and try again.',
  'FUTURES.REVIEW.REASON.TOO_LARGE':
    'The position would be larger than this leverage allows. Lower the amount or the leverage.',
  'FUTURES.REVIEW.REASON.OPPOSITE':
    'You have a position in the other direction. Close it before you open this one.',
  'FUTURES.REVIEW.REASON.TOO_SMALL': 'The amount is below the minimum.',
  'FUTURES.REVIEW.REASON.LEVERAGE': 'This leverage isn’t offered for this contract.',
  'FUTURES.REVIEW.REASON.RESTRICTED': 'You can close futures positions, but not open new ones.',
  'FUTURES.REVIEW.REASON.FUNDS': 'There isn’t enough money for this.',
  'FUTURES.REVIEW.REASON.LOANS': 'This money secures your loans.',
  'FUTURES.REVIEW.REASON.TOO_OFTEN': 'That was too many tries. Wait a moment.',
  'FUTURES.REVIEW.REASON.CARD':
    'Your card payment didn’t go through. Try again, or pay another way.',
  'FUTURES.REVIEW.REASON.PRICE_EXPIRED': 'The price has expired. Nothing was converted.',
  'FUTURES.REVIEW.REASON.UNCLEAR_PAYMENT':
    'If your payment went through, the money is in your balance: look there before you pay again.',
  'FUTURES.REVIEW.REASON.MARKET_CLOSED':
    'The stock market has closed. Your stocks are sold when it opens, and you get the dollars then.',
  'FUTURES.REVIEW.REASON.LATE':
    'Your money is still on its way to your balance. Try again in a moment.',
  'FUTURES.REVIEW.REASON.SESSION':
    'Your futures session has ended, and we couldn’t start a new one. Try again in a moment.',
  'FUTURES.REVIEW.REASON.OTHER': 'Something went wrong, and nothing more was charged.',
  'FUTURES.EARLIER_ORDER.CHECKING': 'Checking your last order…',
  'FUTURES.EARLIER_ORDER.CONTINUE': 'Go on',
  'FUTURES.EARLIER_ORDER.DONE.TITLE': 'Your last order went through',
  'FUTURES.EARLIER_ORDER.DONE.BODY': 'We hadn’t heard how it ended. Your positions show it now.',
  'FUTURES.EARLIER_ORDER.REFUSED.TITLE': 'Your last order wasn’t carried out',
  'FUTURES.EARLIER_ORDER.REFUSED.BODY': 'Nothing was charged for it. You can place a new one.',
  'FUTURES.EARLIER_ORDER.UNKNOWN.TITLE': 'We can’t find your last order',
  'FUTURES.EARLIER_ORDER.UNKNOWN.BODY':
    'It probably never reached the market. Look at your positions before you place it again.',
  'FUTURES.UNKNOWN_CONTRACT.TITLE': 'This contract isn’t available',
  'FUTURES.UNKNOWN_CONTRACT.BODY': 'It may not be offered in your region, or not any longer.',
  'FUTURES.PRO_POSITIONS.TITLE': 'You have positions on Vorlan Pro',
  'FUTURES.PRO_POSITIONS.BODY':
    'They share their margin with your whole futures account. Close them there before you trade {{asset}} here.',
  'FUTURES.PRO_POSITIONS.OPEN': 'Open Vorlan Pro',
  'FUTURES.RESTRICTED.TITLE': 'You can’t open new positions',
  'FUTURES.RESTRICTED.BODY':
    'Your account can’t open futures positions at the moment. Those that are open keep their limits.',
  'FUTURES.CLOSE.TITLE': 'Close your {{asset}} position',
  'FUTURES.CLOSE.RESULT': 'Profit or loss',
  'FUTURES.CLOSE.FUNDING': 'Funding',
  'FUTURES.CLOSE.YOU_GET': 'You get back',
  'FUTURES.CLOSE.BODY': 'It closes at the market’s price, which may still move a little.',
  'FUTURES.CLOSE.FEW_OFFERS':
    'There are few offers in the market right now, so you get less than your position shows.',
  'FUTURES.CLOSE.THIN_BOOK':
    'There aren’t enough offers in the market to close it right now. Its limits stay in place. Try again in a moment.',
  'FUTURES.CLOSE.CONFIRM': 'Close position',
  'FUTURES.CLOSE.DONE.TITLE': 'Your {{asset}} position is closed',
  'FUTURES.CLOSE.DONE.BACK': '{{amount}} is back in your USD balance.',
  'FUTURES.CLOSE.DONE.COMING': '{{amount}} will be back in your USD balance within a few minutes.',
  'FUTURES.CLOSE.DONE.NOTHING': 'Nothing of your stake was left.',
  'FUTURES.CLOSE.DONE.UNKNOWN':
    'What is left of your stake comes back to your USD balance within a few minutes.',
  'FUTURES.CLOSE.GONE.TITLE': 'There’s nothing to close',
  'FUTURES.CLOSE.GONE.BODY': 'This position has ended already.',
});

/**
 * All three read the same table. `t` is a plain function that also works outside components, as in
 * the prerequisite sheets, while `useTranslation` is a hook and may be called only while
 * rendering. Taken out of the object by destructuring, they are imported by name.
 */
export const { t, useTranslation, Trans } = orderTexts;
