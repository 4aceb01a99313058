import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t } = defineTexts({
  'LOCAL_IDENTITY_CHECK.BODY':
    'This stands in for the identity service, which would ask for a document and a selfie. Choose how it ends.',
  'LOCAL_IDENTITY_CHECK.FAIL': 'Fail the check',
  'LOCAL_IDENTITY_CHECK.LEAVE': 'Leave',
  'LOCAL_IDENTITY_CHECK.PASS': 'Pass the check',
  'LOCAL_IDENTITY_CHECK.TITLE': 'Identity check',
});
