/*
 * Warns about an asset's delisting in a sheet built wholly from the route's params. The hook that
 * words the message also serves the banner in AssetNotices, so the same params read the same in
 * both places.
 */
import { Warning } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../base/navigation';
import type { AssetDelistingParams } from '../../../markets/markets';

import { openSupportArticle } from './openSupportArticle';
import { useTranslation } from './texts';

/**
 * The flag alone picks the sentence. The date is only formatted into it and not compared with the
 * current time.
 */
export function useDelistingText({ code, isDelisted, delistedAt }: AssetDelistingParams): string {
  const { t } = useTranslation();
  const format = useDateTimeFormatter('medium', 'datetime');
  const values = { asset: code, date: format(new Date(delistedAt)) };
  return t(isDelisted ? 'DELISTINGS.DELISTED' : 'DELISTINGS.SELL_ONLY', values);
}

export function AssetDelistingPanel() {
  const { t } = useTranslation();
  const params = useRouteParams<'AssetDelistingPanel'>();
  const readMore = () => void openSupportArticle(params.supportArticleUrl);
  return (
    <InfoSheet
      actions={[{ text: t('DELISTINGS.CTA'), onPress: readMore, keepsOpen: true }]}
      body={useDelistingText(params)}
      closeText={null}
      icon={Warning}
      title={t(params.isDelisted ? 'DELISTINGS.TITLE_DELISTED' : 'DELISTINGS.TITLE', {
        asset: params.code,
      })}
      tone="warning"
    />
  );
}
