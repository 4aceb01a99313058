import { appLanguageSelector } from '@frontend/app-core';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';

/** The terms and articles of the legal entity that serves the customer. */
export function useTarsel() {
  const isTarsel = useIsTarsel();
  const isGerman = useSelector(appLanguageSelector).includes('de');
  const ownTerms = isGerman ? 'termsTarselDE' : 'termsTarsel';
  return {
    isTarsel,
    tosLink: isTarsel ? ownTerms : 'terms',
    articleLinkQueryParams: isTarsel ? { product: 'trs' } : undefined,
  } as const;
}
