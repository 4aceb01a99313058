/*
 * Holds the short sheets that explain figures and terms of the earn screens. Their words come from
 * one shared texts hook, and two of them put the asset from the route's params into the text, so
 * they have to be opened with it. The sheets keep no state of their own.
 */
import { InfoSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useRouteParams } from '../../../base/navigation';
import { LEARN_MORE_OPT_IN_REWARDS_URL } from '../../../markets/earnRates';

import { useTranslation } from './texts';

/** Explains the total at the top of the earn home. It is closed by the sheet itself. */
export function EarnBalancePanel() {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={t('EARN.HOME.EARN_BALANCE_PANEL.DESCRIPTION')}
      closeText={null}
      title={t('EARN.HOME.EARN_BALANCE_PANEL.TITLE')}
    />
  );
}

/**
 * The body is two centred paragraphs whose keys are completed with LIST1 and LIST2. The const
 * assertion keeps these endings as literal types, so the composed key is one of two known strings
 * and not just any string; another paragraph needs its ending added here and its text under the
 * same prefix.
 */
export function EarnPayoutInfoPanelView() {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={
        <Layout gap={4}>
          {(['LIST1', 'LIST2'] as const).map((line) => (
            <Text key={line} textAlign="center" tone="neutral" type="body1">
              {t(`EARN.PAYOUT_INFO.FREQUENCY.${line}`)}
            </Text>
          ))}
        </Layout>
      }
      closeText={t('EARN.COMMON.GOT_IT_CTA')}
      title={t('EARN.PAYOUT_INFO.TITLE')}
    />
  );
}

export function AutoEarnInfoSheet() {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={t('EARN.HOMEV2.AUTO_EARN_INFO_SHEET.BODY')}
      closeText={t('EARN.COMMON.GOT_IT_CTA')}
      title={t('EARN.HOMEV2.AUTO_EARN_INFO_SHEET.TITLE')}
    />
  );
}

export function EarnAssetLifetimeRewardsInfoPanel() {
  const { t } = useTranslation();
  // The type argument names the route whose params are read. It has an effect on types alone, so
  // it must be changed along with the route's name.
  const { asset } = useRouteParams<'EarnAssetLifetimeRewardsInfoPanel'>();
  return (
    <InfoSheet
      body={t('EARN.ASSET_LIFETIME_REWARDS.INFO_BODY', { asset })}
      title={t('EARN.ASSET_LIFETIME_REWARDS.INFO_TITLE', { asset })}
    />
  );
}

/** Of what the customer has let the maker use, in return for rewards. */
export function EarnAssetUtilizedInfoPanel() {
  const { t } = useTranslation();
  const { asset } = useRouteParams<'EarnAssetUtilizedInfoPanel'>();
  return (
    <InfoSheet
      actions={[
        {
          text: t('EARN.ASSET_UTILIZED.LEARN_MORE'),
          // The result is discarded, so the press handler returns nothing and doesn't wait for the
          // article.
          onPress: () => void openSupportService.openArticle(LEARN_MORE_OPT_IN_REWARDS_URL),
        },
      ]}
      body={t('EARN.ASSET_UTILIZED.INFO_BODY', { asset })}
      title={undefined}
    />
  );
}
