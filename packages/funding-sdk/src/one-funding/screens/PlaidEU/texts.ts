/*
 * Holds the English wording of the European bank payment screens and merges in the texts of the
 * shared selection code, so one useTranslation serves both. The confirmation screen builds the
 * keys NotApproved and Unavailable from its problem state, so those names must match.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { selectionTexts } from '../../data/selection/texts';

export const { useTranslation } = defineTexts(
  {
    'OneFunding.PlaidEU.Banks.Title': 'Choose your bank',
    'OneFunding.PlaidEU.Banks.Search': 'Search banks',
    'OneFunding.PlaidEU.Banks.UsedBefore': 'Used before',
    'OneFunding.PlaidEU.Banks.Empty': 'We can’t find that bank',
    'OneFunding.PlaidEU.Banks.NotLoaded': 'We couldn’t load the banks.',
    'OneFunding.PlaidEU.Consent': 'Next, Plaid takes you to your bank to approve this payment.',
    'OneFunding.PlaidEU.NotApproved':
      'This payment wasn’t approved, so nothing has left your bank account. Try again, or choose another bank.',
    'OneFunding.PlaidEU.Unavailable':
      'Plaid isn’t available in this version of the app. Choose another method.',
  },
  selectionTexts,
);
