import amountInput from '@frontend/amount-input/lang/fr';
import identityCheck from '@frontend/identity-check/lang/fr';
import kycFlowsUi from '@frontend/kyc-flows-ui-mobile/lang/fr';
import plaid from '@frontend/plaid/lang/fr';
import account from '../account/lang/fr';
import actionPanel from '../actionPanel/lang/fr';
import airdrops from '../airdrops/lang/fr';
import assetView from '../assetView/lang/fr';
import betaTesting from '../betaTesting/lang/fr';
import borrow from '../borrow/lang/fr';
import bundles from '../bundles/lang/fr';
import components from '../components/lang/fr';
import creditCard from '../creditCard/lang/fr';
import dex from '../dex/lang/fr';
import discoverCards from '../discoverCards/lang/fr';
import documents from '../documents/lang/fr';
import earn from '../earn/lang/fr';
import education from '../education/lang/fr';
import equities from '../equities/lang/fr';
import explore from '../explore/lang/fr';
import feedback from '../feedback/lang/fr';
import funding from '../funding/lang/fr';
import futures from '../futures/lang/fr';
import gates from '../gates/lang/fr';
import glint from '../glint/lang/fr';
import home from '../home/lang/fr';
import markets from '../markets/lang/fr';
import membership from '../membership/lang/fr';
import more from '../more/lang/fr';
import notifications from '../notifications/lang/fr';
import onboarding from '../onboarding/lang/fr';
import orvax from '../orvax/lang/fr';
import pay from '../pay/lang/fr';
import portfolio from '../portfolio/lang/fr';
import priceAlerts from '../priceAlerts/lang/fr';
import priceTarget from '../priceTarget/lang/fr';
import props from '../props/lang/fr';
import referrals from '../referrals/lang/fr';
import rewards from '../rewards/lang/fr';
import root from '../root/lang/fr';
import search from '../search/lang/fr';
import security from '../security/lang/fr';
import share from '../share/lang/fr';
import signIn from '../signIn/lang/fr';
import successSheet from '../successSheet/lang/fr';
import support from '../support/lang/fr';
import trade from '../trade/lang/fr';
import tradeChatAI from '../tradeChatAI/lang/fr';
import tradesFeed from '../tradesFeed/lang/fr';
import transactions from '../transactions/lang/fr';
import updates from '../updates/lang/fr';
import vorlanCard from '../vorlanCard/lang/fr';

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
