/*
 * Holds the English texts for the bank transfer instructions, the bank details and the activation
 * of a method, and exports the useTranslation hook that goes with them. The shared deposit texts
 * are passed in too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { depositTexts } from '../deposits';

/**
 * The activation screen builds its Title and Text keys from the stage, so due, running, pending
 * and rejected each need both. The active stage has none, because that screen shows its loading
 * state then. The placeholders {{asset}} and {{method}} are filled by the screens, and a renamed
 * placeholder must be renamed in the calls too.
 */
export const { useTranslation } = defineTexts(
  {
    'OneFunding.FiatDeposit.Limits': 'See your limits',
    'OneFunding.FiatDeposit.ReferenceNeeded':
      'Give the reference with your transfer, so that we know the money is yours.',
    'OneFunding.FiatDeposit.Instructions.OwnName.Title': 'Send from your own account',
    'OneFunding.FiatDeposit.Instructions.OwnName.Text':
      'The name on your bank account has to match your name with us. Other transfers are returned.',
    'OneFunding.FiatDeposit.Instructions.Currency.Title': 'Send {{asset}} by {{method}}',
    'OneFunding.FiatDeposit.Instructions.Currency.Text':
      'Copy the details on the next screen into your bank’s app.',
    'OneFunding.FiatDeposit.Instructions.Time.Text':
      'That is how long it usually takes. We’ll tell you when the money has arrived.',
    'OneFunding.Activation.due.Title': 'Set up {{method}}',
    'OneFunding.Activation.due.Text':
      'We’ll open a {{asset}} account in your name to receive your transfers. You only do this once.',
    'OneFunding.Activation.running.Title': 'Opening your account',
    'OneFunding.Activation.running.Text': 'This usually takes less than a minute.',
    'OneFunding.Activation.pending.Title': 'Your account isn’t ready yet',
    'OneFunding.Activation.pending.Text':
      'It’s taking longer than usual. You can leave, and come back later.',
    'OneFunding.Activation.rejected.Title': 'This account can’t be opened',
    'OneFunding.Activation.rejected.Text': 'Choose another way to deposit {{asset}}.',
    'OneFunding.Activation.Activate': 'Activate',
    'OneFunding.Activation.CheckAgain': 'Check again',
    'OneFunding.Activation.Failed': 'We couldn’t activate this method. Try again.',
  },
  depositTexts,
);
