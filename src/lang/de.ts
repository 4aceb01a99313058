import amountInput from '@frontend/amount-input/lang/de';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/de';
import orvax from '../assistant/orvax/lang/de';
import tradeChatAI from '../assistant/tradeChatAI/lang/de';
import betaTesting from '../base/betaTesting/lang/de';
import updates from '../base/updates/lang/de';
import components from '../components/lang/de';
import account from '../customer/account/lang/de';
import feedback from '../customer/feedback/lang/de';
import notifications from '../customer/notifications/lang/de';
import security from '../customer/security/lang/de';
import signIn from '../customer/signIn/lang/de';
import support from '../customer/support/lang/de';
import onboarding from '../joining/onboarding/lang/de';
import referrals from '../joining/referrals/lang/de';
import rewards from '../joining/rewards/lang/de';
import share from '../joining/share/lang/de';
import chart from '../markets/chart/lang/de';
import markets from '../markets/markets/lang/de';
import priceAlerts from '../markets/priceAlerts/lang/de';
import priceTarget from '../markets/priceTarget/lang/de';
import search from '../markets/search/lang/de';
import borrow from '../money/borrow/lang/de';
import creditCard from '../money/creditCard/lang/de';
import documents from '../money/documents/lang/de';
import earn from '../money/earn/lang/de';
import funding from '../money/funding/lang/de';
import membership from '../money/membership/lang/de';
import pay from '../money/pay/lang/de';
import vorlanCard from '../money/vorlanCard/lang/de';
import gates from '../shell/gates/lang/de';
import root from '../shell/root/lang/de';
import actionPanel from '../tabs/actionPanel/lang/de';
import airdrops from '../tabs/airdrops/lang/de';
import discoverCards from '../tabs/discoverCards/lang/de';
import education from '../tabs/education/lang/de';
import explore from '../tabs/explore/lang/de';
import glint from '../tabs/glint/lang/de';
import home from '../tabs/home/lang/de';
import more from '../tabs/more/lang/de';
import portfolio from '../tabs/portfolio/lang/de';
import assetView from '../trading/assetView/lang/de';
import bundles from '../trading/bundles/lang/de';
import dex from '../trading/dex/lang/de';
import equities from '../trading/equities/lang/de';
import futures from '../trading/futures/lang/de';
import props from '../trading/props/lang/de';
import trade from '../trading/trade/lang/de';
import successSheet from '../trading/trade/successSheet/lang/de';
import tradesFeed from '../trading/tradesFeed/lang/de';
import transactions from '../trading/transactions/lang/de';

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
