/*
 * Draws a bottom sheet with a translated title and body. The title also serves as the sheet's
 * accessibility label, so a screen reader announces it with the words that its heading shows.
 */
import { BottomSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

export function TradeChatAIDisclaimerBottomSheet() {
  const { t } = useTranslation();
  const title = t('TRADE_CHAT_AI.CHAT.DISCLAIMER.TITLE');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <Layout spacingBottom={4} spacingHorizontal={7} spacingTop={5}>
        <Text accessibilityRole="header" type="heading5">
          {title}
        </Text>
        <Text spacingTop={3} type="body1">
          {t('TRADE_CHAT_AI.CHAT.DISCLAIMER.BODY')}
        </Text>
      </Layout>
    </BottomSheet>
  );
}
