/*
 * Holds the English texts of the three Etana screens and exports the useTranslation hook that they
 * share. The deposit texts are passed in as well, next to the Etana ones.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { depositTexts } from '../deposits';

/**
 * Some keys are put together at run time, so a search for the full key finds no use.
 * RiskCheck.due, .running and .pending come from the activation stage, and Custody.approved,
 * .refused, .left and .blocked from how the visit to Etana ended. A new stage or ending needs its
 * text here under exactly that name, in the same lower case.
 */
export const { useTranslation } = defineTexts(
  {
    'OneFunding.Etana.RiskCheck.due.Title': 'First, a check by Etana',
    'OneFunding.Etana.RiskCheck.due.Text':
      'Etana holds the account that receives your transfers. It assesses your profile before it opens one. You only do this once.',
    'OneFunding.Etana.RiskCheck.running.Title': 'Etana is checking your profile',
    'OneFunding.Etana.RiskCheck.running.Text': 'This usually takes less than a minute.',
    'OneFunding.Etana.RiskCheck.pending.Title': 'Etana hasn’t finished yet',
    'OneFunding.Etana.RiskCheck.pending.Text':
      'It’s taking longer than usual. You can leave, and come back later.',
    'OneFunding.Etana.RiskCheck.Start': 'Share my profile with Etana',
    'OneFunding.Etana.RiskCheck.CheckAgain': 'Check again',
    'OneFunding.Etana.RiskCheck.Failed': 'We couldn’t reach Etana. Try again.',
    'OneFunding.Etana.Unavailable.Title': 'Etana Connect isn’t available to you',
    'OneFunding.Etana.Unavailable.Text':
      'Etana couldn’t open an account after its assessment. You can still deposit {{asset}} in other ways.',
    'OneFunding.Etana.Unavailable.OtherMethod': 'Choose another method',
    'OneFunding.Etana.Custody.Text':
      'At Etana, choose how much to release to us. We’ll tell you when it has arrived.',
    'OneFunding.Etana.Custody.Reference': 'Your reference',
    'OneFunding.Etana.Custody.Continue': 'Continue to Etana',
    'OneFunding.Etana.Custody.approved': 'Etana is sending your funds.',
    'OneFunding.Etana.Custody.refused': 'Nothing was released. Your funds are still at Etana.',
    'OneFunding.Etana.Custody.left':
      'You closed Etana. If you did release funds, they’ll show up here.',
    'OneFunding.Etana.Custody.blocked': 'We couldn’t open Etana. Allow pop-ups, and try again.',
  },
  depositTexts,
);
