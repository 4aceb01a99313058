import { type AppKey, AppSchemes, openStore, openUrlIfPossible } from '@frontend/linking';
import { canOpenLink } from './canOpenLink';

/** Opens a link in another of the maker's apps, or its store listing where it is not installed. */
export async function openMakerApp(app: AppKey, link = AppSchemes[app].urlScheme): Promise<void> {
  if (await canOpenLink(link)) await openUrlIfPossible(link);
  else await openStore(app);
}

export const PRO_SCHEME = AppSchemes['vorlan-pro'].urlScheme;

export const openPro = (link: string) => openMakerApp('vorlan-pro', link);
export const openTovik = () => openMakerApp('tovik');
