/*
 * Sets the "powered by" text beside the Messari logo in a centred row, in two forms.
 * MessariTagline has the logo of fixed colour and an info button that opens the disclaimer sheet.
 * ThemedMessariTagline has the themed logo and no button, so it needs no navigation.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { MessariLogo, ThemedMessariLogo } from './MessariLogo';

/**
 * Shared by both forms; its horizontal spacing keeps the text off the logo, as the rows set no
 * gap.
 */
function PoweredBy() {
  const { t } = useTranslation();
  return (
    <Text spacingHorizontal={2} textAlign="center" tone="neutral" type="body4">
      {t('TRADE_CHAT_AI.INTRO.POWERED_BY')}
    </Text>
  );
}

export function MessariTagline() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Layout align="center" horizontal justify="center" spacingBottom={4}>
      <PoweredBy />
      <MessariLogo />
      <IconButton
        accessibilityLabel={t('TRADE_CHAT_AI.INTRO.ABOUT')}
        icon={InfoCircle}
        size="xs"
        spacingStart={1}
        tone="neutral"
        onPress={() => navigation.navigate('TradeChatAIDisclaimerBottomSheet')}
      />
    </Layout>
  );
}

export const ThemedMessariTagline = () => (
  <Layout align="center" horizontal justify="center" spacingVertical={4}>
    <PoweredBy />
    <ThemedMessariLogo />
  </Layout>
);
