/*
 * Holds the contents of the four sheets that the bundle routes register under the same names, so a
 * sheet is opened by navigating to its key. Each entry is a function, so its texts are looked up
 * when it is called and not when this module loads.
 */
import { Bundles, Warning } from '@frontend/design-system-icons';
import { infoSheets, Text } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { Trans, t } from './texts';

const openStatements = () => void openSupportService.openLegal('uk/asset-statements');

export const bundleSheets = infoSheets({
  BundleIntroBottomSheet: () => ({
    icon: Bundles,
    title: t('CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_TITLE'),
    body: t('CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_BODY'),
  }),
  // `Paragraph` and `Link` have to match the tags in the translated text, or `Trans` can't put
  // these elements in their place.
  BundleDetailsRiskSheet: () => ({
    icon: Warning,
    tone: 'warning',
    title: t('BUNDLES_V2.RISK_SHEET.TITLE'),
    body: (
      <Trans
        components={{
          Paragraph: <Text spacingBottom={3} textAlign="center" tone="neutral" type="body1" />,
          Link: (
            <Text accessibilityRole="link" onPress={openStatements} tone="brand" type="body1" />
          ),
        }}
        i18nKey="BUNDLES_V2.RISK_SHEET.BODY"
      />
    ),
  }),
  BundleTargetAllocationsBottomSheet: () => ({
    title: t('BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER'),
    body: t('BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_BODY'),
  }),
  UnbundleUnavailableSheet: () => ({
    icon: Warning,
    tone: 'warning',
    title: t('BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.TITLE'),
    body: t('BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.DESCRIPTION'),
    closeText: t('BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.BUTTON'),
  }),
});
