/*
 * Texts shared by the two Lightning deposit screens, the one that takes the amount and the one
 * that shows the request. They are defined together with `depositTexts`.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { depositTexts } from '../deposits';

/**
 * `{{amount}}` arrives with its unit already in it. The `Expired` texts take the place of the QR
 * code once the request's time is up.
 */
export const { useTranslation } = defineTexts(
  {
    'OneFunding.LightningDeposit.Create': 'Create request',
    'OneFunding.LightningDeposit.CreateFailed': 'We couldn’t create your request. Try again.',
    'OneFunding.LightningDeposit.Minimum': 'The minimum is {{amount}}',
    'OneFunding.LightningDeposit.Maximum': 'The maximum is {{amount}}',
    'OneFunding.LightningDeposit.Hint': 'Scan it with a Lightning wallet. It can be paid once.',
    'OneFunding.LightningDeposit.Request': 'Request',
    'OneFunding.LightningDeposit.ExpiresIn': 'Expires in',
    'OneFunding.LightningDeposit.Copy': 'Copy request',
    'OneFunding.LightningDeposit.Expired.Title': 'This request has expired',
    'OneFunding.LightningDeposit.Expired.Text': 'It can’t be paid any more.',
    'OneFunding.LightningDeposit.Expired.Renew': 'Create a new request',
  },
  depositTexts,
);
