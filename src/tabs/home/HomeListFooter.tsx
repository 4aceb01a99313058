/*
 * Ends the home list with the regulatory text where it is due, a banner and a placeholder for the
 * tab bar. The placeholder comes last, below everything that is to be read.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { TabBarPlaceHolder } from '../../components/TabBar';
import { TarselPermanentFooterBanner } from '../../markets/markets';

import { useIsEEANoticeDue } from './notices/EEARegulatoryNotification';
import { useTranslation } from './notices/texts';

export function EEARegulatoryDisclaimer() {
  const { t } = useTranslation();
  if (!useIsEEANoticeDue()) return null;
  return (
    <Text spacing={5} tone="neutral" type="body4">
      {t('EEA_REGULATORY_DISCLAIMER.TEXT')}
    </Text>
  );
}

/**
 * It has no props, so `memo` keeps it from rendering again each time the list passes a new footer
 * element.
 */
export const HomeListFooter = memo(function HomeListFooter() {
  return (
    <>
      <EEARegulatoryDisclaimer />
      <TarselPermanentFooterBanner />
      <TabBarPlaceHolder />
    </>
  );
});
