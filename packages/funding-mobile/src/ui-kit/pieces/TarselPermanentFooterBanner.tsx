import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import { useTranslation } from '../texts';

/** Tells the customers of the regional entity with whom their money moves. */
export function TarselPermanentFooterBanner() {
  const { t } = useTranslation();
  if (!useIsTarsel()) return null;
  return (
    <Text spacing={5} textAlign="center" tone="neutral" type="body4">
      {t('FUNDING.TARSEL_PERMANENT_FOOTER_BANNER.TEXT')}
    </Text>
  );
}
