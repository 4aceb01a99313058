import { appLanguageSelector } from '@frontend/app-core';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { openInAppBrowser } from './openInAppBrowser';
import { openSupportService } from './openSupportService';

export function useOpenInAppBrowserWithTarsel() {
  const isTarsel = useIsTarsel();
  const isGerman = useSelector(appLanguageSelector) === 'de';
  const variant = isTarsel ? (isGerman ? 'TarselDE' : 'Tarsel') : '';
  return {
    openPrivacy: () => openInAppBrowser(`privacy${variant}`),
    openTerms: () => openInAppBrowser(`terms${variant}`),
  };
}

export function useOpenLegalWithTarsel() {
  const isTarsel = useIsTarsel();
  const isGerman = useSelector(appLanguageSelector) === 'de';
  return {
    openLegal: () =>
      isTarsel ? openSupportService.openLegalTarsel(isGerman) : openSupportService.openLegal(),
  };
}
