/*
 * Tells the customer that a trade was made or scheduled, on the same full-screen banner as other
 * onboarding screens. The title and the video derive from the trade in the route params through
 * the trade feature's helpers, while the subtitle is the onboarding's own and depends on whether
 * the trade is scheduled.
 */
import { useCloseThen, useRouteParams } from '../../../base/navigation';
import { InfoContentVideo } from '../../../components/InfoContentVideo';
import {
  getIllustrationSource,
  getTitleTextKey,
  isScheduled,
  tradeSuccessTexts,
  useInvalidateQueriesOnUnmount,
  useTradeWords,
} from '../../../trading/trade';

import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { useTranslation } from './texts';

/**
 * Renamed because the screen reads two sets of texts, and both offer a hook of this name.
 */
const { useTranslation: useTradeTranslation } = tradeSuccessTexts;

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
