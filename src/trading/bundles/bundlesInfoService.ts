/*
 * Opens the help article about bundles through the support service, which the constructor takes as
 * any object with a fitting `openArticle`.
 */
import { openSupportService } from '@frontend/linking';

const SUPPORT_LINKS = { BUNDLES_FAQ: 'bundles-faq' } as const;

export class BundlesInfoService {
  constructor(private readonly openSupport: Pick<typeof openSupportService, 'openArticle'>) {}

  async openBundlesFAQ(): Promise<void> {
    await this.openSupport.openArticle(SUPPORT_LINKS.BUNDLES_FAQ);
  }
}

export const bundlesInfoService = new BundlesInfoService(openSupportService);
