/*
 * Defines two sheets of plain explanation as functions from route params to content: one on the
 * largest order, the other on what counts as available to trade.
 */
import { Shield } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { t } from './texts';

const PRICE_PROTECTION_ARTICLE = '201648183-Market-Price-Protection';

export const { PtlMaximumLimitView, AvailableToTradePanel } = infoSheets({
  PtlMaximumLimitView({ type }: { type: string }) {
    // Anything other than 'buy' reads as a sell, so a convert gets the sell texts.
    const side = type === 'buy' ? 'BUY' : 'SELL';
    return {
      icon: Shield,
      title: t(`PTL.MAXIMUM_LIMIT.${side}.HEADING`),
      body: t(`PTL.MAXIMUM_LIMIT.${side}.BODY`),
      closeText: t('COMMON.GOT_IT'),
      actions: [
        {
          text: t('PTL.MAXIMUM_LIMIT.FOOTER.ACTION'),
          // `keepsOpen` leaves the sheet in place, so the customer finds it again after reading
          // the article.
          onPress: () => void openSupportService.openArticle(PRICE_PROTECTION_ARTICLE),
          keepsOpen: true,
        },
      ],
    };
  },
  // May be opened without params, which gives the general body.
  AvailableToTradePanel: (params: { variant?: string } | undefined) => ({
    title: t('AVAILABLE_TO_TRADE.PANEL.HEADING'),
    body: t(`AVAILABLE_TO_TRADE.PANEL.${params?.variant === 'loan' ? 'LOAN_BODY' : 'BODY'}`),
  }),
});
