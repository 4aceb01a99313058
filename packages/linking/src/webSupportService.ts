import { PUBLIC_WEB_HOST, SUPPORT_HOST } from './addresses';
import { directOpenInAppBrowser } from './openInAppBrowser';
import type { OpenSupportService } from './openSupportService';

async function open(url: string): Promise<void> {
  await directOpenInAppBrowser(url);
}

const encodePath = (path: string) => path.split('/').map(encodeURIComponent).join('/');

const below = (url: string, path?: string) => (path ? `${url}/${encodePath(path)}` : url);

/** Shows help and legal pages as the maker's web sites have them. */
export const webSupportService: OpenSupportService = {
  openArticle: (article, anchor) =>
    open(
      below(`${SUPPORT_HOST}/articles`, article) + (anchor ? `#${encodeURIComponent(anchor)}` : ''),
    ),
  openSupport: () => open(SUPPORT_HOST),
  openLegal: (page) => open(below(`${PUBLIC_WEB_HOST}/legal`, page)),
  openLegalTarsel: (isGerman) => open(`${PUBLIC_WEB_HOST}${isGerman ? '/de' : ''}/legal/tarsel`),
  openForm: () => open(`${SUPPORT_HOST}/forms/new`),
  openAllForms: () => open(`${SUPPORT_HOST}/forms`),
  openAppSupportLanding: (landing) => open(below(`${SUPPORT_HOST}/app`, landing)),
};
