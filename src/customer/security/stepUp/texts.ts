/*
 * Defines the step-up's texts. Besides the hook it gives out `Trans`, because the lock's text has
 * a link inside the sentence that a plain string couldn't render.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { tfaTexts } from '@frontend/security-mobile';

export const { useTranslation, Trans } = defineTexts(
  {
    'INFO_PANEL.GLOBAL_SECURITY_LOCK.BUTTON_TEXT': 'Got it',
    'INFO_PANEL.GLOBAL_SECURITY_LOCK.TEXT':
      'The global settings lock is on. It keeps anyone, you included, from changing your account’s details and security. <Link>Learn how to turn it off</Link>.',
    'INFO_PANEL.GLOBAL_SECURITY_LOCK.TITLE': 'Your settings are locked',
  },
  tfaTexts,
);
