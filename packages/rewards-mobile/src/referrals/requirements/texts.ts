/*
 * Holds the wording of the requirement lines and gives out the hook through which the neighbouring
 * components read it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces must match the variables the callers pass, such as tradeValue or times.
 * Some keys are put together at the place of use: a target platform of pro is appended to
 * refereeScreen.requirements.platform, and .title.pay to the createAccount key, so a search for
 * the full key will not find them. The title for unknown steps also serves useConditionText.
 */
export const { useTranslation } = defineTexts({
  'refereeScreen.conditions.buyCrypto.body': 'Trade for {{tradeValue}}',
  'refereeScreen.conditions.buyCrypto.body.empty': 'Any amount counts',
  'refereeScreen.conditions.buyCrypto.title': 'Trade crypto',
  'refereeScreen.conditions.deposit.body': 'Add {{depositValue}} or more',
  'refereeScreen.conditions.deposit.title': 'Make a deposit',
  'refereeScreen.conditions.tradeFutures.body': 'Trade futures for {{tradeValue}}',
  'refereeScreen.conditions.tradeFutures.body.empty': 'Any amount counts',
  'refereeScreen.conditions.tradeFutures.title': 'Trade futures',
  'refereeScreen.conditions.unknown.title': 'A step for the newest version of the app',
  'refereeScreen.requirements.bullets.bixoTransfer.body': 'Send money {{times}} times',
  'refereeScreen.requirements.bullets.bixoTransfer.title': 'Send money with Pay',
  'refereeScreen.requirements.bullets.createAccount': 'Verify your account',
  'refereeScreen.requirements.bullets.createAccount.body.pay': 'It takes a few minutes',
  'refereeScreen.requirements.bullets.createAccount.title.pay': 'Create your account',
  'refereeScreen.requirements.bullets.tradeEquity.experiment.revamp':
    'Trade stocks for {{tradeValue}}',
  'refereeScreen.requirements.platform.consumer': 'In the Vorlan app',
  'refereeScreen.requirements.platform.pay': 'In the Pay app',
  'refereeScreen.requirements.platform.pro': 'In the Pro app',
  'refereeScreen.requirements.progress': '{{reached}} of {{amount}}',
  'refereeScreen.requirements.title': 'What to do',
});
