import { getContentSettings } from '@frontend/content-sdk';
import { isConsumer, isPay, isPro } from '@frontend/design-system-core';
import { type AppKey, AppSchemes } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { Linking } from 'react-native';

function getOwnApp(): AppKey | undefined {
  if (isPro) return 'vorlan-pro';
  if (isPay) return 'vorlan-pay';
  return isConsumer ? 'vorlan-consumer' : undefined;
}

/** The maker's apps share these screens, and a link of one must not lead into another. */
export function isDeeplinkWithinCurrentApp(link: string): boolean {
  const app = getOwnApp();
  return app !== undefined && link.startsWith(AppSchemes[app].urlScheme);
}

/** Says whether the link was opened; the app's own handling of links takes it from there. */
export async function openRewardsDeeplink(link: string): Promise<boolean> {
  const logger = getLogger('useOpenDeeplink');
  try {
    if (isDeeplinkWithinCurrentApp(link) && (await Linking.canOpenURL(link))) {
      // In a browser, the system would know nothing of the app's scheme.
      await getContentSettings().openLink(link);
      return true;
    }
    logger.error('Cannot open the rewards deeplink', { extra: { link } });
  } catch (error) {
    logger.error('Failed to open rewards deeplink', { error, extra: { link, error } });
  }
  return false;
}
