/*
 * Holds the wording of the payout sheet, with the shared props texts as second argument. The sheet
 * uses the hook while rendering and the plain function for its toast after going back.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { propsTexts } from '../texts';

export const { t, useTranslation } = defineTexts(
  {
    'PROPS.PAYOUT.BODY':
      'It goes to your USD balance at once. What your open positions have gained stays in the account.',
    'PROPS.PAYOUT.CONFIRM': 'Take out {{amount}}',
    'PROPS.PAYOUT.DONE': '{{amount}} is in your balance.',
    'PROPS.PAYOUT.NOTHING.BODY': 'Sell a position at a profit, and your part of it waits here.',
    'PROPS.PAYOUT.NOTHING.TITLE': 'Nothing to take out',
    'PROPS.PAYOUT.PART': 'Your part',
    'PROPS.PAYOUT.PROFIT': 'Profit of the account',
  },
  propsTexts,
);
