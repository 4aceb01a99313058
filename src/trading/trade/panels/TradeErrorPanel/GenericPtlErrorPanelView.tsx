/*
 * Shows a warning that trading is not available, with two ways on: a website link inside the body
 * and a support button. The translated title heads the sheet and is also passed on when the
 * support conversation opens.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { InfoSheet, Text } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useContactSupport } from '@frontend/support-center-mobile';
import { Trans, useTranslation } from './texts';

export function GenericPtlErrorPanelView() {
  const { t } = useTranslation();
  const { loading, openMessaging } = useContactSupport({ screenName: 'GenericPtlErrorPanelView' });
  const title = t('PTL.ALERTS.GENERIC_ERROR.TITLE');
  // Used under the key 0, which matches the numbered tag around the link's words in the body text,
  // so the two must change together.
  const website = <Text onPress={() => openInAppBrowser('home')} tone="brand" />;
  const contact = () => openMessaging(title);
  return (
    <InfoSheet
      actions={[{ text: t('COMMON.CONTACT_SUPPORT'), onPress: contact, loading, keepsOpen: true }]}
      body={
        <Text spacingTop={2} textAlign="center" tone="neutral">
          <Trans components={{ 0: website }} i18nKey="PTL.ALERTS.GENERIC_ERROR.BODY" />
        </Text>
      }
      icon={WarningCircle}
      title={title}
      tone="warning"
    >
      <Text textAlign="center" tone="neutral">
        {t('PTL.ALERTS.GENERIC_ERROR.FOOTER.TITLE')}
      </Text>
    </InfoSheet>
  );
}
