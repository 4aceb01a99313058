import amountInput from '@frontend/amount-input/lang/fr';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/fr';
import orvax from '../assistant/orvax/lang/fr';
import tradeChatAI from '../assistant/tradeChatAI/lang/fr';
import betaTesting from '../base/betaTesting/lang/fr';
import updates from '../base/updates/lang/fr';
import components from '../components/lang/fr';
import account from '../customer/account/lang/fr';
import feedback from '../customer/feedback/lang/fr';
import notifications from '../customer/notifications/lang/fr';
import security from '../customer/security/lang/fr';
import signIn from '../customer/signIn/lang/fr';
import support from '../customer/support/lang/fr';
import onboarding from '../joining/onboarding/lang/fr';
import referrals from '../joining/referrals/lang/fr';
import rewards from '../joining/rewards/lang/fr';
import share from '../joining/share/lang/fr';
import chart from '../markets/chart/lang/fr';
import markets from '../markets/markets/lang/fr';
import priceAlerts from '../markets/priceAlerts/lang/fr';
import priceTarget from '../markets/priceTarget/lang/fr';
import search from '../markets/search/lang/fr';
import borrow from '../money/borrow/lang/fr';
import creditCard from '../money/creditCard/lang/fr';
import documents from '../money/documents/lang/fr';
import earn from '../money/earn/lang/fr';
import funding from '../money/funding/lang/fr';
import membership from '../money/membership/lang/fr';
import pay from '../money/pay/lang/fr';
import vorlanCard from '../money/vorlanCard/lang/fr';
import gates from '../shell/gates/lang/fr';
import root from '../shell/root/lang/fr';
import actionPanel from '../tabs/actionPanel/lang/fr';
import airdrops from '../tabs/airdrops/lang/fr';
import discoverCards from '../tabs/discoverCards/lang/fr';
import education from '../tabs/education/lang/fr';
import explore from '../tabs/explore/lang/fr';
import glint from '../tabs/glint/lang/fr';
import home from '../tabs/home/lang/fr';
import more from '../tabs/more/lang/fr';
import portfolio from '../tabs/portfolio/lang/fr';
import assetView from '../trading/assetView/lang/fr';
import bundles from '../trading/bundles/lang/fr';
import dex from '../trading/dex/lang/fr';
import equities from '../trading/equities/lang/fr';
import futures from '../trading/futures/lang/fr';
import props from '../trading/props/lang/fr';
import trade from '../trading/trade/lang/fr';
import successSheet from '../trading/trade/successSheet/lang/fr';
import tradesFeed from '../trading/tradesFeed/lang/fr';
import transactions from '../trading/transactions/lang/fr';

const tables: Record<string, string>[] = [
  amountInput,
  kycFlowsUi,
  account,
  actionPanel,
  airdrops,
  assetView,
  betaTesting,
  borrow,
  bundles,
  chart,
  components,
  creditCard,
  dex,
  discoverCards,
  documents,
  earn,
  education,
  equities,
  explore,
  feedback,
  funding,
  futures,
  gates,
  glint,
  home,
  markets,
  membership,
  more,
  notifications,
  onboarding,
  orvax,
  pay,
  portfolio,
  priceAlerts,
  priceTarget,
  props,
  referrals,
  rewards,
  root,
  search,
  security,
  share,
  signIn,
  successSheet,
  support,
  trade,
  tradeChatAI,
  tradesFeed,
  transactions,
  updates,
  vorlanCard,
];

export default Object.assign({}, ...tables) as Record<string, string>;
