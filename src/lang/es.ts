import amountInput from '@frontend/amount-input/lang/es';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/es';
import orvax from '../assistant/orvax/lang/es';
import tradeChatAI from '../assistant/tradeChatAI/lang/es';
import betaTesting from '../base/betaTesting/lang/es';
import updates from '../base/updates/lang/es';
import components from '../components/lang/es';
import account from '../customer/account/lang/es';
import feedback from '../customer/feedback/lang/es';
import notifications from '../customer/notifications/lang/es';
import security from '../customer/security/lang/es';
import signIn from '../customer/signIn/lang/es';
import support from '../customer/support/lang/es';
import onboarding from '../joining/onboarding/lang/es';
import referrals from '../joining/referrals/lang/es';
import rewards from '../joining/rewards/lang/es';
import share from '../joining/share/lang/es';
import chart from '../markets/chart/lang/es';
import markets from '../markets/markets/lang/es';
import priceAlerts from '../markets/priceAlerts/lang/es';
import priceTarget from '../markets/priceTarget/lang/es';
import search from '../markets/search/lang/es';
import borrow from '../money/borrow/lang/es';
import creditCard from '../money/creditCard/lang/es';
import documents from '../money/documents/lang/es';
import earn from '../money/earn/lang/es';
import funding from '../money/funding/lang/es';
import membership from '../money/membership/lang/es';
import pay from '../money/pay/lang/es';
import vorlanCard from '../money/vorlanCard/lang/es';
import gates from '../shell/gates/lang/es';
import root from '../shell/root/lang/es';
import actionPanel from '../tabs/actionPanel/lang/es';
import airdrops from '../tabs/airdrops/lang/es';
import discoverCards from '../tabs/discoverCards/lang/es';
import education from '../tabs/education/lang/es';
import explore from '../tabs/explore/lang/es';
import glint from '../tabs/glint/lang/es';
import home from '../tabs/home/lang/es';
import more from '../tabs/more/lang/es';
import portfolio from '../tabs/portfolio/lang/es';
import assetView from '../trading/assetView/lang/es';
import bundles from '../trading/bundles/lang/es';
import dex from '../trading/dex/lang/es';
import equities from '../trading/equities/lang/es';
import futures from '../trading/futures/lang/es';
import props from '../trading/props/lang/es';
import trade from '../trading/trade/lang/es';
import successSheet from '../trading/trade/successSheet/lang/es';
import tradesFeed from '../trading/tradesFeed/lang/es';
import transactions from '../trading/transactions/lang/es';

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
