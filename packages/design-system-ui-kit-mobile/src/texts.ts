import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** What the design system says by itself: mostly names of buttons that show only an icon. */
export const { t, useTranslation } = defineTexts({
  'designSystem.back': 'Back',
  'designSystem.chart':
    'Chart from {{first}} to {{last}}, {{change}}. Lowest: {{lowest}}. Highest: {{highest}}.',
  'designSystem.chartEmpty': 'Chart without data',
  'designSystem.chartOfPurchases':
    'Chart of regular purchases. Paid in: {{paid}}. Worth: {{worth}}.',
  'designSystem.clear': 'Clear',
  'designSystem.close': 'Close',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Delete',
  'designSystem.depthChart':
    'Order book around {{midPrice}}. Buy orders: {{bids}}. Sell orders: {{asks}}.',
  'designSystem.failure.incomplete': 'Some of this couldn’t be loaded.',
  'designSystem.failure.offline': 'You’re offline. This will load once you’re connected.',
  'designSystem.failure.retry': 'Try again',
  'designSystem.failure.screen': 'We couldn’t load this page. Please try again.',
  'designSystem.failure.section': 'We couldn’t load this.',
  'designSystem.failure.title': 'Something went wrong',
  'designSystem.copyFailed': 'That couldn’t be copied.',
  'designSystem.gotIt': 'Got it',
  'designSystem.notNow': 'Not now',
  'designSystem.outcome.acceptedBody':
    'We have your request, but it’s taking longer than usual. There’s no need to send it again: your history will show how it ends.',
  'designSystem.outcome.acceptedTitle': 'Still in progress',
  'designSystem.outcome.checkAgain': 'Check again',
  'designSystem.outcome.history': 'View history',
  'designSystem.outcome.unknownBody':
    'We couldn’t confirm whether this went through. Please check your history before you try again, so that it doesn’t happen twice.',
  'designSystem.outcome.unknownTitle': 'We don’t know the outcome yet',
  'designSystem.hidePassword': 'Hide password',
  'designSystem.loading': 'Loading',
  'designSystem.options': 'Options',
  'designSystem.page': 'Page {{page}} of {{count}}',
  'designSystem.qrCode': 'QR code',
  'designSystem.ruleMet': '{{rule}}: met',
  'designSystem.ruleNotMet': '{{rule}}: not met',
  'designSystem.search': 'Search',
  'designSystem.showPassword': 'Show password',
  'designSystem.spread': 'Spread {{spread}}',
  'designSystem.swipeArea': 'Swipe to Confirm Area',
  'designSystem.takePhoto': 'Take photo',
});
