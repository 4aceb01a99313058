/*
 * Declares the English titles and descriptions of the borrow, card and pay entry points and
 * exports a useTranslation hook bound to them. The tables in ../lang repeat these keys in German
 * and French, so a key or a {{placeholder}} renamed here has to be renamed there as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'HOME.ENTRY_POINTS.BORROW.TITLE': 'Borrow',
  'HOME.ENTRY_POINTS.BORROW.DESCRIPTION': 'Get a loan without selling your crypto.',
  'HOME.ENTRY_POINTS.CARD_HUB.TITLE': 'Your card',
  'HOME.ENTRY_POINTS.CARD_HUB.DESCRIPTION': 'See your spending and manage the card.',
  'HOME.ENTRY_POINTS.CARD_ONBOARDING.TITLE': 'Get the {{APP_TITLE}} card',
  'HOME.ENTRY_POINTS.CARD_ONBOARDING.DESCRIPTION': 'Spend your balance anywhere.',
  'HOME.ENTRY_POINTS.PAY.TITLE': 'Pay friends with Bixo',
  'HOME.ENTRY_POINTS.PAY.DESCRIPTION': 'Send and request money in our pay app.',
});
