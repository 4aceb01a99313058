/*
 * Renders the small print for the foot of a receipt: one with ways to call or write to support,
 * and one that is only an address for equities.
 */
import { Divider, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { openUrlIfPossible, VORLAN_SUPPORT_PHONE } from '@frontend/linking';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useTranslation } from '../texts';

const SmallPrint = ({ children }: { children: string }) => (
  <Text textAlign="center" tone="neutral" type="body3">
    {children}
  </Text>
);

/**
 * The hit slop widens the touch area by 12 on each side, since the text alone is a small target.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" hitSlop={12} onPress={onPress}>
    <Text tone="brand" type="label3">
      {text}
    </Text>
  </Touchable>
);

export function UsFraudDisclosure() {
  const { t } = useTranslation();
  const { openMessaging } = useContactSupport({ screenName: 'UsFraudDisclosure' });
  // Used twice: printed as the disclaimer, and handed to the support chat when that link is
  // pressed.
  const info = t('TRANSACTION_DETAILS.FOOTER_DISCLAIMER.INFO');
  // The number is shown with its hyphens but dialled without them, so '12-34' becomes 'tel:1234'.
  const call = () => void openUrlIfPossible(`tel:${VORLAN_SUPPORT_PHONE.replaceAll('-', '')}`);
  return (
    <Layout align="center" gap={3}>
      <SmallPrint>{info}</SmallPrint>
      <Layout gap={4} horizontal>
        <Link onPress={call} text={VORLAN_SUPPORT_PHONE} />
        <Divider vertical />
        <Link
          onPress={() => openMessaging(info)}
          text={t('TRANSACTION_DETAILS.FOOTER_DISCLAIMER.SUPPORT')}
        />
      </Layout>
      <SmallPrint>{t('TRANSACTION_DETAILS.FOOTER_DISCLAIMER.COMPANY_ADDRESS')}</SmallPrint>
    </Layout>
  );
}

export function EquityDisclosure() {
  const { t } = useTranslation();
  return (
    <SmallPrint>{t('TRANSACTION_DETAILS.FOOTER_DISCLAIMER.EQUITIES.COMPANY_ADDRESS')}</SmallPrint>
  );
}
