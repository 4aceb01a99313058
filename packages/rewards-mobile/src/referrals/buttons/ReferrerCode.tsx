/*
 * Shows the customer's referral code as a button that copies it. Pressing it runs onCopyPress
 * through useClickFeedback, whose isActive then decides how the code and its icon look, so this
 * component keeps no state of its own.
 */
import { CheckSmall, Copy, UserPlus } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useClickFeedback } from '../sharing';
import { useTranslation } from '../texts';

interface ReferrerCodeProps {
  code: string;
  /** Gives false where the code could not be copied. */
  onCopyPress: () => Promise<boolean>;
}

export function ReferrerCode({ code, onCopyPress }: ReferrerCodeProps) {
  const { t } = useTranslation();
  const { isActive, handlePress } = useClickFeedback({ onPress: onCopyPress });
  // One flag drives both the tone and the icon, so they change together: a tick in the positive
  // tone while active, the copy icon in neutral otherwise.
  const tone = isActive ? 'positive' : 'neutral';
  const CodeIcon = isActive ? CheckSmall : Copy;
  return (
    <Layout align="center" gap={5} horizontal spacing={5}>
      <CircleIcon emphasis="low" icon={UserPlus} size="md" tone="neutral" />
      <Text flex={1} type="label2">
        {t('referrer.revShare.copyCodeLabel')}
      </Text>
      <Touchable accessibilityLabel={t('referrals.copyCode', { code })} onPress={handlePress}>
        <Layout align="center" gap={2} horizontal>
          <Text tone={tone} type="label2">
            {code}
          </Text>
          <CodeIcon size="sm" tone={tone} />
        </Layout>
      </Touchable>
    </Layout>
  );
}
