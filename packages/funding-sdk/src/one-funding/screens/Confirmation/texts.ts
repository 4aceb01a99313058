import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.Confirmation.Title.deposit': 'Review deposit',
  'OneFunding.Confirmation.Title.withdraw': 'Review withdrawal',
  'OneFunding.Confirmation.Button.deposit': 'Confirm deposit',
  'OneFunding.Confirmation.Button.withdraw': 'Confirm withdrawal',
  'OneFunding.Confirmation.Checking': 'Checking whether it went through…',
  'OneFunding.Confirmation.FeeNotLoaded': 'We couldn’t load the fee. Nothing has been sent.',
  'OneFunding.Confirmation.NotAsked':
    'We couldn’t check your security settings. Nothing has been sent: try again.',
  'OneFunding.Confirmation.Ended.succeeded': 'Your transfer has been submitted',
  'OneFunding.Confirmation.Ended.failed': 'Your transfer didn’t go through',
  'OneFunding.Confirmation.Ended.unknown':
    'We can’t tell yet whether your transfer went through. Check your history.',
});
