/*
 * Tells a customer that the membership is managed on another platform, and links to a support
 * article. useOpenNativeManageSubscription leads here when the subscription is missing or its
 * provider is not the store of this build.
 */
import { OpenNew } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useTranslation } from '../texts';

/**
 * With || an empty variable falls back to the default article as well, which ?? would not do.
 */
const MEMBERSHIP_ARTICLE =
  process.env.EXPO_PUBLIC_MEMBERSHIP_ARTICLE || 'overview-of-the-membership';

export function SubscriptionPlansManageOnOtherPlatformSheet() {
  const { t } = useTranslation();
  return (
    <BottomSheet isScreensPanel title={t('SUBSCRIPTIONS.MANAGE_ON_OTHER_PLATFORM.TITLE')}>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Text tone="neutral">{t('SUBSCRIPTIONS.MANAGE_ON_OTHER_PLATFORM.BODY.ANDROID')}</Text>
        <Button
          emphasis="high"
          iconEnd={OpenNew}
          onPress={() => void openSupportService.openArticle(MEMBERSHIP_ARTICLE)}
          size="lg"
          text={t('SUBSCRIPTIONS.MANAGE_ON_OTHER_PLATFORM.LEARN_MORE')}
          tone="neutral"
        />
      </Layout>
    </BottomSheet>
  );
}
