/*
 * Picks the notice for a region from the restricted flag and the risk code. The app's own
 * component goes first, except on the verify screen; after that the first matching case wins, and
 * without a match nothing is drawn.
 */
import { Close, Warning } from '@frontend/design-system-icons';
import { Layout, Notification, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { openAccountRestrictionsInfo } from '@frontend/onboarding-mobile';
import { config, type RegionRestrictedProps } from '../config';
import { useTranslation } from '../texts';

export function RegionRestricted(props: RegionRestrictedProps) {
  const { restricted, code, isVerifyScreen } = props;
  const { t } = useTranslation();
  const AppNotice = config.regionRestrictedComponent;
  if (AppNotice && !isVerifyScreen) return <AppNotice {...props} />;

  const learnMore = {
    text: t('ONBOARDING.RESTRICTED_REGION.LEARN_MORE'),
    onPress: () => openAccountRestrictionsInfo(),
  };
  // Has to stand before the restricted case, so that 'red' on the verify screen gets the text
  // about verifying even when restricted is true.
  if (isVerifyScreen && code === 'red') {
    const text = t('ONBOARDING.RESTRICTED_REGION.RESTRICTED_VERIFY');
    return <Notification icon={Close} text={text} tone="negative" />;
  }
  if (restricted) {
    return (
      <Notification
        buttonPropsList={[{ ...learnMore, emphasis: 'medium' }]}
        icon={Close}
        text={t('ONBOARDING.RESTRICTED_REGION.RESTRICTED')}
        tone="negative"
      />
    );
  }
  // Here restricted is false or null, so 'red' gives a warning with a link, and the country step
  // does not disable its button for it.
  if (code !== 'red') return null;
  return (
    <Layout>
      <Notification icon={Warning} text={t('ONBOARDING.RESTRICTED_REGION.ERROR')} tone="warning" />
      <Text spacingTop={3} tone="neutral" type="body2">
        {t('ONBOARDING.RESTRICTED_REGION.NOTICE')}
      </Text>
      <Layout align="start">
        <TextLink {...learnMore} />
      </Layout>
    </Layout>
  );
}
