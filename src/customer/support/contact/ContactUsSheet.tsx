/*
 * Shows the ways of contact in a scrollable bottom sheet; the list itself decides what is offered,
 * so this sheet needs no conditions.
 */
import { BOTTOM_SHEET_SPACING, BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { ContactWays } from './ContactWays';

export function ContactUsSheet() {
  const { t } = useTranslation();
  return (
    <BottomSheet isScreensPanel scrollable title={t('INAPP_SUPPORT_CENTER.SUPPORT_TITLE')}>
      <Layout spacingBottom={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <ContactWays />
      </Layout>
    </BottomSheet>
  );
}
