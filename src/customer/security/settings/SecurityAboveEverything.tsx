/*
 * Shows the security information page, with a title, text and button for each of four topics. The
 * namespace import keeps the package's component apart from the one of the same name here.
 */
import * as security from '@frontend/security-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

export function SecurityAboveEverything() {
  const { t } = useTranslation();
  // Builds the three keys of a topic: VIDEO gives VIDEO_TITLE, VIDEO_TEXT and VIDEO_BUTTON_TEXT
  // under the shared prefix.
  const item = (name: 'SUPPORT' | 'VIDEO' | 'VORLAN' | 'LABS') => ({
    title: t(`SECURITY_ABOVE_EVERYTHING.${name}_TITLE`),
    text: t(`SECURITY_ABOVE_EVERYTHING.${name}_TEXT`),
    buttonText: t(`SECURITY_ABOVE_EVERYTHING.${name}_BUTTON_TEXT`),
  });
  return (
    <security.SecurityAboveEverything
      onBack={useRootNavigation().goBack}
      translations={{
        title: t('SECURITY_ABOVE_EVERYTHING.TITLE'),
        supportArticles: item('SUPPORT'),
        videoGuides: item('VIDEO'),
        securityAtVorlan: item('VORLAN'),
        vorlanSecurityLabs: item('LABS'),
      }}
    />
  );
}
