/*
 * Holds the English wording of the success sheets and makes the functions that look it up. The
 * table goes to `defineTexts` together with the texts of the older success folder, and the sheets
 * and their actions reach both through the exports at the end. A caller passes a key and the
 * values for the names in double braces. Those names are a contract with the callers: whoever
 * renames `{{amount}}` here has to rename the value that is passed, too. The tests compare parts
 * of the wording, so a changed sentence can need a changed test.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { tradeSuccessTexts } from '../success/texts';

/**
 * Some keys are put together at run time, and a search for the full key doesn't find their use.
 * The Earn sheet adds ALLOCATE or DEALLOCATE to `TITLE.` and `TITLE.PENDING_`, and picks PENDING,
 * LOCKED, LOCKED_FOR_A_WHILE, TERM or BONDING for the description. A withdrawal of 2 SOL with a
 * known date takes `TITLE.PENDING_DEALLOCATE`, "2 SOL is on its way out of Earn", and then LOCKED
 * with the date. LOCKED_FOR_A_WHILE must do without `{{date}}`, since it is chosen when there is
 * none. The tag `Positive` in the invitation has to match the name under `components` in
 * `useInviteFriendsAction`.
 */
export const successSheetTexts = defineTexts(
  {
    'SUCCESS.SHEET.BUY.TITLE': 'You bought {{receiveName}}',
    'SUCCESS.SHEET.BUY.DESCRIPTION': '{{receive}} is in your portfolio.',
    'SUCCESS.SHEET.SELL.TITLE': 'You sold {{spendName}}',
    'SUCCESS.SHEET.SELL.DESCRIPTION': '{{receive}} is in your balance.',
    'SUCCESS.SHEET.CONVERT.TITLE': 'You converted {{spendName}} to {{receiveName}}',
    'SUCCESS.SHEET.CONVERT.DESCRIPTION': '{{receive}} is in your portfolio.',
    'SUCCESS.SHEET.SHARES.BUY.DESCRIPTION': '{{shares}} for {{spend}}.',
    'SUCCESS.SHEET.SHARES.SELL.DESCRIPTION': '{{shares}} for {{receive}}.',
    'SUCCESS.SHEET.SCHEDULED.TITLE.recurring': 'Your recurring order is set',
    'SUCCESS.SHEET.SCHEDULED.TITLE.custom': 'Your price target is set',
    'SUCCESS.SHEET.SCHEDULED.TITLE.queued': 'Your order is queued',
    'SUCCESS.SHEET.SCHEDULED.TITLE.edited': 'Your order is updated',
    'SUCCESS.SHEET.WHEN.PRICE': 'When the price reaches {{price}}',
    'SUCCESS.SHEET.WHEN.OPEN': 'When the market opens',
    'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.DAY': 'Every day',
    'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.WEEK': 'Every week',
    'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.TWO_WEEKS': 'Every two weeks',
    'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.MONTH': 'Every month',
    'SUCCESS.SHEET.BUY.INVITE.FRIENDS.TITLE': 'You bought {{amount}} of {{asset}}',
    'SUCCESS.SHEET.SELL.INVITE.FRIENDS.TITLE': 'You sold {{amount}} of {{asset}} at a profit',
    'BUNDLES.SUCCESS_SHEET.REVAMP.TITLE.BUY': 'You bought {{amount}} of {{bundleName}}',
    'BUNDLES.SUCCESS_SHEET.REVAMP.TITLE.SELL': 'You sold {{amount}} of {{bundleName}}',

    'SUCCESS.SHEET.BUY.ACTION.ASSISTANT.TITLE': 'Sell automatically',
    'SUCCESS.SHEET.BUY.ACTION.ASSISTANT.DESCRIPTION': 'Take a profit, or limit a loss',
    'SUCCESS.SHEET.SCHEDULED.ACTION.VIEW_ORDER.TITLE': 'View order',
    'SUCCESS.SHEET.SCHEDULED.ACTION.VIEW_ORDER.DESCRIPTION': 'Follow it, or cancel it at any time',
    'SUCCESS.SHEET.BUY.ACTION.PRICE_ALERT.TITLE': 'Tell me when the price moves',
    'SUCCESS.SHEET.BUY.ACTION.PRICE_ALERT.DESCRIPTION': 'Set a price alert',
    'SUCCESS.SHEET.BUY.ACTION.TWO.TITLE': 'Buy again every week',
    'SUCCESS.SHEET.BUY.ACTION.TWO.DESCRIPTION': 'The same amount, stop any time',
    'SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.TITLE': 'View receipt',
    'SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.DESCRIPTION': 'Price, fee and total',
    'SUCCESS.SHEET.SHARED.ACTION.VIEW_PORTFOLIO.TITLE': 'View portfolio',
    'SUCCESS.SHEET.SHARED.ACTION.VIEW_PORTFOLIO.DESCRIPTION': 'See your new balances',
    'SUCCESS.SHEET.SHARED.ACTION.INVITE_FRIENDS.TITLE': 'Invite friends',
    'SUCCESS.SHEET.SHARED.ACTION.INVITE_FRIENDS.DESCRIPTION':
      'Get <Positive>{{perUserRewardAmount}}</Positive> for each friend who joins and trades',
    'SUCCESS.SHEET.SELL.FUTURES.TITLE.A': 'Think {{asset}} will fall?',
    'SUCCESS.SHEET.SELL.FUTURES.TITLE.B': 'Trade {{asset}} in either direction',
    'SUCCESS.SHEET.SELL.FUTURES.TITLE.C': 'Try {{asset}} futures',
    'SUCCESS.SHEET.SELL.FUTURES.DESCRIPTION': 'Futures use leverage. You can lose all you put in.',

    'FUTURES.SUCCESS_SHEET.REVAMP.TITLE_WITH_USD': 'You opened a {{usdAmount}} {{asset}} position',
    'FUTURES.SUCCESS_SHEET.REVAMP.TITLE':
      'You opened a {{usdAmount}} {{asset}} position with {{paymentAsset}}',
    'FUTURES.SUCCESS_SHEET.BUTTON': 'View position',
    'FUTURES.PRICE_PREDICTION.SUCCESS.SHOW_POSITION_SUBTITLE': 'Follow its profit and loss',
    'FUTURES.SUCCESS_SHEET.REVAMP.OPEN_ANOTHER_TITLE': 'Open another position',
    'FUTURES.SUCCESS_SHEET.REVAMP.OPEN_ANOTHER_SUBTITLE': 'Go back to the markets',
    'EQUITIES.IPO.SUCCESS_HEADING_INTERPOLATED': 'You pre-ordered {{amount}} of {{receiveAsset}}',
    'SUCCESS.SHEET.DEX.BUY.TITLE': 'Your order to buy {{amount}} of {{asset}} is placed',
    'SUCCESS.SHEET.DEX.SELL.TITLE': 'Your order to sell {{amount}} of {{asset}} is placed',
    'SUCCESS.SHEET.DEX.VIEW_ORDER.ACTION.TITLE': 'View order',
    'SUCCESS.SHEET.DEX.VIEW_ORDER.ACTION.DESCRIPTION': 'Follow it on the network',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.ALLOCATE': 'You moved {{amount}} to Earn',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.DEALLOCATE': 'You took {{amount}} out of Earn',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.PENDING_ALLOCATE': '{{amount}} is on its way to Earn',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.PENDING_DEALLOCATE':
      '{{amount}} is on its way out of Earn',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.PENDING':
      'This takes longer than usual. It goes on without you, so you can leave the app.',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.BONDING': 'It bonds until {{date}}, and earns from then on.',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TERM': 'It stays in its fixed term until {{date}}.',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.LOCKED':
      'It stays locked until {{date}}, and is then back in your balance.',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.LOCKED_FOR_A_WHILE':
      'We’ll tell you once it’s back in your balance.',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.BUY_AND_EARN':
      'You bought {{spendAmount}} of {{asset}} and moved it to Earn',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.HYBRID_BUY_ONLY':
      'You bought {{spendAmount}} of {{asset}}',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.NOT_EARNING': 'Your {{asset}} isn’t earning yet',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.ALLOCATION_FAILED':
      'It’s in your portfolio, but we couldn’t move it to Earn.',
    'EARN_INPUT_FLOW.SUCCESS_REVAMP.RETRY_ALLOCATION': 'Try again',
  },
  tradeSuccessTexts,
);

/**
 * Bound to the table above, so the sheets import these from here and not from the intl package.
 * Components call `useTranslation` and use the `t` it returns. `Trans` is for a text with tags in
 * it, such as the invitation, where the reward is drawn in another tone: there a plain `t`
 * couldn't put an element in place of the tag.
 */
export const { t, useTranslation, Trans } = successSheetTexts;
