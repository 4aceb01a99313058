/*
 * Holds the English texts of the trade panels and of the invitation to pay for recurring buys from
 * a bank, and hands out the functions that read them. The table goes through `defineTexts` once,
 * and components then look a text up by key and pass the values it needs. Names in double braces
 * are filled from those values, and words between Link tags are wrapped in an element that the
 * caller supplies. A changed key, placeholder or tag therefore has to be changed in the calling
 * code too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys are assembled in code. The price panel joins TEXT. with LATER, PRICE or RATE, and adds
 * _WITH_SPREAD for a spread above zero: a convert with 1.25 reads RATE_WITH_SPREAD and gets
 * '1.25%' as `formattedSpreadPercent`. That makes six bodies for two titles, and leaving one out
 * would break a single combination. Under NOT_KNOWN_YET.TEXT the last part is the name of a late
 * fact, which explains its lower case. The tests look for pieces of these sentences, such as
 * 'price follows the market', so a new wording may need a new pattern.
 */
export const infoPanelTexts = defineTexts({
  'INFO_PANEL.ASSET_NOT_AVAILABLE.TITLE': 'Not available',
  'INFO_PANEL.ASSET_NOT_AVAILABLE.TEXT': 'This asset can’t be traded from your account.',
  'INFO_PANEL.COMING_SOON.TITLE': '{{asset}} isn’t trading yet',
  'INFO_PANEL.COMING_SOON.TEXT':
    'It has been listed, and you can buy it here as soon as trading starts.',
  'INFO_PANEL.TEMPORARILY_UNAVAILABLE.TITLE': 'Trading is paused',
  'INFO_PANEL.TEMPORARILY_UNAVAILABLE.TEXT':
    'This asset can’t be traded at the moment. What you hold of it is safe. Please try again later.',
  'INFO_PANEL.NO_BALANCE.TITLE': 'Your balance is empty',
  'INFO_PANEL.NO_BALANCE.TEXT': 'Buy or deposit something first.',
  'INFO_PANEL.SELL_LOCKED.TITLE': 'None of it is free to sell',
  'INFO_PANEL.SELL_LOCKED.TEXT':
    'All that you hold of it is earning, in a bundle or set aside for an order. You can sell it once it is back in your balance.',
  'INFO_PANEL.SELL_NO_BALANCE.TITLE': 'Nothing to sell',
  'INFO_PANEL.SELL_NO_BALANCE.TEXT': 'You can only sell what is available in your portfolio.',
  'INFO_PANEL.CONVERT_NO_BALANCE.TITLE': 'Nothing to convert',
  'INFO_PANEL.CONVERT_NO_BALANCE.TEXT':
    'A conversion swaps something you own for another asset. Buy or deposit something first.',
  'INFO_PANEL.SCHEDULED_CANCEL_FAILED.TITLE': 'We couldn’t cancel your order',
  'INFO_PANEL.SCHEDULED_CANCEL_FAILED.TEXT':
    'It may still be active, or have just been filled. Check your orders, and try again.',
  'INFO_PANEL.ORDER_FILLED.TITLE': 'This order has been filled already',
  'INFO_PANEL.ORDER_FILLED.TEXT':
    'It was filled before you changed it, so it stays as it was. You’ll find it in your history.',
  'INFO_PANEL.ORDER_CANCELLED.TITLE': 'This order has been cancelled already',
  'INFO_PANEL.ORDER_CANCELLED.TEXT': 'It won’t run, and nothing about it has changed.',
  'INFO_PANEL.RECURRING_RESUME_FAILED.TITLE': 'We couldn’t resume your order',
  'INFO_PANEL.RECURRING_RESUME_FAILED.TEXT': 'Check its payment method, and try again.',
  'INFO_PANEL.NOT_KNOWN_YET.TITLE': 'We’re still loading',
  'INFO_PANEL.NOT_KNOWN_YET.TEXT.verification':
    'We don’t know yet what is left to verify on your account. As soon as we do, this goes on by itself.',
  'INFO_PANEL.NOT_KNOWN_YET.TEXT.tradableAssets':
    'We don’t know yet what you can trade. As soon as we do, this goes on by itself.',
  'INFO_PANEL.NOT_KNOWN_YET.RETRY': 'Try again',
  'INFO_PANEL.NOT_SET_UP.TITLE': 'Your account isn’t set up for this',
  'INFO_PANEL.NOT_SET_UP.TEXT': 'Assets of this kind need to be enabled before you can trade them.',
  'INFO_PANEL.LOCKED.TITLE': 'Your account can’t do this at the moment',
  'INFO_PANEL.LOCKED.TEXT': 'Nothing has moved. Our support team can tell you why, and help.',
  'INFO_PANEL.BUY': 'Buy an asset',
  'INFO_PANEL.HELP.TITLE': 'Need a hand?',
  'INFO_PANEL.HELP.BUTTON': 'Contact support',

  'INFO_PANEL.PRICE_INFO_PANEL.TITLE.PRICE': 'About this price',
  'INFO_PANEL.PRICE_INFO_PANEL.TITLE.RATE': 'About this rate',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.LATER':
    'This is an estimate. Your order gets the market price at the moment it runs.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.LATER_WITH_SPREAD':
    'This is an estimate. Your order gets the price at the moment it runs, which includes a spread of {{formattedSpreadPercent}} on the market price.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.PRICE':
    'The price follows the market. We hold it for a short while, so that what you confirm is what you get.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.PRICE_WITH_SPREAD':
    'The price includes a spread of {{formattedSpreadPercent}} on the market price. It lets us hold the price while you confirm.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.RATE':
    'The rate follows the market. We hold it for a short while, so that what you confirm is what you get.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.RATE_WITH_SPREAD':
    'The rate includes a spread of {{formattedSpreadPercent}} on the market rate. It lets us hold the rate while you confirm.',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_TITLE': 'Card processing fee',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_BODY':
    'This fee covers what card networks charge for a payment. There is none when you pay from your balance or your bank.',
  'PTL.QUEUED_ORDER_INFO_PANEL.TITLE': 'Your {{amount}} order will wait',
  'PTL.QUEUED_ORDER_INFO_PANEL.TEXT':
    'Your order for {{amount}} waits until trading resumes, and is filled at the price then. You can cancel it until that moment.',
  'PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.TITLE': 'Fractional shares',
  'PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.DESCRIPTION':
    'Most stocks can be traded in parts of a share, and some only in whole shares. A part earns its share of dividends, but can’t be moved to another broker.',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.NOTE':
    '{{spendAsset}} may move until the market opens',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.TITLE': 'Outside market hours',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.BODY':
    'Your order waits until the market opens. Until then the value of your {{spendAsset}} can change, and with it how much {{receiveAsset}} you get.',
  'EQUITIES.PDT_RESTRICTED_PANEL.TITLE': 'You’ve used your day trades',
  'EQUITIES.PDT_RESTRICTED_PANEL.BODY':
    'Accounts below $25,000 may make three day trades in five trading days. To keep yours from being marked as a pattern day trader’s, selling stocks is paused until one of them has lapsed.',

  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY1':
    'Canadian securities rules ask us to confirm what kind of client you are. <Link>Read about client certification</Link>.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY2':
    'Your answer decides which yearly limits apply to your purchases of crypto assets.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.CONTINUE': 'Continue',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.NAME': 'Client certification',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.NAME': 'Suitability warning',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BODY':
    'This purchase goes beyond the limit that we recommend for you. <Link>Why am I seeing this?</Link>',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.CANCEL': 'Cancel',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BUY_ANYWAY': 'Continue anyway',

  'PTL.INPUT.INFO.ACH_PAY_WITH': '<Link>Pay with your bank instead</Link>',
  'PTL.INPUT.INFO.ACH_LINK_BANK': '<Link>Link a bank account</Link>',
  'PTL.INPUT.INFO.MORE': 'More about this',

  'RECURRING_BANK.TITLE': 'Pay for it from your bank',
  'RECURRING_BANK.BODY':
    'A recurring buy needs money each time. Your bank can pay for it, so that you never have to deposit first.',
  'RECURRING_BANK.BALANCE.TITLE': 'Your balance can be empty',
  'RECURRING_BANK.BALANCE.BODY': 'Choose the bank to pay with, and each order is paid from there.',
  'RECURRING_BANK.CONTROL.TITLE': 'You stay in control',
  'RECURRING_BANK.CONTROL.BODY': 'Change or stop your recurring buy whenever you like.',
  'RECURRING_BANK.SAFETY.TITLE': 'Your password stays yours',
  'RECURRING_BANK.SAFETY.BODY': 'You sign in with your bank. We never see your password there.',
  'RECURRING_BANK.LINK': 'Link a bank account',
  'RECURRING_BANK.SKIP': 'Not now',
});
/**
 * Taken out of the table's object so that panels can import what they need by name, while the
 * whole object stays exported as well. Components use the hook, which like any hook has to be
 * called at their top level. `Trans` is for texts with a Link tag: a panel passes `components={{
 * Link: … }}` and the tagged words become pressable, where plain `t` has no element to put them
 * in. The sheets on limits have a table of their own, so a key from there isn't defined here.
 */
export const { t, useTranslation, Trans } = infoPanelTexts;
