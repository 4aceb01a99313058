/*
 * Holds the card form's texts. The frame's title is read through `useTranslation`, while
 * `getFormLabels` gathers the other six for the form's address.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

const cardFormTexts = defineTexts({
  'ADD_CARD.IFRAME.CREDIT_CARD_NUMBER_LABEL': 'Card number',
  'ADD_CARD.IFRAME.CREDIT_CARD_NUMBER_PLACEHOLDER': '1234 1234 1234 1234',
  'ADD_CARD.IFRAME.EXPIRATION_DATE_LABEL': 'Expiry date',
  'ADD_CARD.IFRAME.EXPIRATION_DATE_PLACEHOLDER': 'MM / YY',
  'ADD_CARD.IFRAME.CVV_LABEL': 'Security code',
  'ADD_CARD.IFRAME.CVV_PLACEHOLDER': 'CVV',
  'ADD_CARD.IFRAME.TITLE': 'Card details',
});

export const { useTranslation } = cardFormTexts;

/**
 * Takes `t` instead of calling the hook, so it can run in a state initialiser, where hooks aren't
 * allowed. The property names travel to the form as JSON keys.
 */
export const getFormLabels = (t: typeof cardFormTexts.t) => ({
  creditCardNumberLabel: t('ADD_CARD.IFRAME.CREDIT_CARD_NUMBER_LABEL'),
  creditCardNumberPlaceholder: t('ADD_CARD.IFRAME.CREDIT_CARD_NUMBER_PLACEHOLDER'),
  expirationDateLabel: t('ADD_CARD.IFRAME.EXPIRATION_DATE_LABEL'),
  expirationDatePlaceholder: t('ADD_CARD.IFRAME.EXPIRATION_DATE_PLACEHOLDER'),
  cvvLabel: t('ADD_CARD.IFRAME.CVV_LABEL'),
  cvvPlaceholder: t('ADD_CARD.IFRAME.CVV_PLACEHOLDER'),
});
export type CardFormLabels = ReturnType<typeof getFormLabels>;
