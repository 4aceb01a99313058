/*
 * Opens help pages on the app's own screens where it can. Apart from the legal pages, which go
 * straight to the web service, each method first asks canOpenRoute for its screen and falls back
 * to the web service when that screen can't be opened.
 */
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { type OpenSupportService, SUPPORT_HOST, webSupportService } from '@frontend/linking';
import { canOpenRoute, openRoute } from '../../base/navigation';

/**
 * Only the in-app form uses this address; the fallback in openForm leaves the choice of address to
 * the web service.
 */
const supportSite =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? `${VORLAN_IAPI_URL}/sandbox/support-site`
    : SUPPORT_HOST;

/**
 * Shows help inside the app. Where a gate stands in the place of all screens, only the web sites
 * are left.
 */
export const appSupportService: OpenSupportService = {
  openLegal: (page) => webSupportService.openLegal(page),
  openLegalTarsel: (isGerman) => webSupportService.openLegalTarsel(isGerman),
  async openArticle(articleId, anchor, options) {
    if (!canOpenRoute('InAppSupportCenterArticleModal')) {
      return webSupportService.openArticle(articleId, anchor, options);
    }
    openRoute('InAppSupportCenterArticleModal', { ...options, articleId });
  },
  async openSupport() {
    if (!canOpenRoute('InAppSupportCenter')) return webSupportService.openSupport();
    openRoute('InAppSupportCenter');
  },
  async openAppSupportLanding(contentKey) {
    // An undefined or empty key names no content, so the customer gets the general support entry,
    // which makes its own check of the route.
    if (!contentKey) return appSupportService.openSupport();
    if (!canOpenRoute('InAppSupportCmsContentScreen')) {
      return webSupportService.openAppSupportLanding(contentKey);
    }
    openRoute('InAppSupportCmsContentScreen', { contentKey, isModal: true, forceSafeArea: true });
  },
  async openForm() {
    if (!canOpenRoute('InAppSupportCenterWebviewScreen')) return webSupportService.openForm();
    openRoute('InAppSupportCenterWebviewScreen', { url: `${supportSite}/forms/new`, title: '' });
  },
  async openAllForms() {
    if (!canOpenRoute('ContactUsSheet')) return webSupportService.openAllForms();
    openRoute('ContactUsSheet');
  },
};
