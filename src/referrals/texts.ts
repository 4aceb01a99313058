import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const referralTexts = defineTexts({
  'REFERRALS.INVITE_MESSAGE': 'Join me on {{APP_TITLE}} with my code {{code}}: {{referralLink}}',
});

export const { t } = referralTexts;
