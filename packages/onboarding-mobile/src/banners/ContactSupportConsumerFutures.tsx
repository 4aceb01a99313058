/*
 * Shows a warning about a KYC flow, with a button that opens in-app support and a way to dismiss
 * it. Both actions are logged with the flow's name and title before they take effect.
 */
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { type KycFlow, useIsOptionalBannerDismissed } from '@frontend/kyc-flows';
import { getLogger } from '@frontend/logger';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useTranslation } from './texts';

const logger = getLogger('contact-support-consumer-futures-banner');

export function ContactSupportConsumerFutures({ flow }: { flow: KycFlow }) {
  const { t } = useTranslation();
  // The first value, whether the banner was dismissed, is skipped on purpose of the split: this
  // component draws itself regardless, and deciding whether to show it is left to whoever renders
  // it. The dismissal belongs to the given flow.
  const [, dismiss] = useIsOptionalBannerDismissed(flow);
  const { openMessaging } = useContactSupport({
    screenName: 'OnboardingMobileConsumerFuturesBanner',
  });
  const extra = { name: flow.name, title: flow.title };
  return (
    <Layout spacingBottom={2} spacingHorizontal={0} spacingTop={0}>
      <Notification
        buttonPropsList={[
          {
            emphasis: 'medium',
            text: t('kycFlows.Form.bermuda_futures_traders.Banner.button'),
            // Opening support doesn't dismiss the banner; only closing it does.
            onPress() {
              logger.info('Opening in-app support for contact support', { extra });
              openMessaging();
            },
          },
        ]}
        direction="stacked"
        text={t('kycFlows.Form.bermuda_futures_traders.Banner.body')}
        tone="warning"
        onClose={() => {
          logger.info('Dismissing contact support banner', { extra });
          dismiss();
        }}
      />
    </Layout>
  );
}
