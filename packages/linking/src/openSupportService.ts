import { lazyService, moduleManager } from '@frontend/app-core';

export interface SupportArticleOptions {
  hideContactUsButton?: boolean;
}

/** Opens help content; the app hands its implementation to the linking module at start. */
export abstract class OpenSupportService {
  /** `article` is an id or a slug. */
  abstract openArticle(
    article: string,
    anchor?: string,
    options?: SupportArticleOptions,
  ): Promise<void>;
  abstract openSupport(): Promise<void>;
  abstract openLegal(page?: string): Promise<void>;
  abstract openLegalTarsel(isGerman: boolean): Promise<void>;
  abstract openForm(): Promise<void>;
  abstract openAllForms(): Promise<void>;
  abstract openAppSupportLanding(landing?: string): Promise<void>;
}

export const linkingModuleConfig = moduleManager.defineModule(
  'linking',
  (settings?: { openSupport?: OpenSupportService }) => ({ openSupport: settings?.openSupport }),
);

export const openSupportService = lazyService(
  () => linkingModuleConfig('openSupport'),
  OpenSupportService,
);
