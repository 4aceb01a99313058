import amountInput from '@frontend/amount-input/lang/de';
import identityCheck from '@frontend/identity-check/lang/de';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/de';
import plaid from '@frontend/plaid/lang/de';
import account from '../account/lang/de';
import actionPanel from '../actionPanel/lang/de';
import airdrops from '../airdrops/lang/de';
import assetView from '../assetView/lang/de';
import betaTesting from '../betaTesting/lang/de';
import borrow from '../borrow/lang/de';
import bundles from '../bundles/lang/de';
import components from '../components/lang/de';
import creditCard from '../creditCard/lang/de';
import dex from '../dex/lang/de';
import discoverCards from '../discoverCards/lang/de';
import documents from '../documents/lang/de';
import earn from '../earn/lang/de';
import education from '../education/lang/de';
import equities from '../equities/lang/de';
import explore from '../explore/lang/de';
import feedback from '../feedback/lang/de';
import funding from '../funding/lang/de';
import futures from '../futures/lang/de';
import gates from '../gates/lang/de';
import glint from '../glint/lang/de';
import home from '../home/lang/de';
import markets from '../markets/lang/de';
import membership from '../membership/lang/de';
import more from '../more/lang/de';
import notifications from '../notifications/lang/de';
import onboarding from '../onboarding/lang/de';
import orvax from '../orvax/lang/de';
import pay from '../pay/lang/de';
import portfolio from '../portfolio/lang/de';
import priceAlerts from '../priceAlerts/lang/de';
import priceTarget from '../priceTarget/lang/de';
import props from '../props/lang/de';
import referrals from '../referrals/lang/de';
import rewards from '../rewards/lang/de';
import root from '../root/lang/de';
import search from '../search/lang/de';
import security from '../security/lang/de';
import share from '../share/lang/de';
import signIn from '../signIn/lang/de';
import successSheet from '../successSheet/lang/de';
import support from '../support/lang/de';
import trade from '../trade/lang/de';
import tradeChatAI from '../tradeChatAI/lang/de';
import tradesFeed from '../tradesFeed/lang/de';
import transactions from '../transactions/lang/de';
import updates from '../updates/lang/de';
import vorlanCard from '../vorlanCard/lang/de';

const tables: Record<string, string>[] = [
  amountInput,
  identityCheck,
  kycFlowsUi,
  plaid,
  account,
  actionPanel,
  airdrops,
  assetView,
  betaTesting,
  borrow,
  bundles,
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
