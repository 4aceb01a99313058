import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import { useTranslation } from './texts';

/** Customers of the German entity must be told under each list who serves them. */
export function TarselPermanentFooterBanner() {
  const { t } = useTranslation();
  if (!useIsTarsel()) return null;
  return (
    <Text spacing={5} tone="neutral" type="body4">
      {t('TARSEL_PERMANENT_FOOTER_BANNER.TEXT')}
    </Text>
  );
}
