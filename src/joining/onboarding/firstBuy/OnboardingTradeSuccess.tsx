import { useCloseThen, useRouteParams } from '../../../base/navigation';
import { InfoContentVideo } from '../../../components/InfoContentVideo';
import { getTitleTextKey, isScheduled } from '../../../trading/trade/success/describeTrade';
import { getIllustrationSource } from '../../../trading/trade/success/TradeSuccessSheet/getIllustrationSource';
import { useTranslation as useTradeTranslation } from '../../../trading/trade/success/texts';
import { useTradeWords } from '../../../trading/trade/success/useTradeWords';
import { useInvalidateQueriesOnUnmount } from '../../../trading/trade/successSheet/useInvalidateQueriesOnUnmount';
import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { useTranslation } from './texts';

export function OnboardingTradeSuccess() {
  const { t } = useTranslation();
  const { t: tradeText } = useTradeTranslation();
  const trade = useRouteParams<'OnboardingTradeSuccess'>();
  const words = useTradeWords(trade);
  const close = useCloseThen();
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
