/*
 * Confirms a customer's first purchase on a full-screen banner. The trade arrives as route
 * parameters and determines the illustration, the title and the words put into it. The subtitle
 * differs for a scheduled trade, and the only action given is to close.
 */
import { InfoContentVideo } from '../../components/InfoContentVideo';
import { useCloseThen, useRouteParams } from '../../navigation';
import { useInvalidateQueriesOnUnmount } from '../../successSheet/useInvalidateQueriesOnUnmount';
import { getTitleTextKey, isScheduled } from '../../trade/success/describeTrade';
import { getIllustrationSource } from '../../trade/success/TradeSuccessSheet/getIllustrationSource';
import { useTranslation as useTradeTranslation } from '../../trade/success/texts';
import { useTradeWords } from '../../trade/success/useTradeWords';
import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { useTranslation } from './texts';

export function OnboardingTradeSuccess() {
  const { t } = useTranslation();
  // Title and button share their texts with the ordinary trade success; only the subtitle comes
  // from this folder's own.
  const { t: tradeText } = useTradeTranslation();
  const trade = useRouteParams<'OnboardingTradeSuccess'>();
  const words = useTradeWords(trade);
  const close = useCloseThen();
  // Tied to unmounting, so it also takes effect when the screen is left without the button.
  useInvalidateQueriesOnUnmount();
  return (
    <FullScreenBanner
      item={{
        imageComponent: <InfoContentVideo size={200} source={getIllustrationSource(trade)} />,
        title: tradeText(getTitleTextKey(trade), words),
        subtitle: t(`ONBOARDING.TRADE_SUCCESS.${isScheduled(trade) ? 'SCHEDULED_BODY' : 'BODY'}`),
      }}
      onPrimaryButtonPress={close}
      primaryButtonText={tradeText('PTL.SUCCESS.DONE')}
    />
  );
}
