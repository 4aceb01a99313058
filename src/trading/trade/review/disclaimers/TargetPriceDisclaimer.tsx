/*
 * Shows a sheet on how a target price relates to the price that is paid in the end. Canadian
 * accounts get one more sentence, parted by a space of its own, with a link to their terms.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useSelector } from 'react-redux';
import { isCanadianAccountSelector } from '../../../../markets/markets';
import { PanelSheet } from '../../panels/PanelSheet';
import { Trans, useTranslation } from './texts';

export function TargetPriceDisclaimer() {
  const { t } = useTranslation();
  const isCanadian = useSelector(isCanadianAccountSelector);
  const openTerms = () => void openInAppBrowser('canadaOnboardingToS');
  // The name of this constant is also the key that fills the <Link> tag in the translated text, so
  // both have to change together.
  const Link = <Text accessibilityRole="link" onPress={openTerms} textDecorationLine="underline" />;
  return (
    <PanelSheet title={t('TARGET_PRICE_DISCLAIMER.UPDATED_HEADING')}>
      <Text tone="neutral" type="body1">
        {t('TARGET_PRICE_DISCLAIMER.UPDATED_DESCRIPTION')}
        {isCanadian && ' '}
        {isCanadian && (
          <Trans components={{ Link }} i18nKey="INFO_PANEL.SPREAD_CA_MORE_INFO_DISCLAIMER" />
        )}
      </Text>
    </PanelSheet>
  );
}
