import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t } = defineTexts({
  'LOCAL_PLAID.BODY':
    'This stands in for Plaid, where you would sign in to your bank or confirm who you are. Choose how it ends.',
  'LOCAL_PLAID.FAIL': 'Fail',
  'LOCAL_PLAID.LEAVE': 'Leave',
  'LOCAL_PLAID.PASS': 'Succeed',
  'LOCAL_PLAID.TITLE': 'Plaid',
});
