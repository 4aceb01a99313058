/*
 * Defines the texts of the security settings' own screens and gives out the hook that reads them.
 * The texts of the methods and of the shared two-factor package go into the same call, so a screen
 * needs just one hook for all three sets.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { tfaTexts } from '@frontend/security-mobile';
import { methodTexts } from './methods/texts';

/**
 * The tests find screens and buttons by these very words, typographic apostrophes included, so a
 * new wording has to be carried over there. For a password change without a clear answer, the
 * short line stands under `FAILED_DESCRIPTION` and the longer advice under `FAILED`. That advice
 * leaves the result open, because the backend may have saved the password before its answer was
 * lost. The lock's title also exists in the step-up's texts for the info sheet, so change both
 * together. Only the hook is taken here, as none of the texts listed below holds a tag to fill.
 */
export const { useTranslation } = defineTexts(
  {
    'CHANGE_PASSWORD.CURRENT_PASSWORD_LABEL': 'Current password',
    'CHANGE_PASSWORD.CURRENT_PASSWORD_MISSING': 'Enter your current password.',
    'CHANGE_PASSWORD.ERRORS.FAILED':
      'Try again in a few minutes. If your current password is then refused, the new one was saved.',
    'CHANGE_PASSWORD.ERRORS.FAILED_DESCRIPTION': 'We couldn’t confirm the change',
    'CHANGE_PASSWORD.ERRORS.INVALID_CURRENT_PASSWORD': 'That isn’t your current password.',
    'CHANGE_PASSWORD.ERRORS.SAME_AS_CURRENT': 'That is your current password. Choose another one.',
    'CHANGE_PASSWORD.ERRORS.WEAK_PASSWORD':
      'This password is too easy to guess. Choose a stronger one.',
    'CHANGE_PASSWORD.LEARN_MORE': 'Learn more',
    'CHANGE_PASSWORD.SUBMIT': 'Save password',
    'CHANGE_PASSWORD.SUCCESS': 'Password changed',
    'CHANGE_PASSWORD.TEXT': 'Saving it signs you out on your other devices.',
    'CHANGE_PASSWORD.TITLE': 'Change your password',
    'SECURITY_ABOVE_EVERYTHING.LABS_BUTTON_TEXT': 'Visit the labs',
    'SECURITY_ABOVE_EVERYTHING.LABS_TEXT': 'Our researchers find weaknesses before others do.',
    'SECURITY_ABOVE_EVERYTHING.LABS_TITLE': 'Vorlan Security Labs',
    'SECURITY_ABOVE_EVERYTHING.SUPPORT_BUTTON_TEXT': 'Read the articles',
    'SECURITY_ABOVE_EVERYTHING.SUPPORT_TEXT':
      'Step by step through every setting that guards your account.',
    'SECURITY_ABOVE_EVERYTHING.SUPPORT_TITLE': 'Support articles',
    'SECURITY_ABOVE_EVERYTHING.TITLE': 'How we keep you safe',
    'SECURITY_ABOVE_EVERYTHING.VIDEO_BUTTON_TEXT': 'Watch the guides',
    'SECURITY_ABOVE_EVERYTHING.VIDEO_TEXT':
      'Short films on passwords, second factors and the tricks of scammers.',
    'SECURITY_ABOVE_EVERYTHING.VIDEO_TITLE': 'Video guides',
    'SECURITY_ABOVE_EVERYTHING.VORLAN_BUTTON_TEXT': 'See how',
    'SECURITY_ABOVE_EVERYTHING.VORLAN_TEXT': 'How we look after your money and your data.',
    'SECURITY_ABOVE_EVERYTHING.VORLAN_TITLE': 'Security at Vorlan',
    'SECURITY_SETTINGS.BADGE.ENABLED': 'On',
    'SECURITY_SETTINGS.BADGE.RECOMMENDED': 'Recommended',
    'SECURITY_SETTINGS.DEVICES': 'Approved devices',
    'SECURITY_SETTINGS.EMAIL': 'E-mail address',
    'SECURITY_SETTINGS.EXTRA_SECTION': 'Extra protection',
    'SECURITY_SETTINGS.LOCK.BUTTON_TEXT': 'Why?',
    'SECURITY_SETTINGS.LOCK.TEXT': 'You can look, but nothing here can be changed.',
    'SECURITY_SETTINGS.LOCK.TITLE': 'Your settings are locked',
    'SECURITY_SETTINGS.PROMOTION.BUTTON_TEXT': 'Set up',
    'SECURITY_SETTINGS.PROMOTION.TEXT':
      'A password alone can be stolen. Add a second way to prove it’s you.',
    'SECURITY_SETTINGS.PROMOTION.TITLE': 'Protect your account',
    'SECURITY_SETTINGS.SIGN_IN_SECTION': 'Sign-in details',
    'SECURITY_SETTINGS.TFA_SECTION': 'Two-factor sign-in',
    'SECURITY_SETTINGS.TITLE': 'Security',
  },
  methodTexts,
  tfaTexts,
);
