/*
 * Shows the European regulatory notice on top of the earn pages until it is acknowledged.
 * EarnBanners asks the hook whether it is due and passes the dismissal down; the notice itself
 * keeps no state.
 */
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useTranslation } from './texts';
import { useMicaRegulatoryBanner } from './useMicaRegulatoryBanner';

export function MicaRegulatoryNotice({ onAcknowledge }: { onAcknowledge?: () => void }) {
  const { t } = useTranslation();
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('EARN.HOME.MICA_REGULATOR_BANER.BUTTONS.ACKNOWLEDGE'),
          // Calls the callback without the press event, and does nothing if none was given.
          onPress: () => onAcknowledge?.(),
        },
        {
          text: t('EARN.HOME.MICA_REGULATOR_BANER.BUTTONS.LEARN_MORE'),
          emphasis: 'low',
          onPress: () => void openInAppBrowser('eeaTerms'),
        },
      ]}
      direction="stacked"
      text={t('EARN.HOME.MICA_REGULATOR_BANER.CONTENT')}
      title={t('EARN.HOME.MICA_REGULATOR_BANER.TITLE')}
      tone="info"
    />
  );
}

export function EarnBanners() {
  const { shouldBannerBeShown, dismissFor90days } = useMicaRegulatoryBanner();
  // Leaves before the layout, whose spacing would otherwise remain as an empty gap.
  if (!shouldBannerBeShown) return null;
  return (
    <Layout spacingBottom={5} spacingHorizontal={5}>
      <MicaRegulatoryNotice onAcknowledge={dismissFor90days} />
    </Layout>
  );
}
