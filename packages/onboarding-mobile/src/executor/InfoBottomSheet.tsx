/*
 * Shows a translated heading and description in a scrollable bottom sheet, with both text keys
 * taken from the route.
 */
import { isPro } from '@frontend/design-system-core';
import { BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { type PanelProps, SchemaText, translateText } from '@frontend/kyc-flows-ui-mobile';

export function InfoBottomSheet({ route }: PanelProps<'InfoPanel'>) {
  // The header key serves twice: as the visible heading and, translated, as the sheet's
  // accessibility label.
  const { headerKey = '', descriptionKey } = route.params;
  return (
    <BottomSheet accessibilityLabel={translateText(headerKey)} isScreensPanel scrollable>
      <Layout spacingHorizontal={7} spacingVertical={5}>
        <SchemaText i18nKey={headerKey} tone="primary" type={isPro ? 'editorial4' : 'heading4'} />
        <SchemaText i18nKey={descriptionKey} spacingTop={2} tone="neutral" type="body1" />
      </Layout>
    </BottomSheet>
  );
}
