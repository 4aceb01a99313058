/*
 * Holds the English texts of the disclaimers and of the certification screen, and gives the
 * useTranslation and Trans that the components beside it read them with. Some keys are put
 * together while running, so a search for the whole key does not find where it is used.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The tags in a text are filled from the components given to Trans under the same name: <terms>,
 * <TermsOfService> and <Link> by word, <0> to <2> by number. A renamed tag needs the same change
 * in the component that fills it. The last part of a timing key is in small letters because it is
 * the order type itself: 'recurring', 'custom' or 'queued', with '_sl' or '_tp' added for a stop
 * or a target.
 */
export const { useTranslation, Trans } = defineTexts({
  'PTL.CONFIRM.ACH_PLAID_DISCLAIMER.INSTANT':
    'You allow us to debit your bank account once for this amount, under our <TermsOfService>terms of service</TermsOfService>.',
  'PTL.CONFIRM.ACH_PLAID_DISCLAIMER.RECURRING':
    'You allow us to debit your bank account for each of these buys until you cancel, under our <TermsOfService>terms of service</TermsOfService>.',
  'PTL.CONFIRM.DISCLAIMER.TERMS': 'By going on you accept our <terms>terms of service</terms>.',
  'PTL.CONFIRM.DISCLAIMER.recurring':
    'Each buy is made at the price of its day. You can cancel at any time.',
  'PTL.CONFIRM.DISCLAIMER.custom':
    'Your order runs once the price reaches your target. No money is set aside until then.',
  'PTL.CONFIRM.DISCLAIMER.custom_sl':
    'We sell if the price falls to your stop. In a fast market you may get less.',
  'PTL.CONFIRM.DISCLAIMER.custom_tp': 'We sell once the price rises to your target.',
  'PTL.CONFIRM.DISCLAIMER.queued':
    'This can’t be traded right now. Your order waits until trading resumes, and you can cancel it until then.',
  'PTL.CONFIRM.DISCLAIMER.TOKENIZED':
    'A tokenized stock follows the price of a share, and gives none of a shareholder’s rights.',
  'AUTOEARN.FORCED_ENROLLMENT.EU_MUVT_REGULATORY_NOTICE':
    'Rewards are not a regulated service in your country, and no deposit guarantee covers them.',
  'AUTOEARN.FORCED_ENROLLMENT.TERMS_AND_CONDITIONS':
    '<0>What you buy earns rewards by itself, under our</0> <1>terms</1> and the <2>rules for rewards</2>.',
  'AUTOEARN.FORCED_ENROLLMENT.STAKING_DISCLAIMER':
    'Staking has risks, and rewards are not guaranteed.',
  'EARN.DISCLOSURES.CA.AUTO_EARN_STAKING_DISCLAIMER':
    'Eligible assets are staked for you. Staking has risks, and rewards are not guaranteed. <0>Learn more</0>',
  'TARGET_PRICE_DISCLAIMER.UPDATED_HEADING': 'About your target price',
  'TARGET_PRICE_DISCLAIMER.UPDATED_DESCRIPTION':
    'Your order is placed when the market reaches your target. The price that you get includes a spread, and may differ a little from it.',
  'INFO_PANEL.SPREAD_CA_MORE_INFO_DISCLAIMER':
    'Our <Link>terms of service</Link> say more about spreads.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.TITLE': 'Are you a permitted client?',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.BODY':
    'Canadian rules limit how much of some crypto assets you can buy in a year, unless you are one. Most people are not.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.PERMITTED': 'I am a permitted client',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.CONFIRM_ERROR': 'Tick the box if this is true of you.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.CERTIFY': 'Certify',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.DECLINE': 'I am not one',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.ERROR': 'Your answer couldn’t be saved. Try again.',
});
