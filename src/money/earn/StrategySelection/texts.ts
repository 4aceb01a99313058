/*
 * Holds the texts of the strategy selection and its info sheet, and makes the useTranslation hook
 * that they share. The vault texts are included because the info sheet passes this same t to the
 * helpers that name and describe a vault.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { hybridVaultTexts } from '../../../trading/transactions';

export const { useTranslation } = defineTexts(
  {
    'EARN.SELECT_STRATEGY.TITLE': 'How should your {{asset}} earn?',
    'EARN.SELECT_STRATEGY.WITHDRAWAL_TITLE': 'Where do you want to withdraw {{asset}} from?',
    'EARN.SELECT_STRATEGY.CONTINUE': 'Continue',
    'EARN.SELECT_STRATEGY.NONE': 'There is nothing to choose from now.',
    'EARN.SELECT_STRATEGY.ABOUT': 'About {{strategy}}',

    'EARN.HYBRID_STRATEGY_INFO_SHEET.RUN_BY': 'Run by',
    'EARN.HYBRID_STRATEGY_INFO_SHEET.RATE': 'Rate',
    'EARN.HYBRID_STRATEGY_INFO_SHEET.WAIT': 'Time to withdraw',
    'EARN.HYBRID_STRATEGY_INFO_SHEET.RISK':
      'You can lose all that you put in, and no deposit insurance covers it.',
  },
  hybridVaultTexts,
);
