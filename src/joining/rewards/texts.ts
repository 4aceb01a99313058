/*
 * Holds the English texts about deposit matches: a reward at risk, a reward taken back and the
 * membership upsell.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Trans is there for the texts with a <Color> tag, which a component has to render; useTranslation
 * serves the plain ones. The grace period has two bodies, one for money and one for stocks, and
 * both need promotion and date filled in.
 */
export const { Trans, useTranslation } = defineTexts({
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Your net deposits stayed below what “{{promotion}}” requires while its reward was still on hold.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Reward taken back',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Deposit',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Your net deposits have fallen below what “{{promotion}}” requires. Add the money back by {{date}} to keep your reward.',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY.STOCKS':
    'The stocks you hold here have fallen below what “{{promotion}}” requires. Move stocks here by {{date}} to keep your reward.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Your reward is at risk',
  'DEPOSIT_MATCH.GRACE_PERIOD.TRANSFER': 'Transfer stocks',
  'DEPOSIT_MATCH.NAME': 'Deposit match',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_ACTIVE':
    'Your {{APP_TITLE}}+ membership adds <Color>{{percentage}}</Color> to your match',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_INACTIVE':
    'Get a <Color>{{percentage}}</Color> match with {{APP_TITLE}}+',
});
