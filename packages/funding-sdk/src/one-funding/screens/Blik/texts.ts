import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.Blik.CodeEntry.Title': 'BLIK code',
  'OneFunding.Blik.CodeEntry.Text':
    'Create a BLIK code in your bank’s app, and enter it here. It’s good for two minutes.',
  'OneFunding.Blik.CodeEntry.Continue': 'Continue',
  'OneFunding.Blik.Confirmation.NewCode': 'Enter a new code',
  'OneFunding.Blik.Confirmation.Next':
    'Next, you approve the payment in your bank’s app. Nothing is taken before that.',
  'OneFunding.Blik.NotOpened': 'We couldn’t open your bank. Allow pop-ups, and try again.',
  'OneFunding.Blik.waiting.Title': 'Approve the payment in your bank’s app',
  'OneFunding.Blik.waiting.Text':
    'Your deposit arrives as soon as you have. If you don’t, nothing is taken.',
  'OneFunding.Blik.waiting.Button': 'Open my bank',
  'OneFunding.Blik.failed.Title': 'The payment wasn’t approved',
  'OneFunding.Blik.failed.Text':
    'It was declined or has expired. Nothing has left your bank account.',
  'OneFunding.Blik.failed.Button': 'Done',
});
