/*
 * Explains that payments are in Bixo and offers one button to open or get it. The link from the
 * route's params goes on to openBixoApp, which picks between the link and the store.
 */
import { Bixo } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { useRouteParams } from '../../base/navigation';
import { openBixoApp, setPayAppRedirectPanelShown, useHasBixoAppInstalled } from './payApp';
import { useTranslation } from './texts';

export function MigrateToPayApp() {
  const { t } = useTranslation();
  const { link } = useRouteParams<'MigrateToPayApp'>();
  // Undefined until the device answers, which reads as not installed, so the label starts as GET.
  const isInstalled = useHasBixoAppInstalled();
  // Marks the panel as shown on mount and not on the press, so closing it counts too.
  useEffect(() => setPayAppRedirectPanelShown(true), []);
  return (
    <InfoSheet
      actions={[
        {
          text: t(isInstalled ? 'PAY_APP_MIGRATION.OPEN' : 'PAY_APP_MIGRATION.GET'),
          onPress: () => void openBixoApp(link),
        },
      ]}
      body={t('PAY_APP_MIGRATION.BODY')}
      icon={Bixo}
      title={t('PAY_APP_MIGRATION.TITLE')}
    />
  );
}
