/*
 * Holds the wording of the Interac deposit, for the confirmation and for the wait that follows it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The embed screen builds its keys from the stage, so 'waiting' and 'failed' each need a Title, a
 * Text and a Button.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.Interac.Next': 'Next, you approve our request for this amount at your bank.',
  'OneFunding.Interac.NotOpened': 'We couldn’t open Interac. Allow pop-ups, and try again.',
  'OneFunding.Interac.waiting.Title': 'Approve the request at your bank',
  'OneFunding.Interac.waiting.Text':
    'Your deposit arrives as soon as you have. If you don’t, the request expires and nothing is taken.',
  'OneFunding.Interac.waiting.Button': 'Continue with Interac',
  'OneFunding.Interac.failed.Title': 'The request wasn’t approved',
  'OneFunding.Interac.failed.Text':
    'It was declined or has expired. Nothing has left your bank account.',
  'OneFunding.Interac.failed.Button': 'Done',
});
