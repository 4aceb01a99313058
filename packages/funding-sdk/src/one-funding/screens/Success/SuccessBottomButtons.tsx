/*
 * Draws the buttons under a submitted deposit or withdrawal. The flags of SuccessCase go to
 * getSuccessButtons, which picks the buttons and gives each an action. The exits table turns that
 * action into a destination, and pressing the button navigates there, so what is offered and where
 * it leads are decided in separate places.
 */
import { ASSETS } from '../../../core/constants';
import { getMoneyGramLocationsUrl } from '../../../core/utils';
import { type ExitPoint, useFundingSDKContext, useOneFundingDepHooks } from '../../context';
import { useAccountSettings } from '../../data/queryGate/useIsFundingQueriesEnabled';
import { Body } from '../shared';
import { getSuccessButtons, type SuccessAction, type SuccessCase } from './successButtons';
import { useTranslation } from './texts';

export function SuccessBottomButtons({
  transactionId,
  paidIn,
  ...success
}: SuccessCase & { transactionId?: string; paidIn: string }) {
  const { t } = useTranslation();
  const { locale } = useFundingSDKContext().sdkConfig;
  const country = useAccountSettings().data?.country;
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  // A Record over SuccessAction has to be complete: a new action doesn't compile until it has an
  // exit here.
  const exits: Record<SuccessAction, ExitPoint> = {
    findLocations: { type: 'externalUrl', url: getMoneyGramLocationsUrl({ country, locale }) },
    view: { type: 'transactions', transactionId },
    explore: { type: 'markets' },
    convert: { type: 'trade', tradeType: 'convert' },
    buy: { type: 'trade', tradeType: 'buy', paidIn },
    buyBitcoin: { type: 'trade', tradeType: 'buy', asset: ASSETS.BTC, paidIn },
  };
  // The spread comes last, so an isSingleTransaction given as a prop would win over the one
  // derived from transactionId.
  const buttons = getSuccessButtons({ isSingleTransaction: Boolean(transactionId), ...success });
  return (
    <Body.BottomButtonsGroup
      buttons={buttons.map(({ key, action, emphasis }) => ({
        text: t(key),
        emphasis,
        onPress: () => navigateToExitPoint(exits[action]),
      }))}
    />
  );
}
