/*
 * Holds the English wording of the futures introduction and of the terms that follow it, and hands
 * out t, useTranslation and Trans bound to these keys. CarouselDots takes its page label from
 * here.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A placeholder in double braces is filled by the caller under the same name. CarouselDots passes
 * page and pages as strings and counts from one, so the dot with index 2 of four is labelled Page
 * 3 of 4. The terms tag in FUTURES.TERMS.AGREEMENT is a slot that Trans fills with a component of
 * that name, so a new wording has to keep the tag and its spelling.
 */
export const { t, useTranslation, Trans } = defineTexts({
  'FUTURES.INTRO.TITLE': 'Futures',
  'FUTURES.INTRO.PAGE': 'Page {{page}} of {{pages}}',
  'FUTURES.INTRO.NEXT': 'Next',
  'FUTURES.INTRO.CHOOSE': 'Choose a contract',
  'FUTURES.INTRO.DIRECTION.TITLE': 'Up or down',
  'FUTURES.INTRO.DIRECTION.BODY':
    'A long position gains when the price rises, a short one when it falls. You never own the asset itself.',
  'FUTURES.INTRO.LEVERAGE.TITLE': 'More than you put in',
  'FUTURES.INTRO.LEVERAGE.BODY':
    'Leverage makes a position larger than your money. With 10×, a move of 1% changes your stake by 10%, for better or worse.',
  'FUTURES.INTRO.LIMITS.TITLE': 'Limits from the start',
  'FUTURES.INTRO.LIMITS.BODY':
    'Each position has a stop-loss, which closes it before the whole stake is gone. When prices jump, you can still lose more than the limit says.',
  'FUTURES.INTRO.COSTS.TITLE': 'What it costs',
  'FUTURES.INTRO.COSTS.BODY':
    'You pay a fee to open and to close. While the position is open, funding is paid or received every hour.',

  'FUTURES.TERMS.TITLE': 'Before you begin',
  'FUTURES.TERMS.BODY':
    'Futures are complex and carry a high risk. Most people who trade with leverage lose money. Only use money that you can afford to lose.',
  'FUTURES.TERMS.POINT.LOSS': 'You can lose your whole stake within minutes.',
  'FUTURES.TERMS.POINT.ACCOUNT':
    'We open a futures account for you, which holds the stakes of your open positions.',
  'FUTURES.TERMS.POINT.BALANCE': 'What a position returns goes back to your balance.',
  'FUTURES.TERMS.AGREEMENT':
    'By continuing, you accept the <terms>terms for futures trading</terms>.',
  'FUTURES.TERMS.ACCEPT': 'Accept and continue',
  'FUTURES.TERMS.RESTRICTED.TITLE': 'Futures aren’t available to you',
  'FUTURES.TERMS.RESTRICTED.BODY':
    'Your account can’t trade futures at the moment. Nothing else has changed.',
  'FUTURES.TERMS.FAILED': 'We couldn’t open your futures account. Nothing was charged.',
});
