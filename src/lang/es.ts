import amountInput from '@frontend/amount-input/lang/es';
import identityCheck from '@frontend/identity-check/lang/es';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/es';
import plaid from '@frontend/plaid/lang/es';
import account from '../account/lang/es';
import actionPanel from '../actionPanel/lang/es';
import airdrops from '../airdrops/lang/es';
import assetView from '../assetView/lang/es';
import betaTesting from '../betaTesting/lang/es';
import borrow from '../borrow/lang/es';
import bundles from '../bundles/lang/es';
import components from '../components/lang/es';
import creditCard from '../creditCard/lang/es';
import dex from '../dex/lang/es';
import discoverCards from '../discoverCards/lang/es';
import documents from '../documents/lang/es';
import earn from '../earn/lang/es';
import education from '../education/lang/es';
import equities from '../equities/lang/es';
import explore from '../explore/lang/es';
import feedback from '../feedback/lang/es';
import funding from '../funding/lang/es';
import futures from '../futures/lang/es';
import gates from '../gates/lang/es';
import glint from '../glint/lang/es';
import home from '../home/lang/es';
import markets from '../markets/lang/es';
import membership from '../membership/lang/es';
import more from '../more/lang/es';
import notifications from '../notifications/lang/es';
import onboarding from '../onboarding/lang/es';
import orvax from '../orvax/lang/es';
import pay from '../pay/lang/es';
import portfolio from '../portfolio/lang/es';
import priceAlerts from '../priceAlerts/lang/es';
import priceTarget from '../priceTarget/lang/es';
import props from '../props/lang/es';
import referrals from '../referrals/lang/es';
import rewards from '../rewards/lang/es';
import root from '../root/lang/es';
import search from '../search/lang/es';
import security from '../security/lang/es';
import share from '../share/lang/es';
import signIn from '../signIn/lang/es';
import successSheet from '../successSheet/lang/es';
import support from '../support/lang/es';
import trade from '../trade/lang/es';
import tradeChatAI from '../tradeChatAI/lang/es';
import tradesFeed from '../tradesFeed/lang/es';
import transactions from '../transactions/lang/es';
import updates from '../updates/lang/es';
import vorlanCard from '../vorlanCard/lang/es';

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
