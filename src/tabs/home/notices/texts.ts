/*
 * Holds the English texts of the notices by key and gives out the useTranslation hook with which
 * the components beside it look them up. They ask for literal keys, so a key that is renamed here
 * has to be renamed in the component too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EEA_REGULATORY_DISCLAIMER.TEXT':
    'Tokenized stocks are financial instruments, not crypto-assets, and carry no shareholder rights. Their value can fall as well as rise, and you may lose all that you invest.',
  'EEA_REGULATORY_NOTIFICATION.TEXT':
    'They are financial instruments, so other rules and protections apply than to crypto-assets.',
  'EEA_REGULATORY_NOTIFICATION.TITLE': 'About tokenized stocks',
  'HOME.LOSS_PROTECTION_COMPLETED.TEXT': 'Anything we owed you for it is in your balance.',
  'HOME.LOSS_PROTECTION_COMPLETED.TITLE': 'Your protected trade is settled',
  'NEXT_BEST_ACTIONS.LOCATION_NOT_SERVED.BODY':
    'You can’t trade or deposit from where you live. Read what that means for your account.',
  'NEXT_BEST_ACTIONS.LOCATION_NOT_SERVED.BUTTON': 'Learn more',
  'NEXT_BEST_ACTIONS.LOCATION_NOT_SERVED.TITLE': 'We don’t serve your location',
});
