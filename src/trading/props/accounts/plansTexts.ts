/*
 * Holds the wording of the plans sheet, on top of the shared props texts. The names in double
 * braces must match the values the sheet passes, such as price for the pay button.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { propsTexts } from '../texts';

export const { t, useTranslation } = defineTexts(
  {
    'PROPS.PLANS.BALANCE': '{{balance}} account',
    'PROPS.PLANS.BODY':
      'The price is paid once, from your US dollars. You can’t lose more than it.',
    'PROPS.PLANS.DAILY_LOSS': 'Daily loss limit',
    'PROPS.PLANS.DONE': 'Your challenge has begun.',
    'PROPS.PLANS.LEVERAGE': 'Leverage',
    'PROPS.PLANS.NO_MONEY':
      'You don’t have enough US dollars for this. New deposits can be on hold for a few days.',
    'PROPS.PLANS.PAY': 'Pay {{price}}',
    'PROPS.PLANS.TITLE': 'Choose a challenge',
    'PROPS.PLANS.UP_TO': 'Up to {{leverage}}×',
  },
  propsTexts,
);
