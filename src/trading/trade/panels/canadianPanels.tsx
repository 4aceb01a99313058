/*
 * Shows two sheets that Canadian rules call for: an explanation of client certification, and a
 * warning that a purchase goes beyond the recommended limit. Both put a link to a support article
 * inside a translated sentence, through one shared helper. The first can simply be closed, while
 * the second asks for a choice between going on and leaving the purchase.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { PanelSheet } from './PanelSheet';
import { Trans, useTranslation } from './texts';

const CERTIFICATION_ARTICLE = '15568473780628';
const SUITABILITY_ARTICLE = 'suitability-warnings';

/**
 * The key `Link` has to match the `<Link>` tag in the texts. `Trans` puts the tagged words into
 * this element, which is why it has no children here.
 */
const linkTo = (article: string) => ({
  Link: (
    <Text
      accessibilityRole="link"
      onPress={() => void openSupportService.openArticle(article)}
      tone="brand"
      type="label1"
    />
  ),
});

export function CanadaClientCertificationInfoPanel() {
  const { t } = useTranslation();
  // Called without an argument below, inside an arrow function, so that the press event isn't
  // taken for one.
  const closeThen = useCloseThen();
  return (
    <PanelSheet name={t('CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.NAME')}>
      <Text tone="neutral" type="body1">
        <Trans
          components={linkTo(CERTIFICATION_ARTICLE)}
          i18nKey="CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY1"
        />
      </Text>
      <Text tone="neutral" type="body1">
        {t('CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY2')}
      </Text>
      <Button
        emphasis="high"
        onPress={() => closeThen()}
        size="xxl"
        text={t('CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.CONTINUE')}
        tone="primary"
      />
    </PanelSheet>
  );
}

/** Cancelling also leaves the screen that opened the panel. */
export function CanadianSuitabilityLimitsPanel() {
  const { t } = useTranslation();
  // Cancel pops two screens, the panel and the one beneath it. The focus check makes a second tap
  // harmless: after the first pop the panel has lost focus, and another `pop(2)` would take two
  // more screens away.
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  // Not dismissible, so that the customer answers with one of the buttons. The route turns off the
  // swipe gesture for the same reason.
  return (
    <PanelSheet dismissible={false} name={t('PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.NAME')}>
      <Text textAlign="center" tone="neutral" type="heading6">
        <Trans
          components={linkTo(SUITABILITY_ARTICLE)}
          i18nKey="PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BODY"
        />
      </Text>
      <Layout gap={3}>
        <Button
          onPress={() => navigation.isFocused() && navigation.pop(2)}
          size="xxl"
          text={t('PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.CANCEL')}
        />
        <Button
          emphasis="medium"
          onPress={() => closeThen()}
          size="xxl"
          text={t('PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BUY_ANYWAY')}
        />
      </Layout>
    </PanelSheet>
  );
}
