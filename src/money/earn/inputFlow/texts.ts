/*
 * Holds the English wording of the earn input flow, from entering an amount through the review to
 * the progress and failure of a vault move, and gives it out through a translation hook. Keys are
 * grouped by the step they belong to. Many form families that differ only in their last part, such
 * as allocate, stake, restake, deallocate and unstake, or checking, succeeded and failed, so that
 * one screen can serve several cases with a text for each. Names in double braces are filled in by
 * the caller.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A key and its placeholders are a contract with the callers: with apr 4%, amount 2 and asset ETH,
 * 'Earn {{apr}} on {{amount}} {{asset}}' reads 'Earn 4% on 2 ETH', and a renamed placeholder would
 * no longer be filled. Where no rate can be given, WITHOUT_RATE has the wording that needs none.
 * Some texts state facts about the money, such as that nothing was paid, that it is in the
 * balance, or that prices hold for half a minute. They have to change together with the behaviour
 * they describe, and may be shown only where that is so.
 */
export const { useTranslation } = defineTexts({
  'EARN.ASSET_EARNING.SEE_OFFERED': 'See what earns',
  'EARN.COMMON.GOT_IT_CTA': 'Got it',
  'EARN.COMMON.LEARN_MORE_CTA': 'Learn more',

  'EARN_INPUT_FLOW.UNAVAILABLE.TITLE': 'Not available now',
  'EARN_INPUT_FLOW.UNAVAILABLE.BODY': 'There is nothing that you can do with {{asset}} here now.',

  'EARN_INPUT_FLOW.INPUT.TITLE.allocate': 'Earn on {{asset}}',
  'EARN_INPUT_FLOW.INPUT.TITLE.stake': 'Stake {{asset}}',
  'EARN_INPUT_FLOW.INPUT.TITLE.restake': 'Restake {{asset}}',
  'EARN_INPUT_FLOW.INPUT.TITLE.deallocate': 'Withdraw {{asset}}',
  'EARN_INPUT_FLOW.INPUT.TITLE.unstake': 'Unstake {{asset}}',
  'EARN_INPUT_FLOW.INPUT_OPTIONS.0': '25%',
  'EARN_INPUT_FLOW.INPUT_OPTIONS.1': '50%',
  'EARN_INPUT_FLOW.INPUT_OPTIONS.2': '75%',
  'EARN_INPUT_FLOW.INPUT.AVAILABLE': '{{amount}} available',
  'EARN_INPUT_FLOW.INPUT.TOO_MUCH': 'You have only {{amount}} to move',
  'EARN_INPUT_FLOW.INPUT.NO_LIMITS': 'We couldn’t load your limits',
  'EARN_INPUT_FLOW.INPUT.NO_PRICE': 'We couldn’t get a price just now',
  'EARN_INPUT_FLOW.INPUT.TOO_LITTLE': 'Enter at least {{amount}}',
  'EARN_INPUT_FLOW.INPUT.LEAVES_TOO_LITTLE': 'Take all of it, or leave at least {{amount}}',
  'EARN_INPUT_FLOW.INPUT.BUY_TOO_MUCH': 'Enter at most {{amount}}',
  'EARN_INPUT_FLOW.INPUT.NOTHING_LEFT': 'Nothing is left there. Choose another way to pay.',
  'EARN_INPUT_FLOW.INPUT.AMOUNT_OF': 'Amount of {{asset}}',
  'EARN_INPUT_FLOW.INPUT.SOURCE.balance': 'From balance',
  'EARN_INPUT_FLOW.INPUT.SOURCE.convert': 'Convert',
  'EARN_INPUT_FLOW.INPUT.SOURCE.buy': 'Buy',
  'EARN_INPUT_FLOW.INPUT.SOURCE_LABEL': 'Where the money comes from',
  'EARN_INPUT_FLOW.INPUT.CONVERT_BODY':
    'What you choose is converted to {{asset}} first, and then allocated.',
  'EARN_INPUT_FLOW.INPUT.TOTAL': 'In all',
  'EARN_INPUT_FLOW.INPUT.ALL': 'All',
  'EARN_INPUT_FLOW.INPUT.PAY_WITH': 'Pay with',
  'EARN_INPUT_FLOW.INPUT.CHOOSE_METHOD': 'Choose how to pay',
  'EARN_INPUT_FLOW.ACTIONS.BUY_FIRST': 'Buy {{asset}}',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM_AMOUNT': 'Review',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM.allocate': 'Allocate',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM.stake': 'Stake',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM.restake': 'Restake',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM.deallocate': 'Withdraw',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM.unstake': 'Unstake',
  'EARN_INPUT_FLOW.ACTIONS.CONFIRM.buy': 'Buy and earn',

  'EARN_INPUT_FLOW.REVIEW.TITLE.BUY_AND_EARN': 'Buy {{amount}} of {{asset}} and allocate it',
  'EARN_INPUT_FLOW.REVIEW.TITLE.CONVERT_AND_ALLOCATE':
    'Convert to {{amount}} {{asset}} and earn {{apr}}',
  'EARN_INPUT_FLOW.REVIEW.TITLE.BTC_HYBRID_ALLOCATE': 'Put {{amount}} of bitcoin into the vault',
  'EARN_INPUT_FLOW.REVIEW.TITLE.ALLOCATE': 'Earn {{apr}} on {{amount}} {{asset}}',
  'EARN_INPUT_FLOW.REVIEW.TITLE.BTC_HYBRID_DEALLOCATE':
    'Take {{amount}} of bitcoin out of the vault',
  'EARN_INPUT_FLOW.REVIEW.TITLE.DEALLOCATE': 'Withdraw {{amount}} {{asset}}',
  'EARN_INPUT_FLOW.REVIEW.TITLE.RESTAKE': 'Restake {{amount}} {{asset}} and earn {{apr}}',
  'EARN_INPUT_FLOW.REVIEW.TITLE.STAKE': 'Stake {{amount}} {{asset}} and earn {{apr}}',
  'EARN_INPUT_FLOW.REVIEW.TITLE.UNSTAKE': 'Unstake {{amount}} {{asset}}',
  'EARN_INPUT_FLOW.REVIEW.TITLE.WITHOUT_RATE': 'Allocate {{amount}} {{asset}}',

  'EARN_INPUT_FLOW.REVIEW.INFO.RATE': 'Rewards rate',
  'EARN_INPUT_FLOW.REVIEW.INFO.RATE_DESCRIPTION':
    'An estimate for a year. The rate can change at any time, and is not guaranteed.',
  'EARN_INPUT_FLOW.REVIEW.INFO.RATE_DESCRIPTION.TIMED':
    'The rate for a year. It is set when you allocate, and holds until the end of the term.',
  'EARN_INPUT_FLOW.REVIEW.INFO.PROMOTION': 'Promotional rate',
  'EARN_INPUT_FLOW.REVIEW.INFO.PROMOTION_UNTIL': '{{rate}} until {{date}}',
  'EARN_INPUT_FLOW.REVIEW.INFO.YEARLY_REWARDS': 'Rewards in a year',
  'EARN_INPUT_FLOW.REVIEW.INFO.YEARLY_REWARDS_DESCRIPTION':
    'What this amount would bring in a year at today’s highest rate. A promotional rate counts until it ends.',
  'EARN_INPUT_FLOW.REVIEW.INFO.UP_TO': 'Up to',
  'EARN_INPUT_FLOW.REVIEW.INFO.PAID_IN': 'Paid in',
  'EARN_INPUT_FLOW.REVIEW.INFO.PAYOUT': 'Payouts',
  'EARN_INPUT_FLOW.REVIEW.INFO.PAYOUT_DESCRIPTION':
    'Rewards add up from day to day, and reach you this often.',
  'EARN_INPUT_FLOW.REVIEW.INFO.UNSTAKING_TIME': 'Time to unstake',
  'EARN_INPUT_FLOW.REVIEW.INFO.DEALLOCATION_WAIT_TIME': 'Time to withdraw',
  'EARN_INPUT_FLOW.REVIEW.INFO.WAIT_DESCRIPTION':
    'From the moment you ask for it until your {{asset}} is back in your balance. It earns nothing meanwhile.',
  'EARN_INPUT_FLOW.REVIEW.INFO.BONDING_DESCRIPTION':
    'What you have just staked has to bond first, which can take some days.',
  'EARN_INPUT_FLOW.REVIEW.INFO.TERM': 'Fixed term',
  'EARN_INPUT_FLOW.REVIEW.INFO.TERM_OVER': 'Once the term is over',
  'EARN_INPUT_FLOW.REVIEW.INFO.TERM_DESCRIPTION':
    'Your {{asset}} stays locked from the day you put it in until the term ends. After that you can take it out at any time.',
  'EARN_INPUT_FLOW.REVIEW.INFO.EXIT_QUEUE': 'In the exit queue',
  'EARN_INPUT_FLOW.REVIEW.INFO.UNBONDING': 'Unbonding',
  'EARN_INPUT_FLOW.REVIEW.INFO.CAP': 'Most you can hold',
  'EARN_INPUT_FLOW.REVIEW.INFO.YOU_GET': 'You get',
  'EARN_INPUT_FLOW.REVIEW.INFO.STAYS': 'Stays in Earn',
  'EARN_INPUT_FLOW.REVIEW.INFO.CONVERSION': 'Converted from',
  'EARN_INPUT_FLOW.REVIEW.INFO.CONVERSION_DESCRIPTION': 'The prices hold for half a minute.',
  'EARN_INPUT_FLOW.REVIEW.INFO.PAY_WITH': 'Pay with',
  'EARN_INPUT_FLOW.REVIEW.INFO.YOU_PAY': 'You pay',
  'EARN_INPUT_FLOW.REVIEW.INFO.FEE': 'Fee',
  'EARN_INPUT_FLOW.REVIEW.INFO.NO_FEE': 'No fee',
  'EARN_INPUT_FLOW.REVIEW.INFO.PROCESSING_FEE': 'Payment processing',
  'EARN_INPUT_FLOW.REVIEW.NOTIFICATION.UNBONDING_INFO_ON_CHAIN':
    'Your {{asset}} stays locked on its network until it has unbonded.',
  'EARN_INPUT_FLOW.REVIEW.NOTIFICATION.UNBONDING_INFO_OFF_CHAIN':
    'Your {{asset}} stops earning as soon as you confirm.',
  'EARN_INPUT_FLOW.REVIEW.BUSY': 'This takes a few seconds.',
  'EARN_INPUT_FLOW.REVIEW.RISK':
    'Rewards are not guaranteed. What earns can lose value, and is not covered by deposit insurance.',

  'EARN_INPUT_FLOW.HYBRID_DISCLOSURE.TEXT':
    'The vault is run by third parties on a public network, outside the European rules for crypto services. I can lose all that I put in.',
  'EARN_INPUT_FLOW.HYBRID_DISCLOSURE.ACCEPT': 'I have read this and accept the risks',

  'EARN_INPUT_FLOW.ERROR.ABOVE_MAX': 'That is more than can be taken out now.',
  'EARN_INPUT_FLOW.ERROR.ALLOCATION_IN_PROGRESS':
    'An earlier move is still under way. Try again in a moment.',
  'EARN_INPUT_FLOW.ERROR.BELOW_MIN': 'The amount is below the minimum.',
  'EARN_INPUT_FLOW.ERROR.BELOW_MINIMUM_AMOUNT': 'The amount is below the minimum.',
  'EARN_INPUT_FLOW.ERROR.BUSY': 'Earn is busy. Nothing has moved, so try again in a moment.',
  'EARN_INPUT_FLOW.ERROR.INSUFFICIENT_FUNDS': 'You don’t have that much available any more.',
  'EARN_INPUT_FLOW.ERROR.MINIMUM_ALLOCATION':
    'Too little would stay. Take all of it, or leave more.',
  'EARN_INPUT_FLOW.ERROR.TOTAL_CAP_OVERFLOW':
    'There is no room left for now. Try a smaller amount.',
  'EARN_INPUT_FLOW.ERROR.USER_CAP_OVERFLOW': 'That is more than one customer can hold here.',
  'EARN_INPUT_FLOW.ERROR.UNKNOWN': 'That didn’t work, and nothing has moved. Try again.',

  'EARN_INPUT_FLOW.UNSETTLED.HISTORY': 'View history',
  'EARN_INPUT_FLOW.UNSETTLED.checking.TITLE': 'Checking your last move in Earn',
  'EARN_INPUT_FLOW.UNSETTLED.checking.BODY': 'We’re finding out whether it went through.',
  'EARN_INPUT_FLOW.UNSETTLED.succeeded.TITLE': 'Your last move in Earn went through',
  'EARN_INPUT_FLOW.UNSETTLED.succeeded.BODY': 'There is no need to make it again.',
  'EARN_INPUT_FLOW.UNSETTLED.failed.TITLE': 'Your last move in Earn didn’t go through',
  'EARN_INPUT_FLOW.UNSETTLED.failed.BODY': 'Nothing has moved.',
  'EARN_INPUT_FLOW.UNSETTLED.CONVERTED.BODY':
    'It was converted, and is in your balance. You can allocate it from there.',

  'EARN.HYBRID.OTP.BODY':
    'The vault keeps your money in a wallet of your own. We sent a code of six digits to {{email}}.',
  'EARN.HYBRID.PRICE_EXPIRED': 'The price has expired. Look at the new one first.',
  'EARN.HYBRID.NO_PRICE':
    'We couldn’t get a price for this. Try again, or go back and change the amounts.',
  'EARN.HYBRID.TITLE.allocate': 'Putting {{amount}} into the vault',
  'EARN.HYBRID.TITLE.deallocate': 'Taking {{amount}} out of the vault',
  'EARN.HYBRID.TITLE.buy': 'Buying {{asset}} for {{amount}}',
  'EARN.HYBRID.CONFIRM': 'Confirm',
  'EARN.HYBRID.STEPS.BUYING': 'Buying {{asset}}',
  'EARN.HYBRID.STEPS.CONVERTING': 'Converting to {{asset}}',
  'EARN.HYBRID.STEPS.SENDING': 'Sending {{asset}} to the vault',
  'EARN.HYBRID.STEPS.CONFIRMING': 'Waiting for the network',
  'EARN.HYBRID.STEPS.RELEASING': 'Taking {{asset}} out of the vault',
  'EARN.HYBRID.STEPS.RETURNING': 'Returning it to your balance',
  'EARN.HYBRID.FAILURE.TITLE': 'It didn’t go through',
  'EARN.HYBRID.FAILURE.CONVERTED_TITLE': 'Your money isn’t earning yet',
  'EARN.HYBRID.FAILURE.CONVERTED_BODY':
    'It was converted, and {{amount}} is in your balance. Trying again only puts it into the vault.',
  'EARN.HYBRID.FAILURE.PURCHASE_TITLE': 'The purchase didn’t work',
  'EARN.HYBRID.FAILURE.PURCHASE_BODY': 'Nothing was paid. Try again, or pay in another way.',
  'EARN.HYBRID.FAILURE.PURCHASE_BODY_InsufficientFundsError':
    'You don’t have that much any more. Nothing was paid.',
  'EARN.HYBRID.FAILURE.PURCHASE_BODY_QuoteExpiredError': 'The price has expired. Nothing was paid.',
  'EARN.HYBRID.FAILURE.PURCHASE_BODY_deposited':
    'Your payment arrived too late for the price. The money is in your balance, and you can buy with it.',
  'EARN.HYBRID.FAILURE.PURCHASE_BODY_unclear':
    'If your payment went through, the money is in your balance: look there before you pay again.',
  'EARN.HYBRID.FAILURE.RETRY': 'Try again',
  'EARN.HYBRID.FAILURE.LEAVE': 'Not now',
  'EARN.HYBRID.FAILURE.CHANGE': 'Go back',
});
