/*
 * Explains invitations in a scrollable sheet: a list of steps, the limit on rewards, and a button
 * that opens the conditions in the in-app browser. The list comes from a single text split at its
 * line breaks, so the number of bullets follows the translation and not this code.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  BulletGroup,
  Button,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useTranslation } from '../texts';

/** What an invitation is about, for whoever has no account yet. */
export function ReferralsDetailsView() {
  const { t } = useTranslation();
  return (
    <BottomSheet isScreensPanel scrollable title={t('REFERRALS_DETAILS.TITLE')}>
      <Layout gap={9} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <BulletGroup>{t('REFERRALS_DETAILS.BODY').split('\n')}</BulletGroup>
        <Text textAlign="center" tone="neutral" type="body3">
          {t('REFERRALS_DETAILS.MAX_REWARD')}
        </Text>
        <Button
          emphasis="medium"
          onPress={() => void openInAppBrowser('referrals')}
          size="xl"
          text={t('REFERRALS_DETAILS.FOOTER_LINK')}
        />
      </Layout>
    </BottomSheet>
  );
}
